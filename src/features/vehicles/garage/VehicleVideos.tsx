import { VideoCard } from '#blocks/video/VideoCard.tsx';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ItemListView } from '#ui/controls/lists/ItemListView.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';

/** The videos about the model of a vehicle, if there are any. */
export function VehicleVideos({ vehicle }: { vehicle: UserVehicle }) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  const videos = vehicle.model?.videos ?? [];
  return (
    videos.length > 0 && (
      <ItemListView title={text('videos')} layout={isCompactLayout ? 'strip' : 'list'}>
        {videos.map(video => (
          <VideoCard
            key={video.id}
            video={video}
            onPlayed={() => get(AnalyticsService).executeEvent('videosClick', { service_name: video.title ?? '' })}
          />
        ))}
      </ItemListView>
    )
  );
}
