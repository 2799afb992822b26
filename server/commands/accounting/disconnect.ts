import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isTavrinPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import type {ConnectionName, Policy} from '@/types';
import {endReconciliation} from '../../outside/accountingSystem';
import {endTaxes, keepCoding} from '../../outside/importCoding';
import type {Records} from '../../records/Records';
import {forgetBooksNotes} from '../../records/workspaces/booksNotes';
import {forgetCopiedBooks, listCopiedBooks} from '../../records/workspaces/copiedBooks';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';

const {QBO, XERO} = CONST.POLICY.CONNECTIONS.NAME;

/** What has been imported stays in the workspace, whose expenses name it. Its own taxes count again. */
export function disconnect(records: Records, policy: Policy, connectionName: ConnectionName, now: string): void {
    const {store} = records;
    if (!policy.connections?.[connectionName]) {
        // Another admin was quicker, and the workspace may have another system by now.
        return;
    }
    const losesReportFields = isTavrinPolicy(policy) && (connectionName === QBO || connectionName === XERO);
    changeWorkspace(records, policy.id, {connections: {[connectionName]: null}, ...(losesReportFields && {areReportFieldsEnabled: false})}, now);
    forgetCopiedBooks(store, policy.id, connectionName);
    endTaxes(records, policy.id, now);
    forgetBooksNotes(store, policy.id);
    keepCoding(records, policy.id);
    endReconciliation(records, policy.id);
    const progressKey = memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, policy.id);
    if (store.get(progressKey)) {
        records.remove(progressKey);
    }
}

/**
 * A workspace uses the books of another one for as long as somebody manages both. Otherwise whoever was removed from a company would go on reading
 * and writing there.
 *
 * @param formerAdmins the workspaces that each of them has managed
 */
export function endCopiedBooks(records: Records, formerAdmins: ReadonlyMap<number, ReadonlySet<string>>, now: string): void {
    const {store} = records;
    const changedIDs = new Set([...formerAdmins.values()].flatMap((policyIDs) => [...policyIDs]));
    for (const {policyID, connectionName, sourceID} of changedIDs.size > 0 ? listCopiedBooks(store) : []) {
        const [policy, source] = [store.getPolicy(policyID), store.getPolicy(sourceID)];
        const isTouched = changedIDs.has(policyID) || changedIDs.has(sourceID);
        const admins = store.listPolicyAdmins(sourceID);
        if (isTouched && policy?.connections?.[connectionName] && source && !store.listPolicyAdmins(policyID).some((adminID) => admins.includes(adminID))) {
            disconnect(records.as(policy.ownerAccountID ?? 0), policy, connectionName, now);
        }
    }
}
