import {useState} from 'react';
import type {WorkspaceMenuRow} from './menuRows';

const NONE: ReadonlySet<string> = new Set();

/** The screens whose rows have come while the menu was there, because somebody has just switched something on. */
export function useNewRows(rows: readonly WorkspaceMenuRow[]): ReadonlySet<string> {
    const names = rows.map(({screenName}) => screenName);
    const [known, setKnown] = useState(names);
    const [added, setAdded] = useState(NONE);
    if (names.join() !== known.join()) {
        setKnown(names);
        setAdded(new Set(names.filter((name) => added.has(name) || !known.includes(name))));
    }
    return added;
}
