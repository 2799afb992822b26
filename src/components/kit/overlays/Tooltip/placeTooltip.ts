import {CONST} from '@/CONST';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';

export type Bounds = {x: number; y: number; width: number; height: number};
type Size = {width: number; height: number};

/** Room between the bubble and the edge of the window. */
const MARGIN = 8;
/** Room between the bubble and its control, where the pointer of the bubble stands. */
const GAP = 8;

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;

export type TooltipPlacement = {
    left: number;
    top: number;
    isBelow: boolean;
    /** Middle of the pointer, from the left edge of the bubble. */
    pointerLeft: number;
};

type Parameters = {
    target: Bounds;
    bubble: Size;
    window: Size;
    alignment: AnchorAlignment;
    shiftHorizontal?: number;
    shiftVertical?: number;
    isForcedBelow?: boolean;
};

function getLeft(target: Bounds, width: number, horizontal: AnchorAlignment['horizontal']): number {
    if (horizontal === ANCHOR_ORIGIN_HORIZONTAL.LEFT) {
        return target.x;
    }
    return horizontal === ANCHOR_ORIGIN_HORIZONTAL.RIGHT ? target.x + target.width - width : target.x + (target.width - width) / 2;
}

/**
 * Puts a bubble above or below its control: on the side that is asked for, unless only the other one has room. `TOP` is the upper edge of
 * the bubble, which then hangs below the control.
 */
export function placeTooltip({target, bubble, window, alignment, shiftHorizontal = 0, shiftVertical = 0, isForcedBelow = false}: Parameters): TooltipPlacement {
    const above = target.y - GAP - bubble.height + shiftVertical;
    const below = target.y + target.height + GAP - shiftVertical;
    const fitsAbove = above >= MARGIN;
    const fitsBelow = below + bubble.height <= window.height - MARGIN;
    const wantsBelow = alignment.vertical === ANCHOR_ORIGIN_VERTICAL.TOP;
    const isBelow = isForcedBelow || (wantsBelow ? fitsBelow || !fitsAbove : !fitsAbove && fitsBelow);

    const wantedLeft = getLeft(target, bubble.width, alignment.horizontal) + shiftHorizontal;
    const left = Math.max(MARGIN, Math.min(wantedLeft, window.width - MARGIN - bubble.width));
    const middle = target.x + target.width / 2 - left;
    return {left, top: isBelow ? below : above, isBelow, pointerLeft: Math.max(14, Math.min(middle, bubble.width - 14))};
}
