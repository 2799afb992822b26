import type {Bounds} from '@/components/kit/overlays/Tooltip';
import {type SafeAreaInsets, StyleVariables} from '@/styles';

/** How far a control may slip under the bars around a screen before its tooltip goes. */
const TOLERANCE = 10;

/** Whether a control stands between the header and the tab bar, and not beside the window. */
export function isInSight({x, y, width, height}: Bounds, window: {width: number; height: number}, insets: Partial<SafeAreaInsets>): boolean {
    const top = y - (insets.top ?? 0);
    const bottom = y + height + (insets.bottom ?? 0);
    const left = x - (insets.left ?? 0);
    const right = x + width + (insets.right ?? 0);

    const roomAbove = top - (StyleVariables.contentHeaderHeight - TOLERANCE);
    const roomBelow = window.height - (bottom + StyleVariables.bottomTabHeight - TOLERANCE);
    const roomRight = window.width - (right - TOLERANCE);
    return roomAbove >= 0 && roomBelow >= 0 && left - TOLERANCE >= 0 && roomRight >= 0;
}
