import {CONST} from '@/CONST';
import {type HeaderEmoji, isEmojiEntry, isHeaderEntry, type PickerEntry} from '@/libs/text/EmojiUtils';

export const COLUMNS = CONST.EMOJI_NUM_PER_ROW;
export const ROW_HEIGHT = CONST.EMOJI_PICKER_HEADER_HEIGHT;

/** The keyboard is on no cell. */
export const NO_CELL = -1;

export type PlacedHeader = HeaderEmoji & {index: number};

export const getRow = (index: number): number => Math.floor(index / COLUMNS);

export const findHeaders = (entries: readonly PickerEntry[]): PlacedHeader[] =>
    entries.flatMap((entry, index) => (isHeaderEntry(entry) ? [{...entry, index}] : []));

function findBeside(entries: readonly PickerEntry[], from: number, step: 1 | -1): number {
    for (let index = from + step; index >= 0 && index < entries.length; index += step) {
        if (isEmojiEntry(entries[index])) {
            return index;
        }
    }
    return from;
}

/** In the same column of the next row with emoji, or at its end when it is shorter. */
function findAboveOrBelow(entries: readonly PickerEntry[], from: number, step: 1 | -1): number | undefined {
    for (let row = getRow(from) + step; row >= 0 && row * COLUMNS < entries.length; row += step) {
        const column = entries.slice(row * COLUMNS, row * COLUMNS + (from % COLUMNS) + 1).findLastIndex(isEmojiEntry);
        if (column >= 0) {
            return row * COLUMNS + column;
        }
    }
    return undefined;
}

/** The cell that a key leads to. Nothing for a key that belongs to the search field: up from the first row leads back to its text. */
export function getCellForKey(entries: readonly PickerEntry[], from: number, key: string): number | undefined {
    if (from === NO_CELL) {
        return key === 'ArrowDown' ? findBeside(entries, from, 1) : undefined;
    }
    switch (key) {
        case 'ArrowRight':
            return findBeside(entries, from, 1);
        case 'ArrowLeft':
            return findBeside(entries, from, -1);
        case 'ArrowDown':
            return findAboveOrBelow(entries, from, 1) ?? from;
        case 'ArrowUp':
            return findAboveOrBelow(entries, from, -1) ?? NO_CELL;
        default:
            return undefined;
    }
}
