import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type BrowserName = ValueOf<typeof CONST.BROWSER>;

const matches = (pattern: RegExp): boolean => typeof navigator !== 'undefined' && pattern.test(navigator.userAgent);

/** Newer tablets present themselves as desktop computers, but no desktop computer of that maker has a touch screen. */
const isMobileDevice = (): boolean => matches(/iPhone|iPad|iPod/i) || (matches(/Macintosh/i) && navigator.maxTouchPoints > 1);

/** The other browsers all name themselves beside Safari. */
const isSafari = (): boolean => matches(/Safari/i) && !matches(/Chrome|Chromium|CriOS|FxiOS|EdgiOS|Edg|OPR|OPiOS|Android/i);

/** Each browser names older ones beside itself, so the first that matches is the one. */
const BROWSERS: ReadonlyArray<readonly [RegExp, BrowserName]> = [
    [/Edg(e|A|iOS)?\//, CONST.BROWSER.EDGE],
    [/OPR\/|OPiOS\/|OPT\//, CONST.BROWSER.OPERA],
    [/Firefox\/|FxiOS\//, CONST.BROWSER.FIREFOX],
    [/Chrome\/|Chromium\/|CriOS\//, CONST.BROWSER.CHROME],
    [/Safari\//, CONST.BROWSER.SAFARI],
];

/** Which browser the app runs in, for the few things in which they differ. */
export const BrowserUtils = {
    getBrowser: (): BrowserName => BROWSERS.find(([pattern]) => matches(pattern))?.[1] ?? CONST.BROWSER.OTHER,
    isMobile: (): boolean => isMobileDevice() || matches(/Android|Mobile/i),
    isChromeIOS: (): boolean => matches(/CriOS/i),
    isSafari,
    isMobileSafari: (): boolean => isSafari() && isMobileDevice(),
    /** On that maker's phones every browser is Safari within. */
    isMobileWebKit: (): boolean => isMobileDevice() && matches(/AppleWebKit/i),
    isMobileChrome: (): boolean => matches(/Android.*Chrome|CriOS/i),
};
