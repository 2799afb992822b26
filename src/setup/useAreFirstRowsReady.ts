import {useEffect, useState} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

const {REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** So many come from the disk in a few milliseconds. */
const MAX_RECORDS = 500;

/**
 * Whether the pages may be drawn: the reports and expenses, which come from the disk a moment after the session, are there, or are so many that
 * the pages come first. Drawing the inbox once with its rows takes far less than drawing it without them, and then the rows.
 */
export function useAreFirstRowsReady(isSessionKnown: boolean): boolean {
    const [isReady, setIsReady] = useState(false);
    useEffect(() => {
        if (!isSessionKnown) {
            return;
        }
        const isLarge = Korund.count(REPORT) > MAX_RECORDS || Korund.count(TRANSACTION) > MAX_RECORDS;
        (isLarge ? Promise.resolve() : Korund.load()).then(() => setIsReady(true));
    }, [isSessionKnown]);
    return isReady;
}
