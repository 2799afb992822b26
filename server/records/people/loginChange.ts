import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {renameMember} from '@/libs/model/PolicyUtils/facts/memberLogin';
import {describeDelegates} from '../../accounts/describeAccount';
import {listSharesWith} from '../banks/accountShares';
import {renameSigner} from '../banks/bankSetUps';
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
    for (const policyID of store.listPoliciesOf(accountID)) {
        const change = renameMember(store.getPolicy(policyID), former, login);
        if (change) {
            records.merge(memberKey(POLICY, policyID), change);
        }
        renameApprover(records, policyID, former, login);
    }
    for (const absentID of store.listAbsent(former)) {
        records.mergeOwn(NVP_PRIVATE_VACATION_DELEGATE, {delegate: login}, absentID);
    }
    tellOfDelegate(records, accountID);
    renameTechnicalContact(records, former, login);
    renameSigner(records, former, login);
    for (const {bankAccountID, ownerID} of listSharesWith(store, accountID)) {
        showSharees(records, bankAccountID, ownerID);
    }
}

/** Copilots are removed by their address, and switch to whoever they act for by theirs. */
function tellOfDelegate(records: Records, accountID: number): void {
    const {database} = records.store;
    const {delegates, delegators} = describeDelegates({database}, accountID);
    for (const {email} of [...delegates, ...delegators]) {
        const otherID = records.accountIDOf(email);
        const delegatedAccess = describeDelegates({database}, otherID);
        records.tell(otherID, mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess}));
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
