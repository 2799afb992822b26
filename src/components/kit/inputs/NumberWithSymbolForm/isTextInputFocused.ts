/*
 * Asks whether the field behind a ref has the focus.
 */
import type {RefObject} from 'react';

export function isTextInputFocused(ref: RefObject<{isFocused?: () => boolean} | null>): boolean {
    // An empty ref or a field without `isFocused` counts as not focused.
    return !!ref.current?.isFocused?.();
}
