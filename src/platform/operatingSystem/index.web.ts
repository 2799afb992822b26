import {CONST} from '@/CONST';

// Phones name themselves beside the system that they are built on, so they come first.
const PATTERNS: ReadonlyArray<[RegExp, string]> = [
    [/iPhone|iPad|iPod/i, CONST.OS.IOS],
    [/Android/i, CONST.OS.ANDROID],
    [/Mac/i, CONST.OS.MAC_OS],
    [/Win/i, CONST.OS.WINDOWS],
];

/** A value of `CONST.OS`. */
export function getOperatingSystem(): string {
    const userAgent = typeof navigator === 'undefined' ? '' : navigator.userAgent;
    return PATTERNS.find(([pattern]) => pattern.test(userAgent))?.[1] ?? CONST.OS.LINUX;
}
