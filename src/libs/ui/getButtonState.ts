import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type ButtonState = ValueOf<typeof CONST.BUTTON_STATES>;

/** What the style helpers colour a control by. The press counts more than the pointer that makes it. */
export function getButtonState(isHovered = false, isPressed = false, isComplete = false, isDisabled = false, isInteractive = true): ButtonState {
    if (!isInteractive) {
        return CONST.BUTTON_STATES.DEFAULT;
    }
    if (isDisabled) {
        return CONST.BUTTON_STATES.DISABLED;
    }
    if (isComplete) {
        return CONST.BUTTON_STATES.COMPLETE;
    }
    if (isPressed) {
        return CONST.BUTTON_STATES.PRESSED;
    }
    return isHovered ? CONST.BUTTON_STATES.ACTIVE : CONST.BUTTON_STATES.DEFAULT;
}
