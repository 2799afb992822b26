import {CONST} from '@/CONST';
import type {CaretRect} from '@/components/kit/inputs/RNMarkdownTextInput';

const {SUGGESTION_ROW_HEIGHT, SUGGESTER_INNER_PADDING, MAX_AMOUNT_OF_VISIBLE_SUGGESTIONS_IN_CONTAINER} = CONST.AUTO_COMPLETE_SUGGESTER;

const GAP = 6;
const WIDEST = 440;
/** Half a row shows that there are more. */
const FEW_ROWS = 2.5;
/** Clear of a phone's status bar. */
const TOP_MARGIN = 48;

export type Rect = {left: number; top: number; width: number; height: number};

const getHeightOfRows = (rows: number) => rows * SUGGESTION_ROW_HEIGHT + 2 * SUGGESTER_INNER_PADDING;

/**
 * Where the list stands in the window: above the box, shorter when there is little room. A box at the top of the window has it below itself,
 * and one that fills the window has it at the caret's line, or at its own end where the caret's place is unknown.
 */
export function placeSuggestions(box: Rect, caret: CaretRect | undefined, count: number): Rect {
    const isTall = box.height > 2 * CONST.COMPOSER_MAX_HEIGHT;
    const boxEnd = box.top + box.height;
    const line = caret ?? {y: boxEnd, height: 0};
    const [above, below] = isTall ? [line.y, line.y + line.height] : [box.top, boxEnd];
    const width = Math.min(box.width, WIDEST);
    const left = Math.max(box.left, Math.min((caret?.x ?? 0) - 2 * SUGGESTION_ROW_HEIGHT, box.left + box.width - width));

    const heights = [MAX_AMOUNT_OF_VISIBLE_SUGGESTIONS_IN_CONTAINER, FEW_ROWS].map((rows) => getHeightOfRows(Math.min(count, rows)));
    const height = heights.find((candidate) => candidate + GAP + (isTall ? box.top : TOP_MARGIN) <= above);
    return height ? {left, width, height, top: above - GAP - height} : {left, width, height: heights[isTall ? 0 : 1] ?? 0, top: below + GAP};
}
