import {type RefObject, useCallback, useMemo} from 'react';
import {CONST} from '@/CONST';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import type {ValueOf} from '@/types';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL, POPOVER_MENU_PADDING} = CONST.MODAL;

/** The edges of a popover that stand at its anchor. */
export type AnchorAlignment = {
    horizontal: ValueOf<typeof ANCHOR_ORIGIN_HORIZONTAL>;
    vertical: ValueOf<typeof ANCHOR_ORIGIN_VERTICAL>;
};

/** A point of the window, from its left and its top edge. */
export type AnchorPosition = {horizontal: number; vertical: number};

export type MeasuredAnchor = AnchorPosition & {width: number; height: number};

/** What can say where in the window it is. */
export type MeasurableElement = {measureInWindow?: (callback: (x: number, y: number, width: number, height: number) => void) => void};

/** Anything that `ref` of a view or a control can be; only views that can be measured are anchors. */
export type AnchorRef = RefObject<MeasurableElement | null | undefined>;

const DEFAULT_ALIGNMENT: AnchorAlignment = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP};

function getHorizontal(alignment: AnchorAlignment, x: number, width: number): number {
    if (alignment.horizontal === ANCHOR_ORIGIN_HORIZONTAL.LEFT) {
        return x;
    }
    return alignment.horizontal === ANCHOR_ORIGIN_HORIZONTAL.CENTER ? x + width / 2 : x + width;
}

/** Finds the point at which a popover opens from its anchor. On phones it opens from the bottom of the screen, so there is nothing to find. */
export function usePopoverPosition() {
    const {isSmallScreenWidth} = useResponsiveLayout();

    const calculatePopoverPosition = useCallback(
        (anchorRef: AnchorRef, alignment: AnchorAlignment = DEFAULT_ALIGNMENT): Promise<MeasuredAnchor> => {
            const anchor = anchorRef.current;
            if (isSmallScreenWidth || !anchor?.measureInWindow) {
                return Promise.resolve({horizontal: 0, vertical: 0, width: 0, height: 0});
            }
            return new Promise((resolve) => {
                anchor.measureInWindow?.((x, y, width, height) => {
                    const isBelow = alignment.vertical === ANCHOR_ORIGIN_VERTICAL.TOP;
                    const vertical = isBelow ? y + height + POPOVER_MENU_PADDING : y - POPOVER_MENU_PADDING;
                    resolve({horizontal: getHorizontal(alignment, x, width), vertical, width, height});
                });
            });
        },
        [isSmallScreenWidth],
    );

    return useMemo(() => ({calculatePopoverPosition}), [calculatePopoverPosition]);
}
