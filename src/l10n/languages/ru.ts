/*
 * Puts together what the app says in Russian: the written texts, the date words that date-fns
 * needs, and the spoken names of controls. The written texts come from a JSON table, which passes
 * through `correctedTable` with the Russian corrections before it is handed out. `loadLocale`
 * fetches the whole object, and `loadAppTexts` spreads it into the current texts, where `text`,
 * `spoken` and `formatDate` read their parts.
 */
import { ru } from 'date-fns/locale/ru';
import corrections from '#l10n/corrections/ru.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/ru.json';

/**
 * Evaluated once, at the first import: later loads of Russian get this same object, with the
 * corrections already in it.
 */
export default {
  table: correctedTable(table, corrections),
  dates: ru,
  spoken: {
    close: 'Закрыть',
    filmingUnavailable: 'Сейчас камеру использовать нельзя. Вместо этого можно выбрать видео.',
    forward: 'Вперёд',
    back: 'Назад',
    loading: 'Загрузка',
    showPassword: 'Показать пароль',
    verified: 'Подтверждено',
    takePhoto: 'Сделать снимок',
    changePhoto: 'Изменить фото',
    switchCamera: 'Сменить камеру',
    turnPhoto: 'Повернуть фото',
    cropArea: 'Выбранная область. Стрелки перемещают её, а вместе с Shift меняют размер.',
    play: 'Воспроизвести',
    pause: 'Пауза',
    startRecording: 'Начать запись',
    stopRecording: 'Остановить запись',
    clipStart: 'Начало фрагмента',
    clipEnd: 'Конец фрагмента',
    zoomIn: 'Увеличить',
    zoomOut: 'Уменьшить',
    myPosition: 'Моё местоположение',
    showMap: 'Показать карту',
    showList: 'Показать список',
    mapUnavailable: 'Это устройство не может показать карту. Все места есть в списке.',
    positionUnknown: 'Ваше местоположение неизвестно.',
    copy: 'Копировать',
    day: 'День',
    month: 'Месяц',
    previousMonth: 'Предыдущий месяц',
    nextMonth: 'Следующий месяц',
    moreOptions: 'Другие действия',
    moveWithShift: 'Чтобы переместить, нажмите стрелку, удерживая Shift.',
    ownPhotoGoes: 'Ваша собственная фотография автомобиля будет удалена.',
    mayHaveArrived:
      'Ответ не пришёл, поэтому ваш запрос, возможно, уже получен. Если отправить его снова, он может прийти дважды.',
    paidWithoutOrder: 'Ваш платёж получен. Заказ будет оформлен в ближайшее время, платить ещё раз не нужно.',
  },
} satisfies LocaleTexts;
