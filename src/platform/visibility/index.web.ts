/** Whether people can see the app, and whether it is what they are typing into. */
export const Visibility = {
    isVisible: (): boolean => typeof document === 'undefined' || document.visibilityState === 'visible',
    hasFocus: (): boolean => typeof document === 'undefined' || document.hasFocus(),
};
