import arrowLeft from 'lucide-static/icons/arrow-left.svg?url';
import atSign from 'lucide-static/icons/at-sign.svg?url';
import badgeAlert from 'lucide-static/icons/badge-alert.svg?url';
import bell from 'lucide-static/icons/bell.svg?url';
import bookUser from 'lucide-static/icons/book-user.svg?url';
import calendar from 'lucide-static/icons/calendar.svg?url';
import camera from 'lucide-static/icons/camera.svg?url';
import car from 'lucide-static/icons/car.svg?url';
import check from 'lucide-static/icons/check.svg?url';
import chevronDown from 'lucide-static/icons/chevron-down.svg?url';
import chevronRight from 'lucide-static/icons/chevron-right.svg?url';
import chevronUp from 'lucide-static/icons/chevron-up.svg?url';
import circle from 'lucide-static/icons/circle.svg?url';
import circlePlay from 'lucide-static/icons/circle-play.svg?url';
import circleUserRound from 'lucide-static/icons/circle-user-round.svg?url';
import clipboardList from 'lucide-static/icons/clipboard-list.svg?url';
import clock from 'lucide-static/icons/clock.svg?url';
import compass from 'lucide-static/icons/compass.svg?url';
import copy from 'lucide-static/icons/copy.svg?url';
import ellipsis from 'lucide-static/icons/ellipsis.svg?url';
import eye from 'lucide-static/icons/eye.svg?url';
import eyeOff from 'lucide-static/icons/eye-off.svg?url';
import fileText from 'lucide-static/icons/file-text.svg?url';
import flag from 'lucide-static/icons/flag.svg?url';
import galleryHorizontal from 'lucide-static/icons/gallery-horizontal.svg?url';
import gauge from 'lucide-static/icons/gauge.svg?url';
import globe from 'lucide-static/icons/globe.svg?url';
import headset from 'lucide-static/icons/headset.svg?url';
import heart from 'lucide-static/icons/heart.svg?url';
import house from 'lucide-static/icons/house.svg?url';
import image from 'lucide-static/icons/image.svg?url';
import info from 'lucide-static/icons/info.svg?url';
import layoutGrid from 'lucide-static/icons/layout-grid.svg?url';
import list from 'lucide-static/icons/list.svg?url';
import locateFixed from 'lucide-static/icons/locate-fixed.svg?url';
import lockKeyhole from 'lucide-static/icons/lock-keyhole.svg?url';
import logOut from 'lucide-static/icons/log-out.svg?url';
import mail from 'lucide-static/icons/mail.svg?url';
import mapPin from 'lucide-static/icons/map-pin.svg?url';
import messageCircle from 'lucide-static/icons/message-circle.svg?url';
import messagesSquare from 'lucide-static/icons/messages-square.svg?url';
import minus from 'lucide-static/icons/minus.svg?url';
import navigation from 'lucide-static/icons/navigation.svg?url';
import newspaper from 'lucide-static/icons/newspaper.svg?url';
import parcel from 'lucide-static/icons/package.svg?url';
import pause from 'lucide-static/icons/pause.svg?url';
import pencil from 'lucide-static/icons/pencil.svg?url';
import phone from 'lucide-static/icons/phone.svg?url';
import play from 'lucide-static/icons/play.svg?url';
import plugZap from 'lucide-static/icons/plug-zap.svg?url';
import plus from 'lucide-static/icons/plus.svg?url';
import rectangleEllipsis from 'lucide-static/icons/rectangle-ellipsis.svg?url';
import rotateCw from 'lucide-static/icons/rotate-cw.svg?url';
import scanBarcode from 'lucide-static/icons/scan-barcode.svg?url';
import share2 from 'lucide-static/icons/share-2.svg?url';
import shieldCheck from 'lucide-static/icons/shield-check.svg?url';
import shoppingBag from 'lucide-static/icons/shopping-bag.svg?url';
import square from 'lucide-static/icons/square.svg?url';
import squareCheck from 'lucide-static/icons/square-check.svg?url';
import squarePlus from 'lucide-static/icons/square-plus.svg?url';
import steeringWheel from 'lucide-static/icons/steering-wheel.svg?url';
import switchCamera from 'lucide-static/icons/switch-camera.svg?url';
import trash2 from 'lucide-static/icons/trash-2.svg?url';
import userX from 'lucide-static/icons/user-x.svg?url';
import wrench from 'lucide-static/icons/wrench.svg?url';
import x from 'lucide-static/icons/x.svg?url';
import addVehicle from './drawings/addVehicle.svg?url';
import bastrelHeader from './drawings/bastrelHeader.svg?url';
import bastrelLogo from './drawings/bastrelLogo.svg?url';
import bastrelName from './drawings/bastrelName.svg?url';
import letterF from './drawings/letterF.svg?url';
import letterG from './drawings/letterG.svg?url';
import quenmoorHeader from './drawings/quenmoorHeader.svg?url';
import quenmoorLogo from './drawings/quenmoorLogo.svg?url';
import quenmoorName from './drawings/quenmoorName.svg?url';
import radioSelected from './drawings/radioSelected.svg?url';
import star from './drawings/star.svg?url';
import stratavaleLogo from './drawings/stratavaleLogo.svg?url';
import stratavaleName from './drawings/stratavaleName.svg?url';
import tiravonHeader from './drawings/tiravonHeader.svg?url';
import tiravonLogo from './drawings/tiravonLogo.svg?url';
import tiravonName from './drawings/tiravonName.svg?url';
import towTruck from './drawings/towTruck.svg?url';
import vesmarHeader from './drawings/vesmarHeader.svg?url';
import vesmarLogo from './drawings/vesmarLogo.svg?url';

/** One-colour icons and logos, by their path under "assets/images/". */
export const icons = {
  'bastrel_app_logo.svg': bastrelLogo,
  'header_logo_bastrel.svg': bastrelHeader,
  'header_logo_stratavale.svg': quenmoorHeader,
  'header_logo_tiravon.svg': tiravonHeader,
  'header_logo_vesmar.svg': vesmarHeader,
  'qm_app_logo.svg': quenmoorLogo,
  'quenmoor_app_logo.svg': stratavaleLogo,
  'tiravon_app_logo.svg': tiravonLogo,
  'vs_dark_logo.svg': vesmarLogo,
  'vsm_app_logo.svg': vesmarLogo,
  'bastrel-logo-text.svg': bastrelName,
  'quenmoor-logo-text.svg': quenmoorName,
  'stratavale-logo-text.svg': stratavaleName,
  'tiravon-logo-text.svg': tiravonName,

  'add_vehicle.svg': addVehicle,
  'black_back_icon.svg': arrowLeft,
  'close.svg': x,
  'date_picker_icon.svg': calendar,
  'ic_call_new.svg': phone,
  'ic_coachmark_header.svg': compass,
  'ic_copy.svg': copy,
  'ic_down_arrow.svg': chevronDown,
  'ic_facebook.svg': letterF,
  'ic_google.svg': letterG,
  'ic_minus.svg': minus,
  'ic_notification_vsm.svg': bell,
  'ic_password_hide.svg': eyeOff,
  'ic_password_visible.svg': eye,
  'ic_pause.svg': pause,
  'ic_play.svg': circlePlay,
  'ic_plus.svg': plus,
  'ic_radio_normal.svg': circle,
  'ic_radio_selected.svg': radioSelected,
  'ic_share_external.svg': share2,
  'ic_switch_camera.svg': switchCamera,
  'ic_turn.svg': rotateCw,
  'ic_up_arrow.svg': chevronUp,
  'icon_edit.svg': pencil,
  'icon_facebook.svg': letterF,
  'icon_instagram.svg': camera,
  'icon_right_black.svg': chevronRight,
  'icon_twitter.svg': atSign,
  'icon_youtube.svg': play,
  'menu_about.svg': info,
  'menu_accessories.svg': parcel,
  'menu_address_book.svg': bookUser,
  'menu_language.svg': globe,
  'menu_log_out.svg': logOut,
  'menu_news.svg': newspaper,
  'menu_privacy.svg': shieldCheck,
  'menu_terms.svg': fileText,
  'my_info_driving.svg': steeringWheel,
  'orderHistory.svg': clipboardList,
  'time_picker_icon.svg': clock,
  'verify.svg': badgeAlert,

  'icons/book_a_service/ic_plate_number.svg': rectangleEllipsis,
  'icons/dashboard/menu_client_care.svg': headset,
  'icons/dashboard/menu_home.svg': house,
  'icons/dashboard/menu_more.svg': ellipsis,
  'icons/dashboard/menu_vehicle_stratavale.svg': car,
  'icons/dashboard/menu_vehicle_vesmar.svg': car,
  'icons/help/ic_rsa_section.svg': towTruck,
  'icons/ic_chassis.svg': scanBarcode,
  'icons/ic_full_view.svg': layoutGrid,
  'icons/ic_horizontal_view.svg': galleryHorizontal,
  'icons/ic_number_services.svg': wrench,
  'icons/ic_service_coverage.svg': gauge,
  'icons/ic_sold_by.svg': check,
  'icons/ic_star.svg': star,
  'icons/icon_cart_bag_vsm.svg': shoppingBag,
  'icons/manage_profile/ic_camera_new.svg': camera,
  'icons/manage_profile/ic_change_pass.svg': lockKeyhole,
  'icons/manage_profile/ic_delete.svg': trash2,
  'icons/manage_profile/ic_delete_account.svg': userX,
  'icons/manage_profile/ic_driving_exp_profile.svg': steeringWheel,
  'icons/manage_profile/ic_general_interest_profile.svg': heart,
  'icons/manage_profile/ic_manage_profile_placeholder.svg': circleUserRound,
  'icons/menu/ic_faq.svg': messagesSquare,
  'icons/map/my_position.svg': locateFixed,
  'icons/more_options/ic_gallery_new.svg': image,
  'icons/more_options/ic_mail_new.svg': mail,
  'icons/more_options/ic_navigate_new.svg': navigation,
  'icons/shared/ic_checkbox_selected.svg': squareCheck,
  'icons/shared/ic_checkbox_unselected.svg': square,
  'icons/shared/ic_country.svg': flag,
  'icons/shared/ic_ev_type.svg': plugZap,
  'icons/shared/ic_location.svg': mapPin,
  'icons/shared/ic_plus_square.svg': squarePlus,
  'icons/shared/ic_whatsApp.svg': messageCircle,
  'icons/shared/icon_list.svg': list,
};
