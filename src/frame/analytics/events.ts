/**
 * Keeps the table of event kinds and answers, for a kind, the name it is sent under and the screen
 * it belongs to. The table is nested by screen; its inner keys give the union of kinds that
 * callers may use, and on load it is flattened into a map from kind to name and screen, so a
 * lookup needs no search through the screens. Names may repeat, as 'home_screen_viewed' does under
 * splash, car_family, registration and login, but kinds are the keys and must stay unique.
 * Parameters are flat text or numbers, so a flag travels as a word.
 */
export type EventParameters = Readonly<Record<string, string | number>>;

/**
 * The inner mapped type replaces each screen by the union of its event keys, and indexing with
 * keyof Events then joins these unions into one: splash gives its six kinds, pre_login gives
 * 'loginInitiated', and so on. The shorter keyof Events[keyof Events] would not do, since it gives
 * just the keys that all screens have in common, and there are none. Because the union comes from
 * the table, a new entry is at once a permitted kind, and renaming or removing one makes the type
 * check fail wherever the old kind is still written.
 */
export type FireBaseEventName = { [Screen in keyof Events]: keyof Events[Screen] }[keyof Events];
/**
 * Takes the type from the table itself, so there is no second list of kinds to keep in step. The
 * table may stand further down, since a type query is resolved by the compiler and reads no value.
 * The table must stay without an annotation such as Record<string, Record<string, string>>: its
 * keys would widen to string, and a misspelt kind would then pass the type check and end in the
 * fallback of the lookups below. The as const at its end makes the entries readonly and their
 * names literal types; the kinds are exact keys even without it.
 */
type Events = typeof eventsByScreen;

/**
 * Looks the kind up in the flat map and gives the name that sendEvent logs the event under:
 * 'guidesScreenViewed' gives 'guides_opened', so the spelling of the kind doesn't tell the name.
 * Several kinds may share a name; 'splashPreLoginViewed', 'carFamilyPreLoginViewed' and
 * 'loginPreLoginViewed' all give 'pre_login_viewed', and it takes the screen to tell them apart.
 * Events of sendCommerceEvent don't pass here: a purchase has the kind 'cartPaymentSuccess' but is
 * logged as 'purchase', the name its caller hands over. The fallback is for a kind that the map
 * lacks, which the type check keeps out, so the result stays a string.
 */
export const eventNameOf = (kind: FireBaseEventName): string => events.get(kind)?.name ?? '';
/**
 * Gives the outer key of the table under which the kind stands, whatever the kind's own spelling
 * suggests: 'loginUpdateDrivingInfoScreenViewed' begins with login but belongs to
 * 'update_general_and_driving_info', and 'locatorBookAServiceScreenViewed' to 'book_a_service'.
 * Moving an entry to another screen therefore changes what is reported, and the type check stays
 * silent, since the union of kinds is the same. Name and screen together still don't always single
 * out a kind: 'registrationVehicleAddCarInfoScreen' and 'quickRegistrationVehicleAddCarInfoScreen'
 * share both, so for these the attribution token, asked for by kind, is what can differ. The
 * sender asks for the screen only when includeScreen is set.
 */
export const screenNameOf = (kind: FireBaseEventName): string => events.get(kind)?.screen ?? '';

/** For each screen its events, and the name under which each is sent. */
const eventsByScreen = {
  '': {
    appOpen: 'app_open',
    registrationChassisNumberEntered: 'unknown_event',
    cartProductDelete: 'cart_product_delete',
    checkoutInitiated: 'checkout_initiated',
    manageProfileGeneralInfo: 'manage_profile_general_interest_viewed',
    manageProfileUpdateDrivingInfo: 'manage_profile_driving_interest_viewed',
    addToCart: 'add_to_cart',
    viewCart: 'view_cart',
    ecommerceViewItemList: 'ecommerce_view_item_list',
    ecommerceSelectItemList: 'ecommerce_select_item_list',
    ecommerceViewItem: 'ecommerce_view_item',
    deleteCartItem: 'delete_cart_item',
    offlineBookServiceVehicleValuation: 'offline_book_a_service_vehicle_valuation',
    onlineBookServiceVehicleValuation: 'online_book_a_service_vehicle_valuation',
    cartPaymentSuccess: 'cart_payment_success',
  },
  splash: {
    splashTermsConditionScreenViewed: 'terms_condition_screen_viewed',
    splashAddVehicleScreenViewed: 'add_vehicle_screen_viewed',
    splashAddInterestScreenViewed: 'add_interest_screen_viewed',
    splashHomeScreenViewed: 'home_screen_viewed',
    splashForceUpdateScreenViewed: 'force_update_screen_viewed',
    splashPreLoginViewed: 'pre_login_viewed',
  },
  car_family: {
    carFamilyPreLoginViewed: 'pre_login_viewed',
    carFamilyHomeScreenViewed: 'home_screen_viewed',
    carFamilyNewStockLocatorScreenViewed: 'new_stock_locator_screen_viewed',
    carFamilyApprovedStockLocatorScreenViewed: 'approved_stock_locator_screen_viewed',
  },
  registration: {
    registrationCarFamilyScreenViewed: 'car_family_screen_Viewed',
    registrationCarFamilySelected: 'registration_car_family_selected',
    registrationCardUploaded: 'registration_card_uploaded',
    registrationProceedAfterDuplicateChassis: 'proceed_after_duplicate_chassis',
    registrationCompleted: 'registration_completed',
    registrationLoginScreenViewed: 'registration_login_screen_viewed',
    registrationPersonalDetailsScreenViewed: 'registration_personal_details_screen_viewed',
    registrationUpdateGeneralInfoScreenViewed: 'update_general_info_screen_viewed',
    vehicleChassisNumberScreen: 'vehicle_chassis_number_screen',
    registrationInitiatedWithVin: 'registration_initiated_with_vin',
    registrationInitiatedWithExplore: 'registration_initiated_with_explore',
    registrationContactClientCare: 'registration_contact_client_care',
    vehicleChassisNumberScanScreenViewed: 'scan_screen_viewed',
    registrationScreenViewed: 'registration_screen_viewed',
    registrationHomeScreenViewed: 'home_screen_viewed',
    registrationVehicleAddCarInfoScreen: 'vehicle_add_car_info_screen',
    quickRegistrationVehicleAddCarInfoScreen: 'vehicle_add_car_info_screen',
  },
  home: {
    homeCarFamilyScreenViewed: 'car_family_screen_Viewed',
    homeManageProfileScreenViewed: 'manage_profile_screen_viewed',
    homeUploadDocumentScreenViewed: 'upload_document_screen_viewed',
    serviceClick: 'service_click',
    onlineStoreClick: 'online_store_click',
    offersNewsViewAllClick: 'offers_news_click',
    homeDashboardTabClick: 'dashboard_tab_click',
    homeVehicleStatusBannerClicked: 'vehicle_status_banner_clicked',
    homeAddVehicleScreenViewed: 'add_vehicle_screen_viewed',
    startTutorialHome: 'start_tutorial',
    homeRoadAssistMeClick: 'road_assist_me_click',
  },
  pre_login: {
    loginInitiated: 'login_initiated',
  },
  login: {
    loginSuccess: 'login_success',
    loginPreLoginViewed: 'pre_login_viewed',
    loginAddVehicleScreenViewed: 'add_vehicle_screen_viewed',
    loginHomeScreenViewed: 'home_screen_viewed',
    loginForgotPasswordScreenViewed: 'forgot_password_screen_viewed',
    retrieveEmailViewed: 'retrieve_email_viewed',
    loginChangePasswordScreenViewed: 'change_password_screen_viewed',
    loginUpdateGeneralInfoScreenViewed: 'update_general_info_screen_viewed',
    loginTermsConditionScreenViewed: 'terms_condition_screen_viewed',
    loginScreen: 'login_screen',
  },
  book_a_test_drive: {
    batdTermsConditionScreenViewed: 'terms_condition_screen_viewed',
    batdPrivacyPolicyScreenViewed: 'privacy_policy_screen_viewed',
    batdPreferredShowroomClick: 'preferred_showroom_click',
    modelInterestClick: 'model_interest_click',
    batdSuccess: 'batd_success',
    batdFailure: 'batd_failure',
    bookATestDriveScreenViewed: 'book_a_test_drive_screen_viewed',
  },
  add_vehicle: {
    addVehicleCardUploaded: 'add_vehicle_card_uploaded',
    addVehicleProceedAfterDuplicateChassis: 'proceed_after_duplicate_chassis',
    myVehicleAddVehicleScreenViewed: 'add_vehicle_screen_viewed',
    vehicleRegistrationSuccess: 'vehicle_registration_success',
    vehicleAddCarInfoScreen: 'vehicle_add_car_info_screen',
    addVehicleChassisNumberScreen: 'vehicle_chassis_number_screen',
  },
  settings: {
    settingsAccessed: 'settings_accessed',
    settingsInfoDashboardTabClick: 'dashboard_tab_click',
    logoutClick: 'logout_click',
  },
  featured_app: {
    featuredAppsClick: 'featured_apps_click',
    appInstallClick: 'app_install_click',
  },
  my_vehicle: {
    videosClick: 'videos_click',
    myVehicleDashboardTabClick: 'dashboard_tab_click',
    myVehicleStatusBannerClicked: 'vehicle_status_banner_clicked',
    shareBookingServiceClick: 'share_booking_service_click',
    editBookingServiceClick: 'edit_booking_service_click',
    cancelBookingServiceClick: 'cancel_booking_service_click',
    addBookingServiceToCalendarClick: 'add_booking_service_to_calendar_click',
    cancelBookingServiceSuccess: 'cancel_booking_service_success',
    cancelBookingServiceFailure: 'cancel_booking_service_failure',
    serviceHistoryDetailsClick: 'service_history_details_click',
    serviceHistoryScreenViewed: 'service_history_screen_viewed',
    extendedWarrantyWebClick: 'extended_warranty_web_click',
    extendedWarrantyWebViewed: 'extended_warranty_web_screen_viewed',
    warrantyRoadSideAssistanceContactClick: 'warranty_roadside_assistance_contact_click',
    extendedWarrantySubmitRequestInitiated: 'submit_request_initiated',
  },
  client_care: {
    clientCareDashboardTabClick: 'dashboard_tab_click',
    customerCareCallClick: 'customer_care_call_click',
    whatsappCallClick: 'whatsapp_call_click',
    customerCareEmailClick: 'customer_care_email_click',
    customerCareLocationClick: 'customer_care_location_click',
    roadAssistMeClick: 'road_assist_me_click',
    clientCareScreenViewed: 'client_care_screen_viewed',
  },
  book_a_service: {
    homeBookAServiceScreenViewed: 'book_a_service_screen_viewed',
    chooseCenterClick: 'choose_center_click',
    bookServiceCallShowroomClick: 'call_showroom_click',
    bookServiceEmailClick: 'email_click',
    bookServiceWebsiteClick: 'website_click',
    bookServiceDirectionClick: 'direction_click',
    offlineBookAServiceSubmit: 'offline_book_a_service_submit',
    onlineBookAServiceSubmit: 'online_book_a_service_submit',
    bookAServiceRepairScreen: 'book_service_repair_screen',
    bookAServiceBookingDetailsScreen: 'book_a_service_bookingdetails_screen',
    locatorBookAServiceScreenViewed: 'book_a_service_screen_viewed',
    bookAServiceAddToCalendar: 'add_booking_service_to_calendar_click',
  },
  retrieve_email: {
    retrieveEmailSuccess: 'retrieve_email_success',
  },
  guide: {
    guideClick: 'guide_click',
    guidesScreenViewed: 'guides_opened',
    guidesScreenVehicleSelected: 'guides_screen_vehicle_selected',
  },
  locator: {
    preferredShowroomClick: 'preferred_showroom_click',
    locatorScreenViewed: 'locator_screen_viewed',
    callShowroomClick: 'call_showroom_click',
    emailClick: 'email_click',
    websiteClick: 'website_click',
    directionClick: 'direction_click',
  },
  offers_and_news: {
    offerDetailsScreenViewed: 'offer_details_screen_viewed',
    newsDetailsScreenViewed: 'news_details_screen_viewed',
    claimOffersSuccess: 'claim_offers_success',
  },
  manage_profile: {
    manageProfileScreenViewed: 'manage_profile_screen_viewed',
    accountDeleted: 'account_deleted',
    manageProfileChangePasswordScreenViewed: 'change_password_screen_viewed',
    manageProfileChangePhoneScreenViewed: 'change_phone_screen_viewed',
    manageProfileChangeEmailScreenViewed: 'change_email_screen_viewed',
    editPersonalInfoScreenViewed: 'edit_personal_info_screen_viewed',
    editPersonalInfoSuccess: 'edit_personal_info_success',
    editPersonalDetailsUpdateGeneralInfoScreenViewed: 'update_general_info_screen_viewed',
    changePhoneSuccess: 'change_phone_success',
    changeEmailSuccess: 'change_email_success',
  },
  change_password: {
    passwordUpdated: 'password_updated',
  },
  language: {
    languageUpdated: 'language_updated',
    languageScreenViewed: 'language_screen_viewed',
  },
  location: {
    locationUpdated: 'location_updated',
    locationScreenViewed: 'location_screen_viewed',
  },
  about: {
    aboutScreenViewed: 'about_screen_viewed',
    aboutRateClick: 'about_rate_click',
    aboutTellFriendClick: 'about_tell_friend_click',
  },
  vehicle_additional_info: {
    vehicleAdditionalInfosScreenViewed: 'vehicle_additional_infos_screen_viewed',
  },
  update_general_and_driving_info: {
    loginUpdateDrivingInfoScreenViewed: 'update_driving_info_screen_viewed',
    registrationUpdateDrivingInfoScreenViewed: 'update_driving_info_screen_viewed',
    editPersonalDetailsUpdateDrivingInfoScreenViewed: 'update_driving_info_screen_viewed',
    updateGeneralInfoDrivingInfoSuccess: 'update_general_info_driving_info_success',
  },
  data_protection: {
    dataProtectionScreenViewed: 'data_protection_screen_viewed',
  },
  app_assist: {
    appAssistRoadAssistCallClick: 'road_assist_call_click',
  },
  collection_category: {
    collectionCategoryClick: 'collection_category_click',
  },
  product_list: {
    accessoryViewItemList: 'accessory_view_item_list',
    categoryViewItemList: 'category_view_item_list',
  },
  product_detail: {
    accessoryViewItem: 'accessory_view_item',
    categoryViewItem: 'category_view_item',
    collectionCategoryScreenViewed: 'collection_category_screen_viewed',
  },
  saved_addresses: {
    savedAddressesScreenViewed: 'saved_addresses_screen_viewed',
  },
  terms_and_conditions: {
    settingsTermsConditionScreenViewed: 'terms_condition_screen_viewed',
  },
  privacy_policy: {
    settingsPrivacyPolicyScreenViewed: 'privacy_policy_screen_viewed',
  },
  edit_book_a_service: {
    editBookingServiceScreenViewed: 'edit_booking_service_screen_viewed',
    editBookingServiceSuccess: 'edit_booking_service_success',
    editBookingServiceFailure: 'edit_booking_service_failure',
  },
  notification_list: {
    notificationScreenViewed: 'notification_screen_viewed',
    alertDetailsScreenViewed: 'alert_details_screen_viewed',
    readNotification: 'read_notification',
    readAllNotificationClick: 'read_all_notification_click',
    deleteAllNotificationClick: 'delete_all_notification_click',
    deleteNotificationClick: 'delete_notification_click',
  },
  trade_in: {
    requestTradeIn: 'request_trade_in',
    tradeInScreenViewed: 'trade_in_screen_viewed',
  },
  help_tutorial: {
    startTutorialHelp: 'start_tutorial',
    helpTutorialScreenViewed: 'help_tutorial_screen_viewed',
  },
  tutorial: {
    skipTutorial: 'skip_tutorial',
  },
  feedback: {
    feedbackSubmitClick: 'feedback_submit_click',
    feedbackCancelClick: 'feedback_cancel_click',
  },
  vehicle_gallery: {
    vehicleGalleryViewed: 'vehicle_gallery_screen_viewed',
    vehicleGalleryImageUpdated: 'vehicle_gallery_image_updated',
  },
  browse_accessories: {
    exploreAccessoriesScreenViewed: 'explore_accessories_screen_viewed',
    exploreAccessoriesDetailsScreenViewed: 'explore_accessories_details_viewed',
    exploreAccessoriesRequestedMoreInfo: 'explore_accessories_requested_more_info',
  },
  faq: {
    faqScreenViewed: 'faq_screen_viewed',
  },
  order_history: {
    orderHistoryScreenViewed: 'order_history_screen_viewed',
    orderHistoryDetailsViewed: 'order_history_details_screen_viewed',
  },
  extended_warranty: {
    extendedWarrantyScreenViewed: 'extended_warranty_form_screen_viewed',
    extendedWarrantyPreferredShowroomClick: 'preferred_showroom_click',
    extendedWarrantyCoverageClick: 'coverage_click',
    extendedWarrantyDurationClick: 'duration_click',
    extendedWarrantyModelClick: 'model_interest_click',
    extendedWarrantyFormRequestSubmitted: 'form_submitted',
  },
  cart: {
    cartPaymentCancel: 'cart_payment_cancel',
    cartPaymentPageViewed: 'cart_payment_page_viewed',
    cartPaymentPageClose: 'cart_payment_page_close',
  },
} as const;

/**
 * Turns the nested table into one map when the module loads. The outer pass takes a screen with
 * its names, the inner one makes a pair of each entry, and flatMap removes the level of the
 * screens: login with loginSuccess: 'login_success' becomes ['loginSuccess', { name:
 * 'login_success', screen: 'login' }]. The as const keeps each pair a tuple of two, which the Map
 * constructor needs for its types. A kind written under two screens would silently keep just the
 * later one. It has to stand after eventsByScreen, which it reads at once; the lookups above run
 * later.
 */
const events = new Map(
  Object.entries(eventsByScreen).flatMap(([screen, names]) =>
    Object.entries(names).map(([kind, name]) => [kind, { name, screen }] as const),
  ),
);
