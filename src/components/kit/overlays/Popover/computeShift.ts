import {StyleVariables} from '@/styles';

const roundToNearestMultipleOfFour = (value: number): number => Math.round(value / 4) * 4;

/** How far a panel must move to the right (negative: to the left) to stand within the window. */
export function computeHorizontalShift(left: number, width: number, windowWidth: number): number {
    const right = left + width;
    const lastRight = windowWidth - StyleVariables.gutterWidth;
    if (left < StyleVariables.gutterWidth) {
        return roundToNearestMultipleOfFour(StyleVariables.gutterWidth - left);
    }
    return right > lastRight ? roundToNearestMultipleOfFour(lastRight - right) : 0;
}

/**
 * How far a panel must move down (negative: up) to stand within the window. With `shouldSwitchSides` a panel without room goes over to the other side
 * of its anchor, if there is room for it.
 */
export function computeVerticalShift(top: number, height: number, windowHeight: number, anchorHeight: number, shouldSwitchSides = false): number {
    const bottom = top + height;
    const jump = height + anchorHeight;
    if (top < 0) {
        const hasRoomBelow = shouldSwitchSides && bottom + jump <= windowHeight;
        return roundToNearestMultipleOfFour(hasRoomBelow ? jump : -top);
    }
    if (bottom <= windowHeight) {
        return 0;
    }
    const hasRoomAbove = shouldSwitchSides && top - jump >= 0;
    return roundToNearestMultipleOfFour(hasRoomAbove ? -jump : windowHeight - bottom);
}
