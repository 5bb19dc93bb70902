import { Capacitor } from '@capacitor/core';
import { Geolocation } from '@capacitor/geolocation';
import { askInTurn } from './askInTurn.ts';

export interface DevicePosition {
  readonly latitude: number;
  readonly longitude: number;
}

/** A rough position tells the country; in milliseconds. */
const fresh = { enableHighAccuracy: false, timeout: 1000 };
const lastKnown = { ...fresh, maximumAge: 365 * 24 * 60 * 60 * 1000 };
/** An iPhone has no earlier position to tell, so there the search goes on. */
const patient = { ...fresh, timeout: 5000 };

let latest: DevicePosition | null = null;

/** What was found last since the app was started, for whoever can't wait. */
export const latestUserLocation = (): DevicePosition | null => latest;

/** Where the device is, or was when it last knew. Null when that can't be read or the user refuses. */
export async function getUserLocation(): Promise<DevicePosition | null> {
  latest = await readPosition();
  return latest;
}

async function readPosition(): Promise<DevicePosition | null> {
  if (!(await isLocationUsable())) return null;
  try {
    const { coords } = await Geolocation.getCurrentPosition(fresh).catch(() =>
      Geolocation.getCurrentPosition(Capacitor.getPlatform() === 'ios' ? patient : lastKnown),
    );
    return { latitude: coords.latitude, longitude: coords.longitude };
  } catch {
    return null;
  }
}

/** Whether the app may read a position that is switched on. Somebody who has refused is not asked again. */
export async function isLocationUsable(): Promise<boolean> {
  try {
    const { coarseLocation } = await Geolocation.checkPermissions();
    return coarseLocation === 'prompt' ? requestLocationPermission() : coarseLocation === 'granted';
  } catch {
    // A phone answers with an error while its location service is off.
    return false;
  }
}

let asking: Promise<boolean> | null = null;

/** Asks the user once, however many ask for it at the same time. */
export function requestLocationPermission(): Promise<boolean> {
  asking ??= (Capacitor.isNativePlatform() ? askOnPhone() : askInBrowser()).finally(() => {
    asking = null;
  });
  return asking;
}

async function askOnPhone(): Promise<boolean> {
  try {
    const ask = () => Geolocation.requestPermissions({ permissions: ['coarseLocation'] });
    const { coarseLocation } = await askInTurn(ask);
    return coarseLocation === 'granted';
  } catch {
    return false;
  }
}

/** A browser asks when a position is read. That it then finds none is no refusal. */
async function askInBrowser(): Promise<boolean> {
  try {
    await Geolocation.getCurrentPosition(lastKnown);
    return true;
  } catch (error) {
    return error instanceof GeolocationPositionError && error.code !== error.PERMISSION_DENIED;
  }
}
