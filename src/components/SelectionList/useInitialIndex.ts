import {useState} from 'react';

type InitialIndex = {index: number; isWaiting: boolean};

/**
 * The row that a list opens with. Rows may arrive later than the list, which then opens anew with them.
 * `onArrival` gets the index in that case.
 */
export function useInitialIndex(rows: readonly {keyForList: string}[], key: string | null | undefined, onArrival: (index: number) => void): InitialIndex {
    const find = () => (key ? rows.findIndex(({keyForList}) => keyForList === key) : -1);
    const [state, setState] = useState<InitialIndex>(() => ({index: find(), isWaiting: rows.length === 0 && !!key}));

    if (!state.isWaiting || rows.length === 0) {
        return state;
    }
    const arrived = {index: find(), isWaiting: false};
    setState(arrived);
    onArrival(arrived.index);
    return arrived;
}
