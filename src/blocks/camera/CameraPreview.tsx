import { type RefObject, useLayoutEffect } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { CameraCubit } from './CameraCubit.ts';
import css from './CameraPreview.module.css';

interface CameraPreviewProps {
  ref: RefObject<HTMLVideoElement | null>;
  camera: CameraCubit;
}

/** What the camera sees, covering the place it is given. Who looks at himself sees a mirror. */
export function CameraPreview({ ref, camera }: CameraPreviewProps) {
  const { stream, facing } = useHolder(camera);
  useLayoutEffect(() => {
    if (ref.current) ref.current.srcObject = stream;
  }, [ref, stream]);
  return (
    <video
      ref={ref}
      className={css.preview}
      data-mirrored={facing === 'user'}
      onLoadedData={camera.noteFirstPicture}
      autoPlay
      muted
      playsInline
    />
  );
}
