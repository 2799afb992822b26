/*
 * Checks the offset chosen when the keyboard starts to move, as a table of list states and
 * results. Each row varies a regular list that is scrolled to 400 while the keyboard opens.
 */
import {CONST} from '@/CONST';
import {getOffsetAtStart} from './keyboardOffsets';

const regular = {
    listBehavior: CONST.LIST_BEHAVIOR.REGULAR,
    scrollY: 400,
    contentSizeHeight: 2000,
    layoutMeasurementHeight: 700,
    willOpen: true,
    previousKeyboardHeight: 0,
    keyboardOpenedHeight: 300,
    isModalVisible: false,
};
const inverted = {...regular, listBehavior: CONST.LIST_BEHAVIOR.INVERTED};
const closing = {willOpen: false, previousKeyboardHeight: 300};

// Closing gives 400 - 300 = 100 for a regular list and 400 + 300 = 700 for an inverted one. The
// inverted visual top is 2000 - 700 = 1300, and a list there stays.
test.each([
    ['opening keeps a list where it is', regular, 400],
    ['closing gives the room back', {...regular, ...closing}, 100],
    ['closing over a list at its top', {...regular, ...closing, scrollY: 0}, 0],
    ['closing over an inverted list', {...inverted, ...closing}, 700],
    ['closing over an inverted list at its visual top', {...inverted, ...closing, scrollY: 1300}, 1300],
    ['opening under a modal', {...regular, isModalVisible: true}, undefined],
    ['closing under a modal', {...inverted, ...closing, isModalVisible: true}, 700],
])('%s', (_name, state, offset) => {
    expect(getOffsetAtStart(state)).toBe(offset);
});
