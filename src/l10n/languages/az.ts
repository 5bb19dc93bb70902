/*
 * Puts together the Azerbaijani table, date names and phrases. The table is merged when the module
 * loads; the date names go through a wrapper round the library's locale, which formatDateTime and
 * formatDay reach through currentTexts().dates. Spreading az and its localize part makes new
 * objects, so the library's shared locale stays as it was and everything but the month is taken
 * from it unchanged.
 */
import { az } from 'date-fns/locale/az';
import corrections from '#l10n/corrections/az.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/az.json';

export default {
  table: correctedTable(table, corrections),
  dates: {
    ...az,
    localize: {
      ...az.localize,
      // Small within a date: "5 yanvar 2027", but "Yanvar 2027".
      month(month, options) {
        // Calls the library's own function, not the one being defined here, which would call
        // itself without end.
        const name = az.localize.month(month, options);
        return options?.context === 'formatting' ? name.toLocaleLowerCase('az') : name;
      },
    },
  },
  spoken: {
    close: 'Bağlayın',
    filmingUnavailable: 'Hazırda kameradan istifadə etmək mümkün deyil. Bunun əvəzinə video seçə bilərsiniz.',
    forward: 'İrəli',
    back: 'Geri',
    loading: 'Yüklənir',
    showPassword: 'Şifrəni göstərin',
    verified: 'Təsdiqlənib',
    takePhoto: 'Şəkil çəkin',
    changePhoto: 'Şəkli dəyişin',
    switchCamera: 'Kameranı dəyişin',
    turnPhoto: 'Şəkli döndərin',
    cropArea: 'Seçilmiş sahə. Ox düymələri onu hərəkət etdirir, Shift ilə birlikdə ölçüsünü dəyişir.',
    play: 'Oynadın',
    pause: 'Fasilə',
    startRecording: 'Çəkilişə başlayın',
    stopRecording: 'Çəkilişi dayandırın',
    clipStart: 'Klipin başlanğıcı',
    clipEnd: 'Klipin sonu',
    zoomIn: 'Yaxınlaşdırın',
    zoomOut: 'Uzaqlaşdırın',
    myPosition: 'Mənim yerim',
    showMap: 'Xəritəni göstərin',
    showList: 'Siyahını göstərin',
    mapUnavailable: 'Bu cihaz xəritəni göstərə bilmir. Bütün yerlər siyahıdadır.',
    positionUnknown: 'Yeriniz məlum deyil.',
    copy: 'Kopyalayın',
    day: 'Gün',
    month: 'Ay',
    previousMonth: 'Əvvəlki ay',
    nextMonth: 'Növbəti ay',
    moreOptions: 'Digər seçimlər',
    moveWithShift: 'Yerini dəyişmək üçün Shift ilə birlikdə ox düyməsini basın.',
    ownPhotoGoes: 'Avtomobilin yüklədiyiniz şəkli silinəcək.',
    mayHaveArrived:
      'Cavab gəlmədi, buna görə sorğunuz artıq çatmış ola bilər. Yenidən göndərsəniz, onu iki dəfə ala bilərik.',
    paidWithoutOrder:
      'Ödənişiniz qəbul edildi. Sifarişiniz tezliklə rəsmiləşdiriləcək, yenidən ödəməyə ehtiyac yoxdur.',
  },
} satisfies LocaleTexts;
