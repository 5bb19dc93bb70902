/*
 * Keeps single numbers across starts of the app, each under its own storage token and from 0 on;
 * the setters emit, and the shared base class settles the stored form.
 */
import * as v from 'valibot';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { type StorageToken, storageTokens } from '#frame/storage/tokens.ts';

const stored = v.object({ version: v.number() });

abstract class NumberCubit extends PersistedCubit<number> {
  constructor(token: StorageToken) {
    // Both numbers, the badge count too, are stored under `version`; `read` and `write` must agree
    // on that key, and `parse` throws if it holds no number.
    super({ token, initial: 0, read: json => v.parse(stored, json).version, write: version => ({ version }) });
  }
}

/** The version of the downloaded texts in use. */
export class LocalizationCubit extends NumberCubit {
  constructor() {
    super(storageTokens.localization);
  }

  setVersion = (version: number): void => this.emit(version);
}

/** The unread messages that the bell shows. */
export class NotificationBadgeCountCubit extends NumberCubit {
  constructor() {
    super(storageTokens.badgeCount);
  }

  setBadgeCount = (count: number): void => this.emit(count);
}
