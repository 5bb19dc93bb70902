import css from './SkeletonTiles.module.css';

/** Stand in for the dates and times of a calendar that is being loaded. */
export const SkeletonTileRow = () => <SkeletonTiles count={2} className={css.row} />;
export const SkeletonTileWrap = () => <SkeletonTiles count={9} className={css.wrap} />;

function SkeletonTiles({ count, className }: { count: number; className?: string }) {
  const tiles = Array.from({ length: count }, (_, index) => index);
  return (
    <div className={className} aria-hidden>
      {tiles.map(tile => (
        <span key={tile} className={css.tile} />
      ))}
    </div>
  );
}
