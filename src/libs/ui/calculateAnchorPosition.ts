import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;

/** The corner of a popover that stands at its anchor. */
export type AnchorOrigin = {horizontal: ValueOf<typeof ANCHOR_ORIGIN_HORIZONTAL>; vertical: ValueOf<typeof ANCHOR_ORIGIN_VERTICAL>; shiftVertical?: number};

export type AnchorView = {measureInWindow?: (callback: (x: number, y: number, width: number, height: number) => void) => void; blur?: () => void};

export type AnchorPlace = {horizontal: number; vertical: number; width: number; height: number};

/** Below the anchor's left edge for a popover that hangs by its upper left corner, else the anchor's upper right corner. */
export function calculateAnchorPosition(anchor: AnchorView | null | undefined, origin?: AnchorOrigin): Promise<AnchorPlace> {
    return new Promise((resolve) => {
        if (!anchor?.measureInWindow) {
            resolve({horizontal: 0, vertical: 0, width: 0, height: 0});
            return;
        }
        anchor.measureInWindow((x, y, width, height) => {
            const isBelow = origin?.vertical === ANCHOR_ORIGIN_VERTICAL.TOP && origin.horizontal === ANCHOR_ORIGIN_HORIZONTAL.LEFT;
            const top = y + (origin?.shiftVertical ?? 0);
            resolve({horizontal: isBelow ? x : x + width, vertical: isBelow ? top + height : top, width, height});
        });
    });
}
