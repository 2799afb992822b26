/** On phones only a hardware keyboard moves the focus. */
export const isKeyboardFocus = (_event: unknown): boolean => true;
