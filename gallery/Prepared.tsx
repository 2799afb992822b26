import {type ReactNode, useEffect, useState} from 'react';

/** Draws its content once the records that it shows lie in the store. */
export function Prepared({store, children}: {store: () => Promise<unknown>; children: ReactNode}): ReactNode {
    const [isStored, setIsStored] = useState(false);
    useEffect(() => {
        store().then(() => setIsStored(true));
    }, [store]);
    return isStored && children;
}
