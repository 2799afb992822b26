import {useState} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';

/** The record that a page is about. A page that is on its way out still shows the one that was just deleted on it. */
export function useEntryOfPage<Entry>(entry: Entry | undefined): Entry | undefined {
    const isFocused = useIsScreenFocused();
    const [shown, setShown] = useState(entry);
    if (entry && entry !== shown) {
        setShown(entry);
    }
    return entry ?? (isFocused ? undefined : shown);
}
