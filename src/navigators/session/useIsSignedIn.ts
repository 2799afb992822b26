import {useEffect, useState} from 'react';
import {startTimer} from '@/common/timers';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Session} from '@/types';

const HAS_TOKEN = {selector: (session: Session | undefined) => !!session?.authToken};

/** A disk that is slower than this, or full, keeps nobody out. */
const LONGEST_WAIT_MS = 500;

/**
 * Whether the app shows its signed-in side. Nothing until that is known.
 *
 * Somebody who has just signed in is let in once the session lies on disk. Drawing the whole app keeps a browser so busy that the session would get
 * there much later, and a reload in the meantime would find nobody signed in.
 */
export function useIsSignedIn(): boolean | undefined {
    const [hasToken = false, {status}] = useKorundWithSnapshot(KORUNDKEYS.SESSION, HAS_TOKEN);
    const isKnown = status !== 'loading';
    const [isIn, setIsIn] = useState<boolean | undefined>(undefined);

    // Whoever was signed in when the app started is on disk already, and a sign-out counts at once.
    if (isKnown && isIn !== hasToken && (isIn === undefined || !hasToken)) {
        setIsIn(hasToken);
    }

    const isWaitingForDisk = isIn === false && hasToken;
    useEffect(() => {
        if (!isWaitingForDisk) {
            return undefined;
        }
        const letIn = () => setIsIn(true);
        const stopTimer = startTimer(letIn, LONGEST_WAIT_MS);
        // Changes nothing, and settles after the writes before it.
        Korund.merge(KORUNDKEYS.SESSION, {}).then(letIn, letIn);
        return stopTimer;
    }, [isWaitingForDisk]);

    return isKnown ? hasToken && isIn !== false : undefined;
}
