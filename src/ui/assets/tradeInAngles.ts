import bastrelFrontSide from './drawings/angles/bastrelFrontSide.svg?url';
import bastrelLeftAngle from './drawings/angles/bastrelLeftAngle.svg?url';
import bastrelLeftSide from './drawings/angles/bastrelLeftSide.svg?url';
import bastrelRearSide from './drawings/angles/bastrelRearSide.svg?url';
import bastrelRightAngle from './drawings/angles/bastrelRightAngle.svg?url';
import bastrelRightSide from './drawings/angles/bastrelRightSide.svg?url';
import dashboard from './drawings/angles/dashboard.svg?url';
import frontSeat from './drawings/angles/frontSeat.svg?url';
import rearSeat from './drawings/angles/rearSeat.svg?url';
import stratavaleFrontSide from './drawings/angles/stratavaleFrontSide.svg?url';
import stratavaleLeftAngle from './drawings/angles/stratavaleLeftAngle.svg?url';
import stratavaleLeftSide from './drawings/angles/stratavaleLeftSide.svg?url';
import stratavaleRearSide from './drawings/angles/stratavaleRearSide.svg?url';
import stratavaleRightAngle from './drawings/angles/stratavaleRightAngle.svg?url';
import stratavaleRightSide from './drawings/angles/stratavaleRightSide.svg?url';
import tiravonFrontSide from './drawings/angles/tiravonFrontSide.svg?url';
import tiravonLeftAngle from './drawings/angles/tiravonLeftAngle.svg?url';
import tiravonLeftSide from './drawings/angles/tiravonLeftSide.svg?url';
import tiravonRearSide from './drawings/angles/tiravonRearSide.svg?url';
import tiravonRightAngle from './drawings/angles/tiravonRightAngle.svg?url';
import tiravonRightSide from './drawings/angles/tiravonRightSide.svg?url';
import vesmarFrontSide from './drawings/angles/vesmarFrontSide.svg?url';
import vesmarLeftAngle from './drawings/angles/vesmarLeftAngle.svg?url';
import vesmarLeftSide from './drawings/angles/vesmarLeftSide.svg?url';
import vesmarRearSide from './drawings/angles/vesmarRearSide.svg?url';
import vesmarRightAngle from './drawings/angles/vesmarRightAngle.svg?url';
import vesmarRightSide from './drawings/angles/vesmarRightSide.svg?url';

/** Outlines of a vehicle from each side that a trade-in photo shows, and of its seats and dashboard. */
export const tradeInAngles = {
  'icons/trade_in/ic_front_side_Vesmar.svg': vesmarFrontSide,
  'icons/trade_in/ic_front_side_bastrel.svg': bastrelFrontSide,
  'icons/trade_in/ic_front_side_tiravon.svg': tiravonFrontSide,
  'icons/trade_in/ic_front_side_svx.svg': stratavaleFrontSide,
  'icons/trade_in/ic_left_angle_Vesmar.svg': vesmarLeftAngle,
  'icons/trade_in/ic_left_angle_bastrel.svg': bastrelLeftAngle,
  'icons/trade_in/ic_left_angle_tiravon.svg': tiravonLeftAngle,
  'icons/trade_in/ic_left_angle_svx.svg': stratavaleLeftAngle,
  'icons/trade_in/ic_left_side_Vesmar.svg': vesmarLeftSide,
  'icons/trade_in/ic_left_side_bastrel.svg': bastrelLeftSide,
  'icons/trade_in/ic_left_side_tiravon.svg': tiravonLeftSide,
  'icons/trade_in/ic_left_side_svx.svg': stratavaleLeftSide,
  'icons/trade_in/ic_rear_side_Vesmar.svg': vesmarRearSide,
  'icons/trade_in/ic_rear_side_bastrel.svg': bastrelRearSide,
  'icons/trade_in/ic_rear_side_tiravon.svg': tiravonRearSide,
  'icons/trade_in/ic_rear_side_svx.svg': stratavaleRearSide,
  'icons/trade_in/ic_right_side_Vesmar.svg': vesmarRightSide,
  'icons/trade_in/ic_right_side_bastrel.svg': bastrelRightSide,
  'icons/trade_in/ic_right_side_tiravon.svg': tiravonRightSide,
  'icons/trade_in/ic_right_side_svx.svg': stratavaleRightSide,
  'icons/trade_in/ic_right_angle_Vesmar.svg': vesmarRightAngle,
  'icons/trade_in/ic_right_angle_bastrel.svg': bastrelRightAngle,
  'icons/trade_in/ic_right_angle_tiravon.svg': tiravonRightAngle,
  'icons/trade_in/ic_right_angle_svx.svg': stratavaleRightAngle,
  'icons/trade_in/ic_dashboard_Vesmar.svg': dashboard,
  'icons/trade_in/ic_dashboard_bastrel.svg': dashboard,
  'icons/trade_in/ic_dashboard_tiravon.svg': dashboard,
  'icons/trade_in/ic_dashboard_svx.svg': dashboard,
  'icons/trade_in/ic_front_seat_Vesmar.svg': frontSeat,
  'icons/trade_in/ic_front_seat_bastrel.svg': frontSeat,
  'icons/trade_in/ic_front_seat_tiravon.svg': frontSeat,
  'icons/trade_in/ic_front_seat_svx.svg': frontSeat,
  'icons/trade_in/ic_rear_seat_Vesmar.svg': rearSeat,
  'icons/trade_in/ic_rear_seat_bastrel.svg': rearSeat,
  'icons/trade_in/ic_rear_seat_tiravon.svg': rearSeat,
  'icons/trade_in/ic_rear_seat_svx.svg': rearSeat,
};
