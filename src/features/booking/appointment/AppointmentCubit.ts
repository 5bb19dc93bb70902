/*
 * Keeps the choice of day, time and advisor for a visit, and loads what can be chosen. A load sets
 * the place and asks for days and advisors; picking a day then asks for its times. What is marked
 * in the calendar stays in picked until confirm or check moves it to confirmed. Answers can arrive
 * late, so each is compared with the present place, request or day before it may change the state.
 */
import { Cubit } from '#core/Cubit.ts';
import { Latest } from '#core/Latest.ts';
import type { TimeSlotModel } from '#data/models/booking.ts';
import type { WorkingDaysModel } from '#data/models/branch.ts';
import { TimePeriodEnum } from '#data/models/enumerations.ts';
import type { AdvisorModel } from '#data/models/vehicleServices.ts';
import type { AppointmentPlace, ServicesRepository } from '#features/booking/ServicesRepository.ts';
import type { ValidationResult } from '#frame/forms/validators.ts';
import { text } from '#l10n/texts.ts';
import { periodOf, periodsOf, type TimePeriods, timeRangeStart, workingTimes } from './timePeriods.ts';

export interface DayAndSlot {
  /** Such as 2027-01-12. */
  readonly day: string | null;
  readonly slot: TimeSlotModel | null;
}

interface AppointmentState {
  readonly advisors: readonly AdvisorModel[];
  readonly advisor: AdvisorModel | null;
  /** On which somebody can come. */
  readonly days: readonly string[];
  readonly isLoadingDays: boolean;
  readonly confirmed: DayAndSlot;
  readonly isCalendarOpen: boolean;
  /** In the open calendar. Counts once it is confirmed. */
  readonly picked: DayAndSlot;
  /** Of the picked day. */
  readonly periods: TimePeriods | null;
  readonly period: TimePeriodEnum;
  /** Those that are free; null while they are being loaded, or when they couldn't be. */
  readonly slots: readonly TimeSlotModel[] | null;
  /** Why they couldn't. */
  readonly slotsFault: string | null;
  readonly fault: ValidationResult;
  /** For one emission only. */
  readonly message: string | null;
}

const nothing: DayAndSlot = { day: null, slot: null };
/**
 * Spread into the state wherever the calendar is closed and its marks dropped. It leaves confirmed
 * alone, which callers reset themselves if they need to.
 */
const closedCalendar = { isCalendarOpen: false, picked: nothing, periods: null, slots: null, slotsFault: null };
const initial: AppointmentState = {
  ...closedCalendar,
  advisors: [],
  advisor: null,
  days: [],
  isLoadingDays: false,
  confirmed: nothing,
  period: TimePeriodEnum.morning,
  fault: null,
  message: null,
};

/** Day, time and advisor of a visit to a service centre. */
export class AppointmentCubit extends Cubit<AppointmentState> {
  /**
   * Goes back to null after one emission, so that the same message isn't shown again with the next
   * change.
   */
  protected override readonly oneShot = { message: null };
  readonly #services: ServicesRepository;
  #place: AppointmentPlace | null = null;
  #hours: WorkingDaysModel | null = null;
  /** The newest requests. Answers to older ones are dropped. */
  readonly #dayQuestions = new Latest();
  readonly #timeQuestions = new Latest();

  constructor(services: ServicesRepository) {
    super(initial);
    this.#services = services;
  }

  /** Another centre has other people and other hours. */
  clear(): void {
    // The three steps make any answer still under way useless: advisors are compared with the
    // place, days and times with their newest request.
    this.#place = null;
    this.#dayQuestions.begin();
    this.#timeQuestions.begin();
    this.emit(initial);
  }

  /** Finds out when, and with whom, somebody can come. Answers whether there is any day. */
  async load(place: AppointmentPlace, hours: WorkingDaysModel | null): Promise<boolean> {
    this.#place = place;
    this.#hours = hours;
    // Both are asked for at the same time. Only the days decide the result; a failure to load
    // advisors is just a message.
    const [hasDays] = await Promise.all([this.#loadDays(), this.#loadAdvisors()]);
    // Another centre may have been chosen since the days came.
    return hasDays && this.#place === place;
  }

  async chooseAdvisor(advisor: AdvisorModel | null): Promise<void> {
    // Choosing the same person again would otherwise throw away the confirmed time for nothing.
    if (advisor?.advisorId === this.state.advisor?.advisorId) return;
    // Days and times belong to one advisor, so the earlier choice is dropped before the new days
    // are asked for.
    this.emit(this.copy({ ...closedCalendar, advisor, confirmed: nothing }));
    await this.#loadDays();
  }

  /**
   * Closing keeps the marked day and slot, unlike cancel. They are there again when the calendar
   * is reopened, with newly loaded times.
   */
  async toggleCalendar(): Promise<void> {
    const { isCalendarOpen, picked } = this.state;
    this.emit(this.copy({ isCalendarOpen: !isCalendarOpen }));
    // Others may have taken a time since.
    if (!isCalendarOpen && picked.day) await this.#showTimes(picked.day);
  }

  async pickDay(day: string): Promise<void> {
    // The slot is dropped with the old day. The day has to be set before the times are requested,
    // as their answer is compared with it.
    this.emit(this.copy({ picked: { day, slot: null } }));
    await this.#showTimes(day);
  }

  pickPeriod(period: TimePeriodEnum): void {
    this.emit(this.copy({ period }));
  }

  pickSlot(slot: TimeSlotModel): void {
    this.emit(this.copy({ picked: { ...this.state.picked, slot } }));
  }

  /**
   * Takes over what is marked even if the slot is still missing; check() is what insists on both.
   */
  confirm(): void {
    this.emit(this.copy({ isCalendarOpen: false, confirmed: this.state.picked, fault: null }));
  }

  cancel(): void {
    // Sets the marks back to the last confirmed choice, so the calendar opens there next time. The
    // order counts: closedCalendar alone would empty picked.
    this.emit(this.copy({ ...closedCalendar, picked: this.state.confirmed, fault: null }));
  }

  /** Says what is missing, if anything. */
  check(): boolean {
    const { isCalendarOpen, picked, confirmed } = this.state;
    // What is marked in the open calendar is what the user wants, confirmed or not.
    const wanted = isCalendarOpen && picked.day ? picked : confirmed;
    // A day without a time isn't enough. With 2027-01-12 and a 09:30 slot marked in an open
    // calendar, the choice is complete and gets confirmed here; with the day alone, the fault is
    // set and the calendar stays open.
    const isComplete = Boolean(wanted.day && timeRangeStart(wanted.slot));
    this.emit(
      this.copy(
        isComplete
          ? { confirmed: wanted, isCalendarOpen: false, fault: null }
          : { fault: 'bookAServicePreferredDateTimeErrorMessage' },
      ),
    );
    return isComplete;
  }

  async #loadDays(): Promise<boolean> {
    if (!this.#place) return false;
    const isLatest = this.#dayQuestions.begin();
    this.emit(this.copy({ isLoadingDays: true }));
    const result = await this.#services.fetchAppointmentDates(this.#place, this.state.advisor?.advisorId ?? null);
    // A newer request has taken over, and it will end the loading state itself.
    if (!isLatest()) return false;
    if (!result.ok) {
      // Days that were loaded earlier stay in the list, and so does the confirmed choice.
      this.emit(this.copy({ isLoadingDays: false, message: result.failure.message }));
      return false;
    }
    const days = result.value;
    // If 2027-01-12 was confirmed and the new days only hold 2027-01-13, the choice is removed and
    // the calendar closed. Otherwise the last spread adds nothing and the choice stays.
    const { day } = this.state.confirmed;
    this.emit(
      this.copy({
        days,
        isLoadingDays: false,
        message: days.length ? null : text('noBookingSlotsAvailable'),
        ...(day && !days.includes(day) && { ...closedCalendar, confirmed: nothing }),
      }),
    );
    return days.length > 0;
  }

  async #loadAdvisors(): Promise<void> {
    const place = this.#place;
    // Without a centre that takes bookings online there are no advisors to ask for.
    if (!place?.dealership_location_id) return;
    const result = await this.#services.fetchServiceAdvisors(place);
    // Compares the object itself, so a newer load with equal values also makes this answer
    // outdated.
    if (this.#place !== place) return;
    if (!result.ok) return this.emit(this.copy({ message: result.failure.message }));
    const advisors = result.value;
    // Looks the chosen advisor up again by id, to hold the entry of the new list. If he is no
    // longer in it, the choice becomes null.
    const advisor = advisors.find(({ advisorId }) => advisorId === this.state.advisor?.advisorId) ?? null;
    this.emit(this.copy({ advisors, advisor }));
  }

  async #showTimes(day: string): Promise<void> {
    if (!this.#place) return;
    const isLatest = this.#timeQuestions.begin();
    // Old times disappear at once, so none of another day can be picked while the new ones load.
    this.emit(this.copy({ slots: null, slotsFault: null }));
    const advisorId = this.state.advisor?.advisorId ?? null;
    const result = await this.#services.fetchAppointmentTimes(this.#place, day, advisorId);
    // The second condition is for changes that start no new time request: choosing another
    // advisor, for example, empties picked.
    if (!isLatest() || this.state.picked.day !== day) return;
    if (!result.ok) return this.emit(this.copy({ slotsFault: result.failure.message }));
    // Slots whose start can't be told are left out, as check() would turn them down anyway. From
    // here on free and slots match index by index.
    const slots = result.value.filter(slot => timeRangeStart(slot));
    const free = slots.map(timeRangeStart);
    // By now it may be with another advisor.
    const slot = slots[free.indexOf(timeRangeStart(this.state.picked.slot))] ?? null;
    // Sorts a copy, so that free keeps its order. Times are compared as text: "09:30" comes before
    // "14:00", which relies on hours with two digits. With no slots the earliest is an empty text.
    const [earliest = ''] = [...free].sort();
    this.emit(
      this.copy({
        slots,
        periods: periodsOf(free, this.#hours ? workingTimes(this.#hours, day) : []),
        period: periodOf(timeRangeStart(slot) || earliest),
        picked: { day, slot },
        message: slots.length ? null : text('noBookingSlotsAvailable'),
      }),
    );
  }
}
