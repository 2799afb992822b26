import {useEffect, useState} from 'react';
import {runAfterInteractions} from '@/common/runAfterInteractions';

/** A key that changes once, when the screen has come to rest: a view that was measured during a transition is then laid out again. */
export function useRefreshKeyAfterInteraction(prefix: string): string {
    const [isAtRest, setIsAtRest] = useState(false);
    useEffect(() => runAfterInteractions(() => setIsAtRest(true)), []);
    return `${prefix}-${isAtRest ? 1 : 0}`;
}
