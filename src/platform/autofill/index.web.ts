/** The animation without movement that the style of a filled field begins (`DomUtils.getAutofilledInputStyle`). */
export const AUTOFILL_ANIMATION = 'autofill-start';

/** Whether the browser, and not a person, has filled a field. */
export function isInputAutoFilled(input: unknown): boolean {
    if (!(input instanceof Element)) {
        return false;
    }
    try {
        return input.matches(':autofill');
    } catch {
        return false; // the browser does not know the word
    }
}

/** Browsers fill a field before the page may know its text, so nothing is reported but the field's new look. Returns what ends it. */
export function addAutofillListener(input: unknown, listener: () => void): () => void {
    if (!(input instanceof Element)) {
        return () => {};
    }
    const onAnimationStart = (event: Event) => {
        if (event instanceof AnimationEvent && event.animationName === AUTOFILL_ANIMATION) {
            listener();
        }
    };
    input.addEventListener('animationstart', onAnimationStart);
    return () => input.removeEventListener('animationstart', onAnimationStart);
}

/** What a city is called to whoever fills in an address. */
export const CITY_HINT = 'address-level2' as 'postal-address-locality';
