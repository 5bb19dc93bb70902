import { type Account, createAccounts } from './data/accounts.ts';

/** Everything one running stand-in knows. Each instance has its own, so that tests can run side by side. */
export interface Store {
  data: Data;
  print: (line: string) => void;
}

interface Data {
  accounts: Account[];
  sessions: Map<string, { accountId: number; startedAt: number }>;
  /** By purpose and receiver. */
  codes: Map<string, OneTimeCode>;
  /** By e-mail address or phone number, for whoever looks them up. */
  newestCodes: Record<string, string>;
  /** Receivers that proved themselves before they have an account. */
  verifiedReceivers: Set<string>;
  passwordTokens: Map<string, string>;
  requests: SeenRequest[];
  facts: Facts;
}

interface OneTimeCode {
  code: string;
  sentAt: number;
  wrongTries: number;
}

interface SeenRequest {
  method: string;
  path: string;
  query: unknown;
  body: unknown;
}

/** What tests may change about the server itself. */
interface Facts {
  android_version: string | null;
  ios_version: string | null;
  localization_version: number | null;
  /** Texts by key, by locale. */
  localization: Record<string, Record<string, string>>;
  /** How long a new code has to be waited for. */
  resend_seconds: number;
  session_seconds: number;
}

export const createStore = (print: Store['print']): Store => ({ data: initialData(), print });

export const initialData = (): Data => ({
  accounts: createAccounts(),
  sessions: new Map(),
  codes: new Map(),
  newestCodes: {},
  verifiedReceivers: new Set(),
  passwordTokens: new Map(),
  requests: [],
  facts: {
    android_version: '3.2.17',
    ios_version: '3.2.17',
    localization_version: 0,
    localization: {},
    resend_seconds: 60,
    session_seconds: 30 * 24 * 60 * 60,
  },
});
