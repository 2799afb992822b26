import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type BrowserName = ValueOf<typeof CONST.BROWSER>;

/** Which browser the app runs in, for the few things in which they differ. A phone is none of them. */
export const BrowserUtils = {
    getBrowser: (): BrowserName => CONST.BROWSER.OTHER,
    isMobile: (): boolean => false,
    isChromeIOS: (): boolean => false,
    isSafari: (): boolean => false,
    isMobileSafari: (): boolean => false,
    isMobileWebKit: (): boolean => false,
    isMobileChrome: (): boolean => false,
};
