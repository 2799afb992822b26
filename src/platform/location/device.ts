/*
 * Answers permission questions and reads positions through expo-location. Both permission
 * functions run the system's response through the same mapping. A position is the last known one
 * if the caller accepts its age, otherwise a new reading raced against an optional timer.
 */
import * as Location from 'expo-location';
import {GeolocationErrorCode, type LocationPermission, type Position, type PositionOptions} from './types';

function toPermission({granted, canAskAgain}: Location.LocationPermissionResponse): LocationPermission {
    if (granted) {
        return 'granted';
    }
    return canAskAgain ? 'denied' : 'blocked';
}

export async function getLocationPermission(): Promise<LocationPermission> {
    return toPermission(await Location.getForegroundPermissionsAsync());
}

export async function requestLocationPermission(): Promise<LocationPermission> {
    return toPermission(await Location.requestForegroundPermissionsAsync());
}

export const mayAskForPosition = async () => (await requestLocationPermission()) === 'granted';

export async function readPosition({maximumAge, timeout}: PositionOptions = {}): Promise<Position> {
    const known = maximumAge ? await Location.getLastKnownPositionAsync({maxAge: maximumAge}) : null;
    return (
        known ??
        new Promise((resolve, reject) => {
            // Running out of time rejects the promise but doesn't stop the reading, whose later
            // result is ignored because a promise settles once.
            const timer = timeout ? setTimeout(() => reject({code: GeolocationErrorCode.TIMEOUT, message: 'Timeout expired'}), timeout) : undefined;
            Location.getCurrentPositionAsync()
                .then(resolve, reject)
                .finally(() => clearTimeout(timer));
        })
    );
}
