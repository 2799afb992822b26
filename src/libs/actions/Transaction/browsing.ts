import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** The expenses of the list from which one is opened, in its order: the expense's header pages through them. */
export function setActiveTransactionIDs(transactionIDs: readonly string[]) {
    return Korund.set(KORUNDKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS, [...transactionIDs]);
}

export function clearActiveTransactionIDs() {
    return Korund.set(KORUNDKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS, null);
}
