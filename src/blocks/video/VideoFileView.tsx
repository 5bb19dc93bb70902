/*
 * Makes an object URL for the given file, plays it in a video element and puts a message in its
 * place once the element reports an error.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import css from './VideoFileView.module.css';

interface VideoFileViewProps extends ComponentProps<'video'> {
  video: File;
}

/** Plays a video that lies on the device, or says that it can't. */
export function VideoFileView({ video, ...player }: VideoFileViewProps) {
  const { text } = useTexts();
  const [url, setUrl] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    const address = URL.createObjectURL(video);
    setUrl(address);
    // An object URL keeps its file in memory until it is revoked, here when the video changes or
    // the view goes.
    return () => URL.revokeObjectURL(address);
  }, [video]);
  if (hasFailed) return <EmptyStateView message={text('videoCannotBePlayed')} />;
  // The caller's props are spread first, so the source, class and error handler set here win over
  // theirs.
  return <video {...player} src={url} className={css.video} playsInline onError={() => setFailed(true)} />;
}
