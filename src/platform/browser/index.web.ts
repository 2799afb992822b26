const matches = (pattern: RegExp): boolean => typeof navigator !== 'undefined' && pattern.test(navigator.userAgent);

/** Newer tablets present themselves as desktop computers, but no desktop computer of that maker has a touch screen. */
const isMobileDevice = (): boolean => matches(/iPhone|iPad|iPod/i) || (matches(/Macintosh/i) && navigator.maxTouchPoints > 1);

/** The other browsers all name themselves beside Safari. */
const isSafari = (): boolean => matches(/Safari/i) && !matches(/Chrome|Chromium|CriOS|FxiOS|EdgiOS|Edg|OPR|OPiOS|Android/i);

/** Which browser the app runs in, for the few things in which they differ. */
export const BrowserUtils = {
    isSafari,
    isMobileSafari: (): boolean => isSafari() && isMobileDevice(),
    /** On that maker's phones every browser is Safari within. */
    isMobileWebKit: (): boolean => isMobileDevice() && matches(/AppleWebKit/i),
    isMobileChrome: (): boolean => matches(/Android.*Chrome|CriOS/i),
};
