import {mergeSorted, sortByKey, sortByText} from './sortByText';

const {compare} = new Intl.Collator('en', {numeric: true, caseFirst: 'upper'});

test.each([
    ['plain names', ['Ben Ito', 'ada Berg', 'Ada Berg', 'Ada'], ['Ada', 'Ada Berg', 'ada Berg', 'Ben Ito']],
    [
        'accents, numbers and signs',
        ['Zoe', 'p10', 'Émilie', "O'Neill", 'Öster', 'p9', 'Emil', 'Oz'],
        ['Emil', 'Émilie', "O'Neill", 'Öster', 'Oz', 'p9', 'p10', 'Zoe'],
    ],
    ['a greatest name that comes first', ['ー', 'a', 'b', 'c'], ['ー', 'a', 'b', 'c']],
    ['nothing', [], []],
])('%s', (_name, names, expected) => {
    expect(sortByText(names, String, compare)).toEqual(expected);
});

test('equal keys keep their order, and a shorter key comes first', () => {
    const items = [...'ab a b ab'.split(' '), ...Array.from({length: 20}, () => 'a')].map((key, index) => ({key, index}));
    const expected = [...items].sort((one, other) => Number(one.key > other.key) - Number(one.key < other.key));
    expect(sortByKey(items, ({key}) => key)).toEqual(expected);
});

test('a list in order costs one question for each item, and another item a dozen', () => {
    const names = Array.from({length: 4096}, (_, index) => `Name ${String(index).padStart(4, '0')}`);
    const ask = jest.fn(compare);
    expect(sortByText(names, String, ask)).toEqual(names);
    expect(ask).toHaveBeenCalledTimes(names.length - 1);

    ask.mockClear();
    expect(mergeSorted(names, ['Name 0007b'], ask)).toEqual(names.toSpliced(8, 0, 'Name 0007b'));
    expect(ask.mock.calls.length).toBeLessThan(14);
});
