import {CONST} from '@/CONST';
import type {AnchorAlignment, AnchorPosition} from '@/hooks/overlays/usePopoverPosition';
import {computeHorizontalShift, computeVerticalShift} from './computeShift';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL, POPOVER_MENU_PADDING} = CONST.MODAL;

/** Room that stays between a panel and the window's upper and lower edge. */
export const WINDOW_MARGIN = 8;

type Size = {width: number; height: number};

type Placement = {
    position: AnchorPosition;
    alignment: AnchorAlignment;
    size: Size;
    window: Size;
    anchorHeight: number;
    shouldSwitchSides: boolean;
};

const getStart = (point: number, size: number, isAtStart: boolean, isCentered: boolean): number => {
    if (isAtStart) {
        return point;
    }
    return isCentered ? point - size / 2 : point - size;
};

/** The upper left corner of a panel that hangs on a point of the window and stays inside of it. */
export function placePopover({position, alignment, size, window, anchorHeight, shouldSwitchSides}: Placement): {left: number; top: number} {
    const {horizontal, vertical} = alignment;
    const left = getStart(position.horizontal, size.width, horizontal === ANCHOR_ORIGIN_HORIZONTAL.LEFT, horizontal === ANCHOR_ORIGIN_HORIZONTAL.CENTER);
    const top = getStart(position.vertical, size.height, vertical === ANCHOR_ORIGIN_VERTICAL.TOP, vertical === ANCHOR_ORIGIN_VERTICAL.CENTER);

    // The distance between panel and anchor is the same on both sides.
    const jump = anchorHeight + 2 * POPOVER_MENU_PADDING;
    const shiftedLeft = left + computeHorizontalShift(left, size.width, window.width);
    const shiftedTop = top + computeVerticalShift(top, size.height, window.height, jump, shouldSwitchSides);

    // The shifts are rounded, and a panel may be as large as the window.
    const clamp = (start: number, length: number, room: number) => Math.max(WINDOW_MARGIN, Math.min(start, room - length - WINDOW_MARGIN));
    return {left: clamp(shiftedLeft, size.width, window.width), top: clamp(shiftedTop, size.height, window.height)};
}
