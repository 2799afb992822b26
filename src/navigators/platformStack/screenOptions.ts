import {InternalPlatformAnimations, type PlatformStackScreenOptions} from './types';

export const defaultPlatformStackScreenOptions = {
    animation: InternalPlatformAnimations.SLIDE_FROM_RIGHT,
    headerShown: false,
} as const satisfies PlatformStackScreenOptions;

export const hiddenHeaderScreenOptions = {headerShown: false} as const satisfies PlatformStackScreenOptions;
