// Each enumeration maps its members to the texts that stand for them in JSON.

type ValueOf<Members> = Members[keyof Members];

/** Members whose texts are their own names. */
const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Member in Name]: Member };

export const RequestStatus = named('requesting', 'completedWithSuccess', 'completedWithFailure', 'notRequested');
export type RequestStatus = ValueOf<typeof RequestStatus>;

// The user

export const UserType = named('demo', 'regular');
export type UserType = ValueOf<typeof UserType>;

export const InterestType = named('general', 'drivingExperience');
export type InterestType = ValueOf<typeof InterestType>;

export const InterestPickerEntryType = named('login', 'manageProfile', 'personalDetails');
export type InterestPickerEntryType = ValueOf<typeof InterestPickerEntryType>;

/** What a user may change about himself. */
export const MyInfoMoreOption = named('personalDetail', 'phoneNumber', 'email', 'password', 'deleteAccount');
export type MyInfoMoreOption = ValueOf<typeof MyInfoMoreOption>;

/** How the backend answers somebody who leaves, by his reason. */
export const DeleteAccountReasonAction = {
  /** He is deleted at once. */
  deleteAccount: 'delete_account',
  emailToCrc: 'email_to_crc',
  poorAppPerformance: 'app_poorly_performing_response',
  notTailoredToNeeds: 'app_not_tailored_to_my_needs_response',
  tooComplicatedApp: 'app_too_complicated_to_use_response',
  unknown: 'unknown',
} as const;
export type DeleteAccountReasonAction = ValueOf<typeof DeleteAccountReasonAction>;

// Signing in

export const AuthType = named('google', 'facebook', 'apple', 'email');
export type AuthType = ValueOf<typeof AuthType>;

/** What a one-time password is for. */
export const OTPType = named(
  'signIn',
  'retrieveEmail',
  'forgotPassword',
  'changeEmail',
  'changePhone',
  'signUpEmail',
  'signUpPhone',
  'addressPhone',
  'quickRegistration',
  'verifyAddress',
);
export type OTPType = ValueOf<typeof OTPType>;

export const LegalType = {
  privacy: 'privacy_policy',
  protection: 'protection',
  returnPolicy: 'return_policy',
  terms: 'terms',
} as const;
export type LegalType = ValueOf<typeof LegalType>;

export const NameType = named('first', 'last');
export type NameType = ValueOf<typeof NameType>;

// Vehicles

export const VehicleStatus = {
  demo: 'demo',
  active: 'verified',
  unverifiedBeforeRelease: 'unverified_before_release',
  unverified: 'unverified',
  unverifiedBeforeGrace: 'unverified_before_grace',
  pending: 'pending',
  rejected: 'rejected',
} as const;
export type VehicleStatus = ValueOf<typeof VehicleStatus>;

export const CarFamily = {
  stratavale: 'Stratavale',
  tiravon: 'Tiravon',
  bastrel: 'Bastrel',
  quenmoor: 'quenmoor',
} as const;
export type CarFamily = ValueOf<typeof CarFamily>;

export const FeaturedAppKey = named('remote', 'vIrava', 'zovir', 'unknown');
export type FeaturedAppKey = ValueOf<typeof FeaturedAppKey>;

export const CustomerTypeOption = named('owner', 'driver');
export type CustomerTypeOption = ValueOf<typeof CustomerTypeOption>;

/** Text keys. */
export const customerTypeLabels = {
  owner: 'customerTypeRadioOptionOwner',
  driver: 'customerTypeRadioOptionDriver',
} as const satisfies Record<CustomerTypeOption, string>;

export const CarPurchasedAsTypeOption = { newCar: 'new_vehicle', used: 'used' } as const;
export type CarPurchasedAsTypeOption = ValueOf<typeof CarPurchasedAsTypeOption>;

/** Text keys. */
export const purchasedAsLabels = {
  new_vehicle: 'carPurchasedAsRadioOptionNew',
  used: 'carPurchasedAsRadioOptionUsed',
} as const satisfies Record<CarPurchasedAsTypeOption, string>;

/** Where adding a vehicle was started. */
export const AddCarType = named('home', 'myVehicle', 'noCar', 'restrictedMenu');
export type AddCarType = ValueOf<typeof AddCarType>;

/** Where choosing a model family was started. */
export const CarFamilyScreenType = named('approvedStockLocator', 'home', 'newStockLocator', 'registration');
export type CarFamilyScreenType = ValueOf<typeof CarFamilyScreenType>;

export const ModelOfInterestScreenType = named('postLogin', 'selectModel', 'selection');
export type ModelOfInterestScreenType = ValueOf<typeof ModelOfInterestScreenType>;

// Home

/** The looks of the app: one of the first brand, then the second brand's own and those of its model families. */
export const AppThemeTypes = named('vesmar', 'quenmoor', 'strataveil', 'tiravon', 'bastrel');
export type AppThemeTypes = ValueOf<typeof AppThemeTypes>;

/** What a menu entry opens. */
export const Menu = {
  home: 'home',
  newsAndOffers: 'offers_and_news',
  faq: 'faq',
  guides: 'guides',
  locator: 'locator',
  bookAService: 'book_a_service',
  clientCare: 'client_care',
  roadsideAssistance: 'roadside_assistance',
  accessories: 'accessories',
  exploreAccessories: 'browse_accessories',
  collection: 'collection',
  zovir: 'zovir',
  remote: 'remote',
  virava: 'virava',
  bookTestDrive: 'book_a_test_drive',
  newStore: 'new_menu',
  approvedStore: 'approved',
  orderHistory: 'order_history',
  tradeIn: 'trade_in',
  unknown: 'unknown',
} as const;
export type Menu = ValueOf<typeof Menu>;

export const MenuActionStatus = {
  enable: 'active',
  disable: 'inactive',
  restricted: 'restricted',
  hide: 'hide',
} as const;
export type MenuActionStatus = ValueOf<typeof MenuActionStatus>;

/** Pages that say once a day that they are in English only. */
export const DailyAlertType = named(
  'collection',
  'exploreAccessories',
  'newsOfferDetail',
  'newsOffers',
  'orderHistory',
  'privacyPolicy',
  'termsConditions',
);
export type DailyAlertType = ValueOf<typeof DailyAlertType>;

/** What the pages of the online store list. */
export const ProductType = named('accessories', 'browseAccessories', 'collection');
export type ProductType = ValueOf<typeof ProductType>;

// Branches

export const LocatorTab = named('showroom', 'service', 'parts', 'gasStation', 'evStation');
export type LocatorTab = ValueOf<typeof LocatorTab>;

/** Text keys. */
export const locatorTabLabels = {
  showroom: 'showRooms',
  service: 'service',
  parts: 'parts',
  gasStation: 'gas',
  evStation: 'ev_station_title',
} as const satisfies Record<LocatorTab, string>;

/** Kinds of places that the backend finds around a position. */
export const PlaceType = { gasStation: 'gas_station', evStation: 'ev_station' } as const;
export type PlaceType = ValueOf<typeof PlaceType>;

export const DeliveryMethodMode = named('delivery', 'pickup');
export type DeliveryMethodMode = ValueOf<typeof DeliveryMethodMode>;

/** Which showrooms a request form allows: those of the offer, or those to which requests can be sent. */
export const ShowRoomsFilterType = named('allShowRooms', 'claimOffer', 'filterWithCxpId');
export type ShowRoomsFilterType = ValueOf<typeof ShowRoomsFilterType>;

export const BranchCenterViewModeEnum = named('map', 'list');
export type BranchCenterViewModeEnum = ValueOf<typeof BranchCenterViewModeEnum>;

export const LocatorMoreOption = named('call', 'email', 'visitWebsite', 'navigate', 'bookAService');
export type LocatorMoreOption = ValueOf<typeof LocatorMoreOption>;

// Booking a service

/** Services by what the vehicle has run, or by what the user wants. */
export const BookingServiceRepairSubListType = named('mileage', 'list', 'unknown');
export type BookingServiceRepairSubListType = ValueOf<typeof BookingServiceRepairSubListType>;

/** A centre with an online calendar confirms a booking at once; the others call back. */
export const BookServiceSuccessMode = named('online', 'offline');
export type BookServiceSuccessMode = ValueOf<typeof BookServiceSuccessMode>;

/** Also text keys. */
export const TimePeriodEnum = named('morning', 'afternoon');
export type TimePeriodEnum = ValueOf<typeof TimePeriodEnum>;

// Photos

export const ImagePickFrom = named('gallery', 'camera');
export type ImagePickFrom = ValueOf<typeof ImagePickFrom>;

/** What a photo is for: a side of the registration card, the user's own picture, a vehicle, or a request. */
export const AttachmentType = named('front', 'back', 'user', 'vehicle', 'attachments');
export type AttachmentType = ValueOf<typeof AttachmentType>;

/** What the user has decided about a photo. */
export const PreviewPageAction = named('done', 'retake', 'delete');
export type PreviewPageAction = ValueOf<typeof PreviewPageAction>;

// Addresses

export const AddressType = named('home', 'work', 'other');
export type AddressType = ValueOf<typeof AddressType>;

/** Text keys. */
export const addressTypeLabels = {
  home: 'homeAddress',
  work: 'work',
  other: 'other',
} as const satisfies Record<AddressType, string>;

// Requests

/** How somebody who has sent a request wants to be reached. */
export const ContactType = named('phone', 'email', 'sms');
export type ContactType = ValueOf<typeof ContactType>;

/** Text keys. */
export const contactTypeLabels = {
  phone: 'contactPhone',
  email: 'commonEmail',
  sms: 'contactSms',
} as const satisfies Record<ContactType, string>;

/** What a message of the inbox is about. */
export const NotificationType = named('offer', 'news', 'cart', 'alert', 'service', 'profile', 'all');
export type NotificationType = ValueOf<typeof NotificationType>;
