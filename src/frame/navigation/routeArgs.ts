import type { UserAddress } from '#data/models/address.ts';
import type { Attachment } from '#data/models/attachment.ts';
import type { BranchModel } from '#data/models/branch.ts';
import type { ContentPage } from '#data/models/contentPage.ts';
import type { CountryConfig } from '#data/models/country.ts';
import type {
  AddCarType,
  AttachmentType,
  CarFamily,
  CarFamilyScreenType,
  ImagePickFrom,
  InterestPickerEntryType,
  InterestType,
  ModelOfInterestScreenType,
  PreviewPageAction,
  ProductType,
  ShowRoomsFilterType,
  UserType,
} from '#data/models/enumerations.ts';
import type { FeaturedApp } from '#data/models/featuredApp.ts';
import type { InterestItem } from '#data/models/interest.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { NewsItemModel } from '#data/models/news.ts';
import type { InboxNotification } from '#data/models/notification.ts';
import type { Photo } from '#data/models/photo.ts';
import type { RetrieveEmailResult } from '#data/models/signIn.ts';
import type { Cart, ModelAccessory, StoreOrder } from '#data/models/store.ts';
import type { TradeInMedia } from '#data/models/tradeIn.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import type { ServiceAppointment } from '#data/models/vehicleServices.ts';
import type { DashboardTab } from './tabs.ts';

export interface LegalContentArgs {
  content: LegalContent;
  title: string;
  /** The user can only accept the text or sign out. */
  isToBeAccepted?: boolean;
}

export interface CountryPickerRequest {
  selectedCountryId: number | null;
  title?: string;
  onSelected: (country: CountryConfig) => void;
  showPhoneCodes?: boolean;
}

export interface RegistrationScreenData {
  /** Whether the new user has a vehicle. */
  userType: UserType;
  /** The one whose models may interest somebody without a vehicle; all unless given. */
  familyId?: number;
  /** The same, if it has a look of its own. */
  family?: CarFamily | null;
}

export interface ModelOfInterestParams {
  /** Without it, the models of all families. */
  familyId?: number;
  screenType: ModelOfInterestScreenType;
  onModelSelected?: (model: VehicleModelDetails) => void;
  title?: string;
}

/** From the link of an invitation; empty when it lacks them. */
export interface QuickRegistrationArgs {
  email: string;
  token: string;
}

/** Whose forgotten password may be replaced, and what an accepted code has brought as proof. */
export interface PasswordResetTarget {
  email: string;
  passwordToken: string;
}

export interface ContactInfo {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  /** Without its plus sign. */
  phoneCode: string;
  country: CountryConfig | null;
}

export interface ContactDetailsArgs {
  contactInfo: ContactInfo;
  onChanged: (contactInfo: ContactInfo) => void;
}

export interface SavedAddressesArgs {
  selected: UserAddress | null;
  /** Only its addresses can be chosen. */
  countryId: number | null;
}

export interface AddressFormArgs {
  /** Without one, a new address is added. */
  address: UserAddress | null;
  /** Those that exist already, by which a new one is told from them. */
  known: readonly UserAddress[];
  /** Whoever asks can only use an address of this country; otherwise the user chooses it. */
  countryId?: number | null;
}

export interface CameraCaptureOptions {
  /** Decides on the frame to which the picture is cropped, if any. */
  kind: AttachmentType;
  /** Path of a packaged outline that shows at first how to hold the camera. */
  overlayImage?: string;
}

export interface PreviewPageOptions {
  photo: Photo;
  kind?: AttachmentType;
  /** Offers to take an existing photo again or to delete it, in place of accepting a new one. */
  compactActions?: boolean;
}

export interface PreviewPageResult {
  action: PreviewPageAction;
  /** As the user has cropped it. */
  photo: Photo;
}

export interface AttachmentPreviewArgs {
  attachments: readonly Attachment[];
  onDelete: (attachment: Attachment) => void;
}

/** With which a payment page closes by itself. */
export type PaymentStatus = 'success' | 'failure';

/** The app's one page for outside web content. */
export interface WebPageArgs {
  /** Of the web, or a path of the backend. */
  url: string;
  title: string;
  /** Loaded first and out of sight: it readies the site for `url`. */
  initialUrl?: string;
  /** Moves through the history of the web content. */
  showNavigationBar?: boolean;
  /** Shown unless false. */
  showBackArrow?: boolean;
  showCloseIcon?: boolean;
  /** Closes the page; so does `onClose`, unless given. */
  onBack?: () => void;
  onClose?: () => void;
  /** Closes with a `PaymentStatus` once the payment's outcome is there. */
  isPaymentPage?: boolean;
  /** Closes the page at such an address. */
  isLastAddress?: (address: string) => boolean;
}

/** The page of the roadside service that shows a case. */
export interface RoadsideCaseArgs {
  url: string;
}

/** A video of the outside video service. */
export interface OutsideVideo {
  code: string | null;
  /** Tells the short upright ones from the others. */
  link: string | null;
}

export interface VideoPreviewArgs {
  video: File;
  /** A new clip is trimmed and confirmed; an older one can be replaced or deleted. */
  isNew: boolean;
  /** Of an older one. */
  source?: ImagePickFrom;
}

export interface VideoPreviewResult {
  action: PreviewPageAction;
  /** The part that the user wants, once it is `done`. */
  video?: File;
}

export interface ShowroomPickerArgs {
  onSelected: (showroom: BranchModel) => void;
  /** All unless given. */
  filter?: ShowRoomsFilterType;
  /** The only ones to choose from, with the filter for an offer. */
  allowedShowrooms?: readonly BranchModel[];
  preselected?: BranchModel | null;
  /** Of the online store, which the user picks up there. Otherwise a request goes to it. */
  isForGoods?: boolean;
}

export interface TradeInMediaArgs {
  media: TradeInMedia;
  onDone: (media: TradeInMedia) => void;
  /** The backend has the photo no more, however the page is left. */
  onPhotoDeleted: (id: number) => void;
}

/** A text of the backend that fills a page. */
export interface ContentPageArgs {
  title: string;
  contentId: number | null;
  /** In place of an id: what the page shows. */
  content?: ContentPage | null;
  vehicle: UserVehicle | null;
}

export interface ProductListArgs {
  /** Of the vehicle, or of the collection's category. */
  id: number;
  type: ProductType;
  title: string;
}

export interface CollectionCategoryArgs {
  /** The user chooses one of them. */
  vehicles: readonly UserVehicle[];
  type: ProductType;
  title: string;
}

export interface CatalogueRouteArgs {
  /** Of the product, or of the vehicle that the accessory is for. */
  id: number;
  type: ProductType;
  /** Of the list from which it was chosen. */
  listName: string;
  /** Shown for information. */
  accessory?: ModelAccessory;
}

export interface ProductPicturesArgs {
  name: string;
  pictures: readonly string[];
  /** Of the one to begin with. */
  index: number;
  onIndexChanged: (index: number) => void;
}

export interface NewsOfferDetailsArgs {
  item: NewsItemModel;
  /** The message of the inbox that has led to it, if any. */
  notificationId?: number;
  /** Opened by a message that the user has tapped outside the app. */
  fromPush?: boolean;
}

export interface AlertDetailsArgs {
  entry: InboxNotification;
  /** Opened by a message that the user has tapped outside the app. */
  fromPush?: boolean;
}

/** A booking that the backend has just confirmed, or changed. */
export interface BookingSuccessArgs {
  bookingId: number;
  reference: string;
  /** Such as 2027-01-12. */
  day: string | null;
  /** When it begins, such as "09:30". */
  time: string;
  vehicleLabel: string;
  /** Otherwise the centre calls back to confirm the appointment. */
  isOnline: boolean;
  /** Where the request's details were sent. */
  email: string;
  centrePhone: string;
  /** A new booking, which ends at home; a changed one ends with the user's vehicles. */
  fromBookingFlow: boolean;
  calendarAllowed: boolean;
}

export interface EditBookingArgs {
  vehicle: UserVehicle;
  appointment: ServiceAppointment;
}

export interface InterestPickerArgs {
  type: InterestType;
  /** All that can be chosen, with what is. */
  items: readonly InterestItem[];
  entryType: InterestPickerEntryType;
}

/** Every page of the app by its path, with what it is opened with. */
export interface RouteArgs {
  /** The page that holds the four tabs; nobody opens it by name. */
  tabs: undefined;

  /**
   * The tab to which a start of the app leads, home unless given, and the invitation that a signed-in user has tapped:
   * it counts if his session turns out to have ended.
   */
  '/': { tab?: DashboardTab; invitation?: QuickRegistrationArgs } | undefined;
  '/login': undefined;
  '/prelogin': undefined;
  /** Where choosing a model family was started. */
  '/carFamily': { origin: CarFamilyScreenType };
  '/registrationSteps': RegistrationScreenData;
  '/modelOfInterest': ModelOfInterestParams;
  '/forgotPasswordFirst': undefined;
  '/forgotPasswordSecond': PasswordResetTarget;
  '/scanVin': undefined;
  '/additionalCarInfo': UserVehicle;
  '/addInterest': InterestPickerEntryType | undefined;
  /** Closes with all items as the user has chosen among them. */
  '/interestPicker': InterestPickerArgs;
  '/videoFullScreen': OutsideVideo;
  /** Where it was started; from home unless given. */
  '/addCar': AddCarType | undefined;
  '/changePassword': undefined;
  '/changeEmail': undefined;
  '/personalDetail': undefined;
  '/legalContent': LegalContentArgs;
  '/camera': CameraCaptureOptions;
  '/previewCameraImage': PreviewPageOptions;
  /** Closes with the video's file. */
  '/recordVideo': undefined;
  /** Closes with a `VideoPreviewResult`. */
  '/previewVideo': VideoPreviewArgs;
  '/confirm_delete_account_page': undefined;
  '/successDeleteAccount': undefined;
  '/appAssist': RoadsideCaseArgs;
  /** The basket, of which `CartCubit` has the latest. */
  '/cartList': undefined;
  '/forceUpdate': undefined;
  '/warrantyTermsConditions': WebPageArgs;
  '/extendWarranty': WebPageArgs;
  '/orderDetail': StoreOrder;
  '/kvxWebView': WebPageArgs;
  '/trackYourOrder': WebPageArgs;
  '/changePhoneNumber': undefined;
  '/multipleAttachmentsPreview': AttachmentPreviewArgs;
  '/BrowserPage': WebPageArgs;
  '/retrieveEmail': { onRetrieved: (email: string) => void };
  '/successRetrieveEmail': RetrieveEmailResult;
  '/noConnectivity': undefined;
  '/serverDown': undefined;
  /** The vehicle whose ownership is to be proved. */
  '/uploadDocumentPage': UserVehicle;
  /** Closes with the address once it is saved, or with null if the backend doesn't say which one it is. */
  '/address_form_page': AddressFormArgs;
  '/manage_profile_home': undefined;
  /** The inbox, at the edge of a wide screen. */
  '/notificationSlider': undefined;
  '/location_home': undefined;
  '/contactDetails': ContactDetailsArgs;
  '/preferredShowRoom': ShowroomPickerArgs;
  '/countryListSelectionPage': CountryPickerRequest;
  '/order_summary_page': Cart;
  '/saved_addresses': SavedAddressesArgs;
  '/productDetails': CatalogueRouteArgs;
  '/productPictures': ProductPicturesArgs;
  '/claimOffer': NewsItemModel;
  '/help_registration': undefined;
  '/basket_list_page': Cart;
  '/order_success_screen': StoreOrder;
  /** For online bookings too. */
  '/OfflineBookingServiceSuccess': BookingSuccessArgs;
  '/languageSettings': undefined;
  '/quick_registration_success': undefined;
  '/quick_registration': QuickRegistrationArgs;
  '/newsOffersDetails': NewsOfferDetailsArgs;
  '/alertDetails': AlertDetailsArgs;
  /** Closes with the id of the vehicle for which a warranty was asked. */
  '/extended_warranty_form': UserVehicle;
  '/media_upload_page': TradeInMediaArgs;
  '/web_content_coverage_level_page': ContentPageArgs;
  '/vehicleGalleryHome': UserVehicle;

  '/home': { showTutorial: boolean } | undefined;
  '/home/bookTestDrive': undefined;
  '/home/faqPage': undefined;
  /** The vehicle that they are about, if the user has one. */
  '/home/guides': UserVehicle | null;
  '/home/locator': undefined;
  /** The service centre to start with, if any. */
  '/home/bookService': BranchModel | undefined;
  '/home/newsOffers': { loadsAnew: boolean } | undefined;
  '/home/newsOffersDetails': NewsOfferDetailsArgs;
  '/home/newApprovedStoreLocator': WebPageArgs;
  '/home/featuredApp': FeaturedApp;
  /** Without them, the collections of the brand. */
  '/home/collectionCategory': CollectionCategoryArgs | undefined;
  '/home/orderHistory': undefined;
  '/home/productList': ProductListArgs;
  '/home/tradeInRequest': undefined;
  '/home/notification': undefined;
  '/home/web_content_page': ContentPageArgs;

  '/myVehicles': undefined;
  '/myVehicles/edit_booking_service_page': EditBookingArgs;

  '/help': undefined;

  '/settings': undefined;
  '/settings/languageSettings': undefined;
  '/settings/location': undefined;
  '/settings/manage_profile': undefined;
  '/settings/about': undefined;
  '/settings/termsConditions': undefined;
  '/settings/privacyPolicy': undefined;
  '/settings/saved_addresses': undefined;
  '/settings/tutorial_help': undefined;
}
