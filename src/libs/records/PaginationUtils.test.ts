/*
 * Checks how loaded pages are joined and which part of a list is shown around an anchor. Both
 * tables run against the same nine items, and pages name them by ID, with marks for the ends of
 * the list.
 */
import {CONST} from '@/CONST';
import {getContinuousChain, mergeAndSortContinuousPages} from './PaginationUtils';

const START = CONST.PAGINATION_START_ID;
const END = CONST.PAGINATION_END_ID;
/**
 * The order here is the order of the list: '9' has place 0 and '1' has place 8.
 */
const items = ['9', '8', '7', '6', '5', '4', '3', '2', '1'];
const getItemID = (item: string) => item;

// In the case of the old start, the pages cover places 4 to 5 and 0 to 1. Sorted by place, the
// page with '9' comes first and keeps its mark; the other loses it.
test.each([
    [
        'pages that share an item become one',
        [
            ['5', '4', '3'],
            ['7', '6', '5'],
        ],
        [['7', '6', '5', '4', '3']],
    ],
    [
        'pages that only touch stay apart',
        [
            ['7', '6'],
            ['5', '4'],
        ],
        [
            ['7', '6'],
            ['5', '4'],
        ],
    ],
    [
        'both ends keep their marks',
        [
            [START, '9', '8'],
            ['8', '7'],
            ['2', '1', END],
        ],
        [
            [START, '9', '8', '7'],
            ['2', '1', END],
        ],
    ],
    [
        'an old start is none after newer items were loaded apart from it',
        [
            [START, '5', '4'],
            [START, '9', '8'],
        ],
        [
            [START, '9', '8'],
            ['5', '4'],
        ],
    ],
    ['items that are gone drop out', [['7', 'gone', '6'], ['gone']], [['7', '6']]],
    ['an item that came into the middle belongs to the page', [['7', '5']], [['7', '6', '5']]],
])('%s', (_name, pages, expected) => {
    expect(mergeAndSortContinuousPages(items, pages, getItemID)).toEqual(expected);
});

// Each row gives the pages, the anchor, the data, `hasNextPage` and `hasPreviousPage`. A page with
// START is stretched to place 0, which is how '9' joins '8' and '7'.
test.each([
    ['no pages: everything', [], undefined, items, false, false],
    [
        'new items join the page that reaches the start',
        [
            [START, '8', '7'],
            ['4', '3'],
        ],
        undefined,
        ['9', '8', '7'],
        true,
        false,
    ],
    [
        'the anchor chooses the page',
        [
            [START, '8', '7'],
            ['4', '3', END],
        ],
        '3',
        ['4', '3', '2', '1'],
        false,
        true,
    ],
    [
        'an anchor between the pages stands alone',
        [
            ['8', '7'],
            ['4', '3'],
        ],
        '5',
        ['5'],
        true,
        true,
    ],
    ['an unknown anchor shows nothing', [['8', '7']], 'unknown', [], false, false],
])('%s', (_name, pages, anchorID, data, hasNextPage, hasPreviousPage) => {
    expect(getContinuousChain(items, pages, getItemID, anchorID)).toMatchObject({data, hasNextPage, hasPreviousPage});
});
