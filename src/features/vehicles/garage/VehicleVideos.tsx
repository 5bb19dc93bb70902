/*
 * Lists the videos of a vehicle's model under one heading and logs a click with the video's title
 * when one is played. A missing model, missing videos and an empty list all end as an empty array,
 * so the heading never stands alone.
 */
import { VideoCard } from '#blocks/video/VideoCard.tsx';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';

/** The videos about the model of a vehicle, if there are any. */
export function VehicleVideos({ vehicle }: { vehicle: UserVehicle }) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  // The component is picked as a value, so both layouts share the same children. When the layout
  // changes, so does the component type, and React mounts the cards afresh.
  const List = isCompactLayout ? CardStrip : ItemList;
  const videos = vehicle.model?.videos ?? [];
  return (
    videos.length > 0 && (
      <TitledSection title={text('videos')}>
        <List>
          {videos.map(video => (
            <VideoCard
              key={video.id}
              video={video}
              onPlayed={() => get(AnalyticsService).executeEvent('videosClick', { service_name: video.title ?? '' })}
            />
          ))}
        </List>
      </TitledSection>
    )
  );
}
