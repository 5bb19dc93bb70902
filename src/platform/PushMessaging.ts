/** What a message carries: texts by name. */
export type PushData = Readonly<Record<string, unknown>>;

export interface PushMessaging {
  /** Asks, unless the user has decided before, and answers whether he wants to hear of messages. */
  requestPermission(): Promise<boolean>;
  /** By which the backend reaches this device. Fails where it can't. */
  readToken(): Promise<string>;
  /** Ends that way: what is still sent by it arrives nowhere. The next token is another one. */
  deleteToken(): Promise<void>;
  listen(listener: PushListener): Promise<void>;
  /** In the place of the one before. */
  showNotice(notice: PushNotice): Promise<void>;
  /** Takes all of the app's notices from the device's screen. */
  removeNotices(): Promise<void>;
}

interface PushListener {
  /** Under which the system's settings list the app's notices. */
  channelName: string;
  /** Hears of what arrives while the app runs. */
  onMessage: (data: PushData) => void;
  /** Hears of what the user has tapped, be it that the tap started the app. */
  onOpened: (data: PushData) => void;
}

export interface PushNotice {
  title: string;
  /** Comes back when the notice is tapped. */
  data: PushData;
}
