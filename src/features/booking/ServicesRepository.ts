/*
 * Turns questions about service visits, advisors, free days and times, ratings and test drives
 * into HTTP requests. Each method builds one request with withQuery, from a verb, a path, the
 * values and the parser for the reply, and hands it to the ApiClient it was constructed with.
 * Nothing is kept between calls, so no method depends on another having run first.
 */
import {
  advisorsFromJson,
  bookingConfirmationFromJson,
  bookingDaysFromJson,
  mobilityOptionsFromJson,
  serviceTypesFromJson,
  timeSlotsFromJson,
} from '#data/models/booking.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';
import type { Query } from '#platform/http.ts';

/** Where somebody would like to come, and with what. */
export interface AppointmentPlace {
  /** Only of a centre that takes bookings online. */
  readonly dealership_location_id: number | null;
  readonly country_id: number;
  /** The booking that is being changed, if any. */
  readonly id?: number;
  /**
   * Goes along when days are asked for, but fetchAppointmentTimes leaves it out.
   */
  readonly car_id: number;
  readonly branch_id: number;
}

/**
 * All four fields must be given, if only as null, so a caller has to decide about each of them.
 */
export interface BookingChanges {
  readonly appointment_date: string | null;
  readonly appointment_time: string | null;
  readonly comment: string | null;
  readonly advisor_id: string | null;
}

/** The services that the importer's centres offer, and when. */
export class ServicesRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchRecommendedServices = (country_id: number) =>
    this.#api.ask(withQuery('GET', '/services/recommended', { country_id }, serviceTypesFromJson));

  fetchMobilityServices = (country_id: number, branch_id: number) =>
    this.#api.ask(withQuery('GET', '/mobility_services', { country_id, branch_id }, mobilityOptionsFromJson));

  /**
   * Accepts a whole place, but country and centre are all that is sent: car and branch have no
   * influence on this request.
   */
  fetchServiceAdvisors = ({ country_id, dealership_location_id }: AppointmentPlace) =>
    this.#api.ask(withQuery('GET', '/services/advisors', { country_id, dealership_location_id }, advisorsFromJson));

  /**
   * Spreads the place, so a field added to AppointmentPlace is sent from here too, without a
   * change to this method.
   */
  fetchAppointmentDates = (place: AppointmentPlace, advisor_id: string | null) =>
    this.#api.ask(withQuery('GET', '/services/appointment_dates', { ...place, advisor_id }, bookingDaysFromJson));

  fetchAppointmentTimes = (place: AppointmentPlace, day: string, advisor_id: string | null) => {
    const { dealership_location_id, country_id, id, branch_id } = place;
    // The day comes as a plain date and is sent as its midnight: 2027-01-12 becomes "2027-01-12
    // 00:00:00.000".
    const appointment_date = `${day} 00:00:00.000`;
    const query = { dealership_location_id, appointment_date, country_id, id, branch_id, advisor_id };
    return this.#api.ask(withQuery('GET', '/services/appointment_times', query, timeSlotsFromJson));
  };

  /** Answers the new number of the booking. */
  updateBooking = (id: number, changes: BookingChanges) =>
    this.#api.ask(withQuery('PUT', `/services/${id}`, { id, ...changes }, bookingConfirmationFromJson));

  /**
   * A comment that was left empty is sent as null.
   */
  sendServiceRating = (id: number, rating: number, comment: string) =>
    this.#api.ask(withQuery('POST', `/services/${id}/feedbacks`, { rating, comment: comment || null }, ignoreReply));

  /** Without a contact person, the showroom turns to the user himself. */
  submitTestDrive = (request: Query) => this.#api.ask(withQuery('POST', '/book_a_test_drives', request, ignoreReply));

  bookService = (request: Query) => this.#api.ask(withQuery('POST', '/services', request, bookingConfirmationFromJson));
}
