import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import type {Account} from '../../accounts/Accounts';
import type {Records} from '../Records';
import {updateAdminPlaces} from '../workspaces/workspace';

// Anybody can sign up with any address. Who has shown that it is theirs has the roles that others have given to it; until then they are plain members.

const {POLICY} = KORUNDKEYS.COLLECTION;

/** Their workspaces in which they are more than a member. One's own are nobody's gift. */
function listGivenRoles({store}: Records, {accountID, login}: Account) {
    return store.listPoliciesOf(accountID).flatMap((policyID) => {
        const policy = store.getPolicy(policyID);
        const role = policy?.employeeList?.[login]?.role ?? CONST.POLICY.ROLE.USER;
        return policy && policy.ownerAccountID !== accountID && role !== CONST.POLICY.ROLE.USER ? [{policy, role}] : [];
    });
}

/** To be called once the account counts as confirmed. */
export function beginRoles(records: Records, account: Account): void {
    for (const {policy, role} of listGivenRoles(records, account)) {
        const key = memberKey(POLICY, policy.id);
        records.merge(key, {employeeList: {[account.login]: {role}}});
        records.tell(account.accountID, mergeUpdate(key, {role}));
        updateAdminPlaces(records, policy, account.accountID);
    }
}
