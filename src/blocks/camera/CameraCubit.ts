import { Cubit } from '#core/Cubit.ts';
import { type CameraFacing, closeCamera, isNotAllowed, openCamera } from '#platform/camera.ts';

export interface CameraState {
  /** It is on once it shows something. */
  readonly status: 'starting' | 'on' | 'refused' | 'unavailable';
  readonly facing: CameraFacing;
  readonly stream: MediaStream | null;
}

/** The device's camera, for as long as a page shows what it sees. */
export class CameraCubit extends Cubit<CameraState> {
  readonly #withSound: boolean;

  constructor({ withSound = false } = {}) {
    super({ status: 'starting', facing: 'environment', stream: null });
    this.#withSound = withSound;
    document.addEventListener('visibilitychange', this.#followVisibility);
  }

  async start(facing = this.state.facing): Promise<void> {
    this.#stop();
    this.emit({ status: 'starting', facing, stream: null });
    // The page may go meanwhile, or ask for another camera.
    const asked = this.state;
    const isWanted = () => !this.isClosed && this.state === asked;
    try {
      const stream = await openCamera(facing, this.#withSound);
      if (isWanted()) this.emit({ ...asked, stream });
      else closeCamera(stream);
    } catch (error) {
      if (isWanted()) this.emit({ status: isNotAllowed(error) ? 'refused' : 'unavailable', facing, stream: null });
    }
  }

  /** The first picture of its stream has come. */
  readonly noteFirstPicture = () => this.emit(this.copy({ status: 'on' }));

  switchCamera(): void {
    void this.start(this.state.facing === 'environment' ? 'user' : 'environment');
  }

  override close(): void {
    document.removeEventListener('visibilitychange', this.#followVisibility);
    this.#stop();
    super.close();
  }

  /** Other apps may want the camera meanwhile, and some devices take it from an app that nobody sees. */
  readonly #followVisibility = () => {
    if (!this.state.stream) return;
    if (document.hidden) this.#stop();
    else void this.start();
  };

  #stop(): void {
    if (this.state.stream) closeCamera(this.state.stream);
  }
}
