/** Which browser the app runs in, for the few things in which they differ. A phone is none of them. */
export const BrowserUtils = {
    isSafari: (): boolean => false,
    isMobileSafari: (): boolean => false,
    isMobileWebKit: (): boolean => false,
    isMobileChrome: (): boolean => false,
};
