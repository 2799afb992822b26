import {useState} from 'react';

/** For rows whose editors take their place: which one is open, and which was last. */
export function useOpenRow<Key extends string>() {
    const [{lastKey, isOpen}, setState] = useState<{lastKey?: Key; isOpen: boolean}>({isOpen: false});
    return {
        openKey: isOpen ? lastKey : undefined,
        lastKey,
        openRow: (key: Key) => setState({lastKey: key, isOpen: true}),
        closeRow: () => setState({lastKey, isOpen: false}),
    };
}
