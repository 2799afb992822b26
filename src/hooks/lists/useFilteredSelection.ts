import {type Dispatch, type SetStateAction, useState} from 'react';
import type {Maybe} from '@/types';

/** The keys of the ticked rows. A row that fails the test drops out, and doesn't come back when it passes again. */
export function useFilteredSelection<Key extends number | string, Item>(
    items: Maybe<Readonly<Partial<Record<Key, Item>>>>,
    test: (item: Item | undefined) => boolean,
): [Key[], Dispatch<SetStateAction<Key[]>>] {
    const [selection, setSelection] = useState<Key[]>([]);
    const kept = selection.filter((key) => test(items?.[key]));
    if (kept.length < selection.length) {
        setSelection(kept);
    }
    return [selection, setSelection];
}
