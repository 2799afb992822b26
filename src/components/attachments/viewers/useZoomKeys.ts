/*
 * Binds the plus and minus keys to a zoom callback while isActive holds. It passes on a factor and
 * no scale, so the caller applies it to whatever zoom it has.
 */
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';

const STEP = 1.5;
const PLUS = {shortcutKey: '+', modifiers: []};
const SHIFTED_PLUS = {shortcutKey: '+', modifiers: ['SHIFT']};
/** On many keyboards the key of the plus sign, without Shift. */
const EQUALS = {shortcutKey: '=', modifiers: []};
const MINUS = {shortcutKey: '-', modifiers: []};

export function useZoomKeys(zoomBy: (factor: number) => void, isActive: boolean): void {
    const options = {isActive, captureOnInputs: false};
    const zoomIn = () => zoomBy(STEP);
    useKeyboardShortcut(PLUS, zoomIn, options);
    useKeyboardShortcut(SHIFTED_PLUS, zoomIn, options);
    useKeyboardShortcut(EQUALS, zoomIn, options);
    // The inverse of a step in, so a plus and then a minus multiply to 1: 1.5 times 1/1.5.
    useKeyboardShortcut(MINUS, () => zoomBy(1 / STEP), options);
}
