/*
 * Checks which columns fitColumns drops for a given room, sorting and kind of rows. Each case
 * names those left out, and the expected list is the input without them, so the order of the
 * columns is checked too.
 */
import {CONST} from '@/CONST';
import type {SearchColumnType} from '@/types';
import {fitColumns} from './fitColumns';

const {ACTION, ASSIGNEE, CATEGORY, DATE, DESCRIPTION, FROM, IN, MERCHANT, RECEIPT, TAG, TITLE, TO, TOTAL_AMOUNT, TYPE} = CONST.SEARCH.TABLE_COLUMNS;
const ALL = [RECEIPT, TYPE, DATE, MERCHANT, DESCRIPTION, FROM, TO, CATEGORY, TAG, TOTAL_AMOUNT, ACTION];

// Where the last entry is missing, undefined is passed on and the function's default of false
// applies.
test.each<[what: string, columns: SearchColumnType[], room: number, sortBy: string, leftOut: SearchColumnType[], hasUnnamedRows?: boolean]>([
    ['a large screen has room for all', ALL, 1470, DATE, []],
    ['a laptop loses the lesser ones', ALL, 928, DATE, [DESCRIPTION, TO, TAG]],
    ['the sorted one stays', ALL, 928, TAG, [TYPE, DESCRIPTION, TO, CATEGORY]],
    ['a row without a merchant keeps its description', ALL, 928, DATE, [TYPE, TO, CATEGORY, TAG], true],
    ['tasks have their titles', [DATE, TITLE, DESCRIPTION, FROM, IN, ASSIGNEE, ACTION], 928, DATE, [DESCRIPTION]],
    ['the description stays where there is no merchant', ALL.filter((column) => column !== MERCHANT), 500, DATE, [RECEIPT, TYPE, TO, CATEGORY, TAG]],
])('%s', (...[, columns, room, sortBy, leftOut, hasUnnamedRows]) => {
    expect(fitColumns(columns, {}, room, sortBy, hasUnnamedRows)).toEqual(columns.filter((column) => !leftOut.includes(column)));
});
