import {Platform} from 'react-native';

function matchesUserAgent(pattern: RegExp): boolean {
    return Platform.OS === 'web' && typeof navigator !== 'undefined' && pattern.test(navigator.userAgent);
}

export const isMobileChrome = (): boolean => matchesUserAgent(/Android.*Chrome|CriOS/i);

/** Browsers that draw a vector image as the frame of a box. */
export const isSafariOrChrome = (): boolean => matchesUserAgent(/Chrome|CriOS|Safari/i);
