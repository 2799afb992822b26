import {softKeyboard} from '@/platform/softKeyboard';
import {DomUtils} from './DomUtils';

/** Takes the focus from whatever has it. On a phone only text fields can. */
export function blurActiveElement(): void {
    const element = DomUtils.getActiveElement();
    if (element && element instanceof HTMLElement) {
        element.blur();
    } else {
        softKeyboard.dismiss();
    }
}
