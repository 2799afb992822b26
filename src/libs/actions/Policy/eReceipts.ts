import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import type {UpdateLists} from '@/libs/records/updateLists';

/** For a command that switches e-receipts along with something else. */
export function getWorkspaceEReceiptsEnabledKorundData(policyID: string, eReceipts: boolean): UpdateLists {
    return buildFieldUpdates(inWorkspace(policyID), {eReceipts});
}
