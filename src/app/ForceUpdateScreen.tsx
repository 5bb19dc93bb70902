import { isVesmarBrand } from '#frame/configuration.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { openOutside } from '#platform/links.ts';
import { BrandMessagePage } from '#ui/frames/BrandMessagePage.tsx';

const storePage = `market://details?id=${isVesmarBrand ? 'com.q7n.vesmaroranth' : 'com.q7n.qmoranth'}`;

export function ForceUpdateScreen() {
  const { text } = useTexts();
  return (
    <BrandMessagePage
      title={text('forceUpdateMessage')}
      message={text('forceUpdateNote')}
      buttonLabel={text('forceUpdateButtonText')}
      onButton={() => openOutside(storePage)}
    />
  );
}
