import {NavigationContext, useRoute} from '@react-navigation/core';
import {type ReactNode, Suspense, use, useContext, useEffect, useState} from 'react';
import {getIsScreenBlurred} from '@/libs/Navigation/rootRouter';

const NEVER = new Promise<never>(() => {});

/** Waits for ever while frozen, which leaves what it drew before in place. */
function Freezable({isFrozen, children}: {isFrozen: boolean; children: ReactNode}) {
    return isFrozen ? use(NEVER) : children;
}

/** Stops drawing an area while two others lie over it. */
export function FreezeWrapper({children}: {children: ReactNode}) {
    const navigation = useContext(NavigationContext);
    const {key} = useRoute();
    const [isFrozen, setIsFrozen] = useState(false);
    useEffect(() => navigation?.addListener('state', ({data}) => setIsFrozen(getIsScreenBlurred(data.state, key))), [navigation, key]);
    return (
        <Suspense fallback={null}>
            <Freezable isFrozen={isFrozen}>{children}</Freezable>
        </Suspense>
    );
}
