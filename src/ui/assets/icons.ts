import arrowLeft from 'lucide-static/icons/arrow-left.svg?raw';
import atSign from 'lucide-static/icons/at-sign.svg?raw';
import badgeAlert from 'lucide-static/icons/badge-alert.svg?raw';
import bell from 'lucide-static/icons/bell.svg?raw';
import bookUser from 'lucide-static/icons/book-user.svg?raw';
import calendar from 'lucide-static/icons/calendar.svg?raw';
import camera from 'lucide-static/icons/camera.svg?raw';
import car from 'lucide-static/icons/car.svg?raw';
import check from 'lucide-static/icons/check.svg?raw';
import chevronDown from 'lucide-static/icons/chevron-down.svg?raw';
import chevronRight from 'lucide-static/icons/chevron-right.svg?raw';
import chevronUp from 'lucide-static/icons/chevron-up.svg?raw';
import circle from 'lucide-static/icons/circle.svg?raw';
import circlePlay from 'lucide-static/icons/circle-play.svg?raw';
import circleUserRound from 'lucide-static/icons/circle-user-round.svg?raw';
import clipboardList from 'lucide-static/icons/clipboard-list.svg?raw';
import clock from 'lucide-static/icons/clock.svg?raw';
import compass from 'lucide-static/icons/compass.svg?raw';
import copy from 'lucide-static/icons/copy.svg?raw';
import ellipsis from 'lucide-static/icons/ellipsis.svg?raw';
import eye from 'lucide-static/icons/eye.svg?raw';
import eyeOff from 'lucide-static/icons/eye-off.svg?raw';
import fileText from 'lucide-static/icons/file-text.svg?raw';
import flag from 'lucide-static/icons/flag.svg?raw';
import galleryHorizontal from 'lucide-static/icons/gallery-horizontal.svg?raw';
import gauge from 'lucide-static/icons/gauge.svg?raw';
import globe from 'lucide-static/icons/globe.svg?raw';
import headset from 'lucide-static/icons/headset.svg?raw';
import heart from 'lucide-static/icons/heart.svg?raw';
import house from 'lucide-static/icons/house.svg?raw';
import image from 'lucide-static/icons/image.svg?raw';
import info from 'lucide-static/icons/info.svg?raw';
import layoutGrid from 'lucide-static/icons/layout-grid.svg?raw';
import list from 'lucide-static/icons/list.svg?raw';
import locateFixed from 'lucide-static/icons/locate-fixed.svg?raw';
import lockKeyhole from 'lucide-static/icons/lock-keyhole.svg?raw';
import logOut from 'lucide-static/icons/log-out.svg?raw';
import mail from 'lucide-static/icons/mail.svg?raw';
import mapPin from 'lucide-static/icons/map-pin.svg?raw';
import messageCircle from 'lucide-static/icons/message-circle.svg?raw';
import messagesSquare from 'lucide-static/icons/messages-square.svg?raw';
import minus from 'lucide-static/icons/minus.svg?raw';
import navigation from 'lucide-static/icons/navigation.svg?raw';
import newspaper from 'lucide-static/icons/newspaper.svg?raw';
import parcel from 'lucide-static/icons/package.svg?raw';
import pause from 'lucide-static/icons/pause.svg?raw';
import pencil from 'lucide-static/icons/pencil.svg?raw';
import phone from 'lucide-static/icons/phone.svg?raw';
import play from 'lucide-static/icons/play.svg?raw';
import plugZap from 'lucide-static/icons/plug-zap.svg?raw';
import plus from 'lucide-static/icons/plus.svg?raw';
import rectangleEllipsis from 'lucide-static/icons/rectangle-ellipsis.svg?raw';
import rotateCw from 'lucide-static/icons/rotate-cw.svg?raw';
import scanBarcode from 'lucide-static/icons/scan-barcode.svg?raw';
import share2 from 'lucide-static/icons/share-2.svg?raw';
import shieldCheck from 'lucide-static/icons/shield-check.svg?raw';
import shoppingBag from 'lucide-static/icons/shopping-bag.svg?raw';
import square from 'lucide-static/icons/square.svg?raw';
import squareCheck from 'lucide-static/icons/square-check.svg?raw';
import squarePlus from 'lucide-static/icons/square-plus.svg?raw';
import steeringWheel from 'lucide-static/icons/steering-wheel.svg?raw';
import switchCamera from 'lucide-static/icons/switch-camera.svg?raw';
import trash2 from 'lucide-static/icons/trash-2.svg?raw';
import userX from 'lucide-static/icons/user-x.svg?raw';
import wrench from 'lucide-static/icons/wrench.svg?raw';
import x from 'lucide-static/icons/x.svg?raw';
import addVehicle from './drawings/addVehicle.svg?raw';
import bastrelHeader from './drawings/bastrelHeader.svg?raw';
import bastrelLogo from './drawings/bastrelLogo.svg?raw';
import bastrelName from './drawings/bastrelName.svg?raw';
import letterF from './drawings/letterF.svg?raw';
import letterG from './drawings/letterG.svg?raw';
import quenmoorHeader from './drawings/quenmoorHeader.svg?raw';
import quenmoorLogo from './drawings/quenmoorLogo.svg?raw';
import quenmoorName from './drawings/quenmoorName.svg?raw';
import radioSelected from './drawings/radioSelected.svg?raw';
import star from './drawings/star.svg?raw';
import stratavaleLogo from './drawings/stratavaleLogo.svg?raw';
import stratavaleName from './drawings/stratavaleName.svg?raw';
import tiravonHeader from './drawings/tiravonHeader.svg?raw';
import tiravonLogo from './drawings/tiravonLogo.svg?raw';
import tiravonName from './drawings/tiravonName.svg?raw';
import towTruck from './drawings/towTruck.svg?raw';
import vesmarHeader from './drawings/vesmarHeader.svg?raw';
import vesmarLogo from './drawings/vesmarLogo.svg?raw';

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
