/*
 * Checks the flat list that `flattenSections` makes of sections: the order and keys of its
 * entries, the counts behind the "select all" box, the rows that are out of reach, and the alert
 * about too many choices. It calls the function directly and draws nothing.
 */
import {Log} from '@/libs/base/Log';
import {flattenSections} from './flattenSections';
import type {ListItem} from './types';

const row = (keyForList: string, fields: Partial<ListItem> = {}): ListItem => ({keyForList, text: keyForList, ...fields});
const selected = {isSelected: true};

// Puts the real `Log.alert` back even when a test fails halfway.
afterEach(() => jest.restoreAllMocks());

describe('flattenSections', () => {
    test('sections stand in one line, each title above its own rows', () => {
        const {entries, allOptions} = flattenSections(
            [{title: 'Recent', data: [row('a')]}, {title: 'Empty', data: []}, {title: 'No rows'}, {data: [row('b'), row('a')]}],
            false,
        );
        // "Empty" and "No rows" have a title but nothing below it, so they get no header. The
        // second "a" stands at index 1 of section 3 and gets the key "3:1:a", which keeps the four
        // keys distinct.
        expect(entries.map((entry) => (entry.type === 'header' ? entry.section.title : entry.item.keyForList))).toEqual(['Recent', 'a', 'b', 'a']);
        expect(allOptions).toHaveLength(3);
        expect(new Set(entries.map(({key}) => key)).size).toBe(entries.length);
    });

    // `boxes` are the rows whose box is off, `arrows` those the arrow keys skip. In the third case
    // one of two rows is disabled, which leaves one to select, and it is selected: all.
    test.each<[string, ListItem[], boolean, {all: boolean; some: boolean; boxes: number[]; arrows: number[]}]>([
        ['nothing selected', [row('a'), row('b')], false, {all: false, some: false, boxes: [], arrows: []}],
        ['some selected', [row('a', selected), row('b')], false, {all: false, some: true, boxes: [], arrows: []}],
        ['all that can be selected', [row('a', selected), row('b', {isDisabled: true})], false, {all: true, some: false, boxes: [1], arrows: [1]}],
        [
            'a disabled row that is selected stays in reach',
            [row('a', {...selected, isDisabled: true}), row('b')],
            false,
            {all: false, some: true, boxes: [], arrows: []},
        ],
        [
            'a row whose box is disabled',
            [row('a', selected), row('b', {...selected, isDisabledCheckbox: true})],
            false,
            {all: false, some: false, boxes: [1], arrows: []},
        ],
        ['a disabled section', [row('a', selected), row('b')], true, {all: false, some: false, boxes: [0, 1], arrows: [0, 1]}],
    ])('%s', (_name, data, isDisabled, {all, some, boxes, arrows}) => {
        // Several choices are allowed here, so cases with two selected rows raise no alert.
        expect(flattenSections([{data, isDisabled}], true)).toMatchObject({
            allSelected: all,
            someSelected: some,
            disabledOptionsIndexes: boxes,
            disabledArrowKeyOptionsIndexes: arrows,
        });
    });

    test('one choice in two sections counts once, several choices in a list for one are reported', () => {
        const alert = jest.spyOn(Log, 'alert').mockImplementation(() => {});
        // Both rows have the key "a" and make one choice, so even a list for one has nothing to
        // report.
        const twice = flattenSections([{data: [row('a', selected)]}, {data: [row('a', selected)]}], false);
        expect(twice.selectedOptions).toHaveLength(1);
        expect(alert).not.toHaveBeenCalled();

        flattenSections([{data: [row('a', selected), row('b', selected)]}], false);
        expect(alert).toHaveBeenCalledWith(expect.stringContaining('multiple items are selected'));
    });
});
