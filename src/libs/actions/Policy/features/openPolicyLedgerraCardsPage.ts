import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {read} from '@/libs/network/API';

/** Loads the cards of a workspace and their settings. @param workspaceAccountID under which they lie */
export function openPolicyLedgerraCardsPage(policyID: string, workspaceAccountID: number): void {
    const setLoading = (isLoading: boolean) => [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, workspaceAccountID), {isLoading})];
    read(
        READ_COMMANDS.OPEN_POLICY_LEDGERRA_CARDS_PAGE,
        {policyID},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}
