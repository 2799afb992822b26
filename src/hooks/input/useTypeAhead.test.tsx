/*
 * Types into a list of six rows, one of them nameless, and checks the index that the last key
 * leads to. Each match is fed back as the focused index, so every key searches from the previous
 * result.
 */
import {fireEvent, renderHook} from '@testing-library/react';
import {useState} from 'react';
import {useTypeAhead} from './useTypeAhead';

const NAMES = ['Åland', 'Namibia', undefined, 'Nepal', 'New Zealand', 'Zambia'];

function useList() {
    const [focusedIndex, setFocusedIndex] = useState(-1);
    useTypeAhead({getNames: () => NAMES, focusedIndex, isActive: true, onMatch: setFocusedIndex});
    return focusedIndex;
}

// For "nnnn" the matches are 1, 3 and 4; nothing after 4 begins with n, so the fourth key wraps to
// 1. "nez" matches no name and stays where "ne" led.
test.each([
    ['A', 0],
    ['n', 1],
    ['nn', 3],
    ['nnnn', 1],
    ['new', 4],
    ['nez', 3],
    ['x', -1],
])('typing "%s" leads to row %i', (text, index) => {
    const {result} = renderHook(useList);
    for (const key of text) {
        fireEvent.keyDown(document.body, {key});
    }
    expect(result.current).toBe(index);
});

test('what is written in a field moves nothing', () => {
    const {result} = renderHook(useList);
    const field = document.body.appendChild(document.createElement('input'));
    fireEvent.keyDown(field, {key: 'z'});
    fireEvent.keyDown(document.body, {key: 'z', ctrlKey: true});
    expect(result.current).toBe(-1);
});
