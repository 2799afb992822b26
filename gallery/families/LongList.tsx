/*
 * Fills a selection list with 10,000 invented expenses, filters them by typed text and marks the
 * chosen one. The rows are built once when the module loads; filtering and marking run over them
 * on each render. Two parameters of the page's address steer it: `chosen` sets the opening row and
 * the kind of row, and `closed` holds the list back until a press.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {type ListItem, SelectionList, SingleSelectListItem, UserListItem} from '@/components/kit/lists/SelectionList';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import type {Family} from '../types';

const ROW_COUNT = 10_000;
const TOWNS = ['Amberley', 'Brackwater', 'Caldermoor', 'Dunhollow', 'Eastmere', 'Fennimore', 'Galdon', 'Harrowgate', 'Ivyfield', 'Jessop'];
const KINDS = ['Hotel', 'Taxi', 'Lunch', 'Parking', 'Train', 'Flight', 'Fuel'];

/**
 * Kinds and towns cycle at 7 and 10, so a pair comes back after 70 names, and the number at the
 * end keeps names distinct. Index 12 gives 'Flight in Caldermoor 13'.
 */
export const buildNames = (count: number): string[] =>
    Array.from({length: count}, (_name, index) => `${KINDS[index % KINDS.length]} in ${TOWNS[index % TOWNS.length]} ${index + 1}`);

/**
 * Keys count from 0 but names from 1: key '8000' belongs to 'Fuel in Amberley 8001', with 'Receipt
 * 9000' as its second line.
 */
const rows: ListItem[] = buildNames(ROW_COUNT).map((text, index) => ({
    keyForList: String(index),
    text,
    alternateText: index % 4 === 0 ? `Receipt ${1000 + index}` : undefined,
}));

/** `&chosen=8000` opens the list at that row, with rows that are higher than it expects. */
const getOpeningKey = () => new URLSearchParams(location.search).get('chosen') ?? undefined;

function LongList() {
    // Stays as it was at mount, so a later choice moves only `chosenKey` and not the opening row
    // or the row component.
    const [openingKey] = useState(getOpeningKey);
    const {windowHeight} = useWindowDimensions();
    const [text, setText] = useState('');
    const [chosenKey, setChosenKey] = useState(openingKey);
    const search = text.trim().toLowerCase();
    // An empty search matches every row. Only the chosen row is copied; the others keep their
    // identity, and the shared `rows` stay unmarked.
    const data = rows.filter((row) => row.text?.toLowerCase().includes(search)).map((row) => (row.keyForList === chosenKey ? {...row, isSelected: true} : row));
    return (
        <View style={{height: windowHeight - 180, marginHorizontal: -20}}>
            <SelectionList
                data={data}
                ListItem={openingKey ? UserListItem : SingleSelectListItem}
                initiallyFocusedItemKey={openingKey}
                onSelectRow={({keyForList}) => setChosenKey(keyForList)}
                shouldUpdateFocusedIndex
                textInputOptions={{label: 'Find an expense', value: text, onChangeText: setText, headerMessage: data.length ? '' : 'No results found'}}
            />
        </View>
    );
}

/** Opened by a button, so that a measurement can tell how long that takes. */
function OpenedLongList() {
    // The mere presence of `closed` counts, so `closed=` with no value also starts with the
    // button.
    const [isOpen, setIsOpen] = useState(new URLSearchParams(location.search).get('closed') === null);
    return isOpen ? <LongList /> : <View onClick={() => setIsOpen(true)} testID="open-long-list" style={{height: 40, backgroundColor: 'gray'}} />;
}

export const longList: Family = {
    name: 'LongList',
    examples: [{name: '10,000 rows', isWide: true, render: () => <OpenedLongList />}],
};
