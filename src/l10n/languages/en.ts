/*
 * Gives the English texts, date names and phrases. The table is the very object that english.ts
 * has corrected and frozen, and against which correctedTable compares the other languages. It must
 * not be passed through correctedTable itself: the corrections are already in it, and assigning to
 * a frozen object throws.
 */
import { enUS } from 'date-fns/locale/en-US';
import { english } from '#l10n/english.ts';

/**
 * There is no manyDays, so countedDays uses the table's plural for 11 as for 2. Kurdish shares
 * enUS, but the order with the month first follows the locale code and not this object.
 */
export default {
  table: english,
  dates: enUS,
  spoken: {
    close: 'Close',
    filmingUnavailable: "The camera can't be used at the moment. You can choose a video instead.",
    forward: 'Forward',
    back: 'Back',
    loading: 'Loading',
    showPassword: 'Show password',
    verified: 'Verified',
    takePhoto: 'Take photo',
    switchCamera: 'Switch camera',
    turnPhoto: 'Turn photo',
    cropArea: 'Selected area. Arrow keys move it, with Shift they change its size.',
    play: 'Play',
    pause: 'Pause',
    startRecording: 'Start recording',
    stopRecording: 'Stop recording',
    clipStart: 'Start of the clip',
    clipEnd: 'End of the clip',
    zoomIn: 'Zoom in',
    zoomOut: 'Zoom out',
    myPosition: 'My position',
    showMap: 'Show map',
    showList: 'Show list',
    mapUnavailable: 'This device can’t show the map. The list has all places.',
    positionUnknown: 'Your position is not known.',
    copy: 'Copy',
    day: 'Day',
    month: 'Month',
    previousMonth: 'Previous month',
    nextMonth: 'Next month',
    moreOptions: 'More options',
    moveWithShift: 'To move it, hold Shift and press an arrow key.',
    mayHaveArrived:
      'No answer came, so your request may have arrived already. If you send it again, we may receive it twice.',
    paidWithoutOrder:
      'Your payment has been received. Your order will be placed as soon as possible; there is no need to pay again.',
  },
};
