import {canUseTouchScreen} from '@/platform/touchScreen';

/** Enter on a keyboard on the screen breaks the line. */
export function canSkipTriggerHotkeys(shouldUseNarrowLayout: boolean, isKeyboardShown: boolean): boolean {
    return isKeyboardShown && (shouldUseNarrowLayout || canUseTouchScreen());
}

/** Beside a real keyboard a tablet shows only a bar of shortcuts, and reports that as a keyboard. */
const LOWEST_KEYBOARD_HEIGHT = 100;

/** What a phone's field does on Enter. It takes a key before it tells of it, so it must know beforehand. */
export function getSubmitBehavior(keyboardHeight: number): 'submit' | 'newline' {
    return keyboardHeight < LOWEST_KEYBOARD_HEIGHT ? 'submit' : 'newline';
}

/** Safari has ended a composition already when it reports the Enter that confirmed it, and tells it only by this code. */
const INPUT_METHOD_KEY_CODE = 229;

export const belongsToInputMethod = (event: KeyboardEvent): boolean => event.isComposing || event.keyCode === INPUT_METHOD_KEY_CODE;

export type Key = Pick<KeyboardEvent, 'key'> & Partial<Pick<KeyboardEvent, 'shiftKey' | 'ctrlKey' | 'metaKey' | 'altKey'>>;

export const hasModifier = (key: Key): boolean => !!(key.shiftKey || key.ctrlKey || key.metaKey || key.altKey);
