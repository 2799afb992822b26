/**
 * Answers true without asking the device, so the result never changes.
 */
export const canUseTouchScreen = (): boolean => true;
