import type {GestureResponderEvent} from 'react-native';
import {CONST} from '@/CONST';
import {type AnchorOrigin, type AnchorView, calculateAnchorPosition} from './calculateAnchorPosition';

const {ANCHOR_ORIGIN_HORIZONTAL: HORIZONTAL, ANCHOR_ORIGIN_VERTICAL: VERTICAL} = CONST.MODAL;

/** A tall anchor, such as a long message, has its menu this far below its top. */
const MAX_DROP = 36;

export type MenuPlace = {position: {horizontal: number; vertical: number}; alignment: AnchorOrigin};

/** Where a menu stands: at the pointer, or without one under the right end of its anchor. */
export async function getMenuPlace(event: GestureResponderEvent | undefined, anchor: AnchorView | null): Promise<MenuPlace> {
    const {pageX = 0, pageY = 0} = event?.nativeEvent ?? {};
    if (pageX || pageY || !anchor) {
        return {position: {horizontal: pageX, vertical: pageY}, alignment: {horizontal: HORIZONTAL.LEFT, vertical: VERTICAL.TOP}};
    }
    const {horizontal, vertical, height} = await calculateAnchorPosition(anchor);
    return {position: {horizontal, vertical: vertical + Math.min(height, MAX_DROP)}, alignment: {horizontal: HORIZONTAL.RIGHT, vertical: VERTICAL.TOP}};
}
