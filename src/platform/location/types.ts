export const GeolocationErrorCode = {PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3} as const;

export type Position = {coords: {latitude: number; longitude: number}};

export type PositionError = {code: number; message: string};

/** In milliseconds: how old a known position may be, and how long a new one may take. */
export type PositionOptions = {maximumAge?: number; timeout?: number};

/** denied: not given, but it may be asked for. blocked: only the settings can give it. */
export type LocationPermission = 'blocked' | 'denied' | 'granted';
