export const AUTOFILL_ANIMATION = 'autofill-start';

/** Phones report what they fill in like typed text. */
export const isInputAutoFilled = (_input: unknown): boolean => false;

export const addAutofillListener =
    (_input: unknown, _listener: () => void): (() => void) =>
    () => {};

/** What a city is called to whoever fills in an address. */
export const CITY_HINT = 'postal-address-locality' as 'postal-address-locality';
