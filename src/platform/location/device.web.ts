/*
 * Derives permission and position from the browser's own interfaces. Asking for permission means
 * reading a position and judging how that ended; looking it up means querying the stored state,
 * with 'denied' where the query fails.
 */
import {GeolocationErrorCode, type LocationPermission, type Position, type PositionOptions} from './types';

const PERMISSIONS: Record<PermissionState, LocationPermission> = {granted: 'granted', prompt: 'denied', denied: 'blocked'};
const PROMPT_OPTIONS = {maximumAge: Number.POSITIVE_INFINITY, timeout: 10_000};

export async function getLocationPermission(): Promise<LocationPermission> {
    try {
        return PERMISSIONS[(await navigator.permissions.query({name: 'geolocation'})).state];
    } catch {
        return 'denied';
    }
}

/** A browser asks its user only when a position is wanted. */
export function requestLocationPermission(): Promise<LocationPermission> {
    // A failure with a code other than 1, such as a timeout, counts as granted. Code 1, or none,
    // leaves the answer to the stored state.
    return readPosition(PROMPT_OPTIONS).then(
        () => 'granted',
        (error: Partial<GeolocationPositionError>) =>
            error.code && error.code !== GeolocationErrorCode.PERMISSION_DENIED ? 'granted' : getLocationPermission(),
    );
}

/**
 * Nothing is asked here: the browser prompts by itself during the reading that follows.
 */
export const mayAskForPosition = async () => (await getLocationPermission()) !== 'blocked';

export function readPosition(options?: PositionOptions): Promise<Position> {
    return new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject, options));
}
