import type {PointerEvent} from 'react';

const LATE_PARTS = ['mousedown', 'click'] as const;

/**
 * A finger's press goes on after it was lifted: the browser then presses what lies there by that time. A dialog may have gone at the first touch,
 * so what began in it doesn't reach the page beneath.
 */
export function keepPressInside({currentTarget: dialog, target}: PointerEvent): void {
    // React also tells a dialog of presses in those that were opened from it.
    if (!(target instanceof Node) || !dialog.contains(target)) {
        return;
    }
    const keep = (event: MouseEvent) => {
        // A click without a pointer comes from a key or from a screen reader, and is a new press.
        const isNewPress = event.type === 'click' && event.detail === 0;
        // What a script presses, such as the field that asks for a file, is what the press was for.
        if (event.isTrusted && !isNewPress && !(event.target instanceof Node && dialog.contains(event.target))) {
            event.stopPropagation();
            event.preventDefault();
        }
    };
    for (const part of LATE_PARTS) {
        addEventListener(part, keep, {capture: true});
    }
    const end = () => {
        removeEventListener('pointerdown', end, {capture: true});
        for (const part of LATE_PARTS) {
            removeEventListener(part, keep, {capture: true});
        }
    };
    addEventListener('pointerdown', end, {capture: true});
}
