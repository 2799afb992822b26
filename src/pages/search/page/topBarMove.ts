import {StyleVariables} from '@/styles/StyleVariables';

const TOO_CLOSE_TO_TOP_DISTANCE = 10;
const TOO_CLOSE_TO_BOTTOM_DISTANCE = 10;

const {minimalTopBarOffset, searchHeaderDefaultOffset} = StyleVariables;

type Scroll = {y: number; previousY: number; contentHeight: number; visibleHeight: number; windowHeight: number};

/** Where a phone's field and bar go after a scroll: away with the rows, and back as a whole. Nothing when they stay. */
export function getTopBarMove(topBarOffset: number, {y, previousY, contentHeight, visibleHeight, windowHeight}: Scroll) {
    if (windowHeight > contentHeight) {
        return {offset: searchHeaderDefaultOffset, isAnimated: false};
    }
    const delta = y - previousY;
    if (delta > 0 && y > TOO_CLOSE_TO_TOP_DISTANCE) {
        return {offset: Math.min(searchHeaderDefaultOffset, Math.max(minimalTopBarOffset, topBarOffset - delta)), isAnimated: false};
    }
    // A list that bounces back from its end is not being scrolled up.
    if (delta < 0 && y + visibleHeight < contentHeight - TOO_CLOSE_TO_BOTTOM_DISTANCE) {
        return {offset: searchHeaderDefaultOffset, isAnimated: true};
    }
    return undefined;
}
