import {InternalPlatformAnimations, type PlatformStackScreenOptions} from './types';

export const defaultPlatformStackScreenOptions = {
    animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT,
    headerShown: false,
} as const satisfies PlatformStackScreenOptions;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const hiddenHeaderScreenOptions = {headerShown: false} as const satisfies PlatformStackScreenOptions;
