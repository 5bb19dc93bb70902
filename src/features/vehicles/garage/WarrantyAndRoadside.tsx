/*
 * Shows the years of warranty if the vehicle has them, and otherwise a note with a row that leads
 * to the locator. The single test on the years decides between the two cards, so missing details,
 * null and zero all end at the contact row.
 */
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { ChevronListTile } from '#ui/controls/rows/ChevronListTile.tsx';
import { CoverFacts } from './CoverFacts.tsx';

/** How long the warranty lasts. Where nobody knows, the retailer does. */
export function WarrantyAndRoadside({ vehicle }: { vehicle: UserVehicle }) {
  const { text } = useTexts();
  const years = vehicle.warranty_details?.warranty_year;
  const openLocator = () => {
    // The click is logged before the route is pushed. The push is not awaited, as nothing here
    // depends on when it ends.
    get(AnalyticsService).executeEvent('warrantyRoadSideAssistanceContactClick');
    void get(NavigationService).pushRoute('/home/locator');
  };
  return years ? (
    <TitledCard title={text('warrantyRoadsideAssistance')}>
      <CoverFacts
        facts={[{ title: text('coverage'), value: years, icon: 'assets/images/icons/ic_service_coverage.svg' }]}
      />
    </TitledCard>
  ) : (
    <TitledCard
      title={text('warrantyRoadsideAssistance')}
      footer={<ChevronListTile label={text('labelContactRetailer')} onTap={openLocator} />}
    >
      <p className="text8">{text('msgNoWarrantyAndRoadsideAssistance')}</p>
    </TitledCard>
  );
}
