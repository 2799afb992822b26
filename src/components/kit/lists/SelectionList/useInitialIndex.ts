import {useState} from 'react';

type InitialIndexSettings = {
    rows: readonly {keyForList: string}[];
    key: string | null | undefined;
    getEntryIndex: (rowIndex: number) => number;
    /** Gets the place of the row when the rows arrive later than the list. */
    onArrival: (rowIndex: number) => void;
};

/** The entry that a list opens with, or −1. It is settled once, as soon as there are rows. */
export function useInitialIndex({rows, key, getEntryIndex, onArrival}: InitialIndexSettings): number {
    const findRow = () => (key ? rows.findIndex(({keyForList}) => keyForList === key) : -1);
    const findEntry = () => (findRow() < 0 ? -1 : getEntryIndex(findRow()));
    const [entryIndex, setEntryIndex] = useState(() => (rows.length === 0 && key ? undefined : findEntry()));

    if (entryIndex === undefined && rows.length > 0) {
        setEntryIndex(findEntry());
        onArrival(findRow());
    }
    return entryIndex ?? -1;
}
