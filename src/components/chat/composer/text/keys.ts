import {Platform} from 'react-native';
import {canUseTouchScreen} from '@/platform/touchScreen';

/** Enter on a keyboard on the screen breaks the line. So it does on every keyboard of a phone, whose field has taken a key before it tells of it. */
export function canSkipTriggerHotkeys(shouldUseNarrowLayout: boolean, isKeyboardShown: boolean): boolean {
    return Platform.OS !== 'web' || (isKeyboardShown && (shouldUseNarrowLayout || canUseTouchScreen()));
}

/** Safari has ended a composition already when it reports the Enter that confirmed it, and tells it only by this code. */
const INPUT_METHOD_KEY_CODE = 229;

export const belongsToInputMethod = (event: KeyboardEvent): boolean => event.isComposing || event.keyCode === INPUT_METHOD_KEY_CODE;

export const hasModifier = (event: KeyboardEvent): boolean => event.shiftKey || event.ctrlKey || event.metaKey || event.altKey;
