/*
 * Sends a case to the roadside service through the app's ApiClient and reads the answer into a
 * roadside case. The address is made absolute from the configured service address, and the body is
 * the request object as it was passed in.
 */
import { roadsideCaseFromJson } from '#data/models/roadsideCase.ts';
import { appConfig } from '#frame/configuration.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { webAddress } from '#platform/webFrame.ts';

/**
 * These names go out as the keys of the body, so renaming a field changes what the service
 * receives.
 */
export interface RoadsideCaseRequest {
  FirstName: string;
  CallerPhone: string;
  PhoneNumberWithoutCountryCode: string;
  CountryCode: string;
  LastName: string;
  Vin: string;
  ModelYear: number;
  PlateNumber: string;
  Language: string;
}

const path = '/api/webForMobile/initiate-carpal-request-for-kvx';

/** The outside service that sends somebody to a vehicle that has broken down. */
export class RoadsideCaseRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  openRoadsideCase = (request: RoadsideCaseRequest) =>
    this.#api.ask({
      method: 'POST',
      path: webAddress(appConfig.roadsideServiceUrl + path) ?? '',
      query: { locale: null },
      body: request,
      read: roadsideCaseFromJson,
    });
}
