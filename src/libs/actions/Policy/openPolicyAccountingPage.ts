import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {read} from '@/libs/network/API';

/** Loads the accounting connections of a workspace, and notes whether that has worked. */
export function openPolicyAccountingPage(policyID: string): void {
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED, policyID);
    read(READ_COMMANDS.OPEN_POLICY_ACCOUNTING_PAGE, {policyID}, {successData: [mergeUpdate(key, true)], failureData: [mergeUpdate(key, false)]});
}
