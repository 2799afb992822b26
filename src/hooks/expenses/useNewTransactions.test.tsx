/*
 * Feeds the hook a series of lists in which each character is the ID of one expense, and reads
 * back the IDs it calls new.
 */
import {act, renderHook} from '@testing-library/react';
import {anExpense, anExpenseReport} from '../../../tests/builders';
import {useNewTransactions} from './useNewTransactions';

/**
 * The first list is always '12'. Every later render is ready, so `isReadyAtFirst` alone decides
 * whether a first load is being awaited.
 */
function follow(isReadyAtFirst: boolean) {
    const listOf = (ids: string) => [...ids].map((transactionID) => ({...anExpense(anExpenseReport()), transactionID}));
    const {result, rerender} = renderHook(({isReady, list}) => useNewTransactions(isReady, list), {
        initialProps: {isReady: isReadyAtFirst, list: listOf('12')},
    });
    return (ids: string) => {
        rerender({isReady: true, list: listOf(ids)});
        return result.current.map(({transactionID}) => transactionID).join('');
    };
}

test('only a list that has grown has new expenses', () => {
    // '124' replaces 3 by 4 at the same length and '1' is shorter, so neither adds anything. '156'
    // is compared with '1', not with the longest list so far.
    expect(['123', '124', '1', '156'].map(follow(true))).toEqual(['3', '', '', '56']);
});

test('what comes in the frame of the first load is not new, what comes later is', async () => {
    // No frame passes between these renders: '123' is taken as the first load and ends the
    // skipping, so 4 is the first to count.
    expect(['12', '123', '1234'].map(follow(false))).toEqual(['', '', '4']);

    const show = follow(false);
    show('12');
    // The frame ends the skipping without any growth, so 3 counts at once.
    await act(() => new Promise(requestAnimationFrame));
    expect(show('123')).toBe('3');
});
