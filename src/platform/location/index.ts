/*
 * Takes a request for a position from the permission check through the reading to one of two
 * callbacks, and brings failures of different shapes into one form.
 */
import {mayAskForPosition, readPosition} from './device';
import {GeolocationErrorCode, type Position, type PositionError, type PositionOptions} from './types';

export {getLocationPermission, requestLocationPermission} from './device';
export {GeolocationErrorCode, type LocationPermission, type Position, type PositionError, type PositionOptions} from './types';

const DENIED: PositionError = {code: GeolocationErrorCode.PERMISSION_DENIED, message: 'User denied access to location.'};

/**
 * Keeps a numeric code and a textual message and fills in what is lacking: an Error 'No signal'
 * has no code, so it becomes code 2 with its own message.
 */
function toPositionError(failure: unknown): PositionError {
    const read = (field: string): unknown => (typeof failure === 'object' && failure !== null ? Reflect.get(failure, field) : undefined);
    const [code, message] = [read('code'), typeof failure === 'string' ? failure : read('message')];
    return {
        code: typeof code === 'number' ? code : GeolocationErrorCode.POSITION_UNAVAILABLE,
        message: typeof message === 'string' ? message : 'Geolocation call failed',
    };
}

/** Finds out once where the device is, and asks for the permission if need be. Exactly one of the two callbacks is called. */
export async function getCurrentPosition(
    onSuccess: (position: Position) => void,
    onError: (error: PositionError) => void,
    options?: PositionOptions,
): Promise<void> {
    // Both handlers sit in one then, so an exception thrown by onSuccess doesn't reach onError but
    // rejects the returned promise.
    await mayAskForPosition()
        .then((isAllowed) => (isAllowed ? readPosition(options) : Promise.reject(DENIED)))
        .then(onSuccess, (failure) => onError(toPositionError(failure)));
}
