const nothing = () => {};

/** Browsers on computers cannot vibrate, and those on phones should not for a press. */
export const Haptics = {press: nothing, longPress: nothing, success: nothing, error: nothing};
