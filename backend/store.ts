import { type Account, createAccounts } from './data/accounts.ts';
import type { Stock } from './data/baskets.ts';
import type { Brand } from './data/brand.ts';
import type { Claim } from './data/newsAndOffers.ts';
import type { Payment } from './data/orders.ts';
import type { UploadedFile } from './forms.ts';
import { PushService } from './PushService.ts';

/** Everything one running stand-in knows. Each instance has its own, so that tests can run side by side. */
export interface Store {
  readonly brand: Brand;
  data: Data;
  readonly push: PushService;
  print: (line: string) => void;
}

interface Data {
  accounts: Account[];
  nextAccountId: number;
  nextVehicleId: number;
  nextAddressId: number;
  nextAppointmentId: number;
  nextAttachmentId: number;
  nextNotificationId: number;
  nextCartLineId: number;
  nextOrderNumber: number;
  /** What is left in the online store of goods that have been sold. */
  stock: Stock;
  /** Of all users, the newest last. */
  payments: Payment[];
  attachments: Map<number, StoredAttachment>;
  claims: Claim[];
  /** The newest first. */
  tradeIns: TradeIn[];
  /** Of vehicles and requests, films among them, by the name under which they are served. */
  photos: Map<string, UploadedFile>;
  sessions: Map<string, { accountId: number; startedAt: number }>;
  /** By purpose and receiver. */
  codes: Map<string, OneTimeCode>;
  /** By e-mail address or phone number, for whoever looks them up. */
  newestCodes: Record<string, string>;
  /** Receivers that proved themselves before they have an account. */
  verifiedReceivers: Set<string>;
  passwordTokens: Map<string, string>;
  requests: SeenRequest[];
  roadsideCases: RoadsideCase[];
  /** The chassis number that was last looked up on the service-history site. */
  lookedUpVin: string;
  facts: Facts;
}

interface OneTimeCode {
  code: string;
  sentAt: number;
  wrongTries: number;
}

interface StoredAttachment {
  accountId: number;
  /** What it belongs to, such as "Service". */
  type: string;
  category: string;
  /** Its name among the photos. */
  photo: string;
}

export interface RoadsideCase {
  /** Only who has opened the case knows it. */
  key: string;
  /** Null until whoever has opened it confirms that he needs help. */
  sentAt: Date | null;
  vin: string;
  plate: string;
  phone: string;
}

export interface TradeIn {
  /** What the retailer's people read, in their order. */
  facts: Record<string, string>;
  /** By what each shows; these are their names among the photos. */
  photos: Record<string, string>;
  video: string | null;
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
  /** Whether also who keeps the address to which his invitation was sent has to prove that it is his. */
  invitations_need_code: boolean;
  /** How long a new code has to be waited for. */
  resend_seconds: number;
  session_seconds: number;
  /** How long somebody looks at a registration card. */
  review_seconds: number;
  /** After which an order moves on: confirmed, shipped, completed. */
  order_step_seconds: number;
  /** Of entries of the home screen, by key: "active", "inactive", "restricted" or "hide". */
  menu_statuses: Record<string, string>;
  /** Branches that tell visitors to go elsewhere. */
  closed_branches: number[];
  /** How many more branches each country has than usual, for trying a full map. */
  extra_branches: number;
  /** Whether it answers like a backend that has grown over the years. */
  untidy: boolean;
}

export const createStore = (brand: Brand, print: Store['print']): Store => ({
  brand,
  data: initialData(brand),
  push: new PushService(),
  print,
});

export const initialData = (brand: Brand): Data => ({
  accounts: createAccounts(brand),
  nextAccountId: 1101,
  nextVehicleId: 6001,
  nextAddressId: 7101,
  nextAppointmentId: 8201,
  nextAttachmentId: 9101,
  nextNotificationId: 9401,
  nextCartLineId: 9501,
  nextOrderNumber: 260_101,
  stock: new Map(),
  payments: [],
  attachments: new Map(),
  claims: [],
  tradeIns: [],
  photos: new Map(),
  sessions: new Map(),
  codes: new Map(),
  newestCodes: {},
  verifiedReceivers: new Set(),
  passwordTokens: new Map(),
  requests: [],
  roadsideCases: [],
  lookedUpVin: '',
  facts: {
    android_version: '3.2.17',
    ios_version: '3.2.17',
    localization_version: 0,
    localization: {},
    invitations_need_code: false,
    resend_seconds: 60,
    session_seconds: 30 * 24 * 60 * 60,
    review_seconds: 120,
    order_step_seconds: 120,
    menu_statuses: {},
    closed_branches: [106],
    extra_branches: 0,
    untidy: false,
  },
});
