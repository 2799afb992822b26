import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {renameMember} from '@/libs/model/PolicyUtils/facts/memberLogin';
import {listSharesWith} from '../banks/accountShares';
import {showSharees} from '../banks/sharedAccounts';
import {pinOldMentions} from '../chats/mentions';
import type {Records} from '../Records';
import {renameTechnicalContact} from '../workspaces/domains';

const {NVP_PRIVATE_VACATION_DELEGATE} = KORUNDKEYS;
const {POLICY, REPORT} = KORUNDKEYS.COLLECTION;

/**
 * Workspaces, reports and other people name somebody by their login, and all of them get to know the new one. The former may be removed after that,
 * and reports would go to nobody.
 */
export function renameLogin(records: Records, accountID: number, former: string, login: string): void {
    const {store} = records;
    pinOldMentions(records, 'user', `@${former}`);
    const others = store.listAcquaintances(accountID);
    for (const policyID of store.listPoliciesOf(accountID)) {
        const change = renameMember(store.getPolicy(policyID), former, login);
        if (change) {
            records.merge(memberKey(POLICY, policyID), change);
        }
        renameApprover(records, policyID, former, login);
    }
    for (const otherID of others) {
        if (store.getOwn(otherID, NVP_PRIVATE_VACATION_DELEGATE)?.delegate === former) {
            records.mergeOwn(NVP_PRIVATE_VACATION_DELEGATE, {delegate: login}, otherID);
        }
    }
    renameTechnicalContact(records, former, login);
    for (const {bankAccountID, ownerID} of listSharesWith(store, accountID)) {
        showSharees(records, bankAccountID, ownerID);
    }
}

function renameApprover(records: Records, policyID: string, former: string, login: string): void {
    for (const {reportID, approvals} of records.store.listReportsOfPolicy(policyID)) {
        if (approvals && Object.hasOwn(approvals, former)) {
            const key = memberKey(REPORT, reportID);
            // As a whole: their order says whose turn it is.
            records.merge(key, {approvals: null});
            records.merge(key, {approvals: Object.fromEntries(Object.entries(approvals).map(([one, isGiven]) => [one === former ? login : one, isGiven]))});
        }
    }
}
