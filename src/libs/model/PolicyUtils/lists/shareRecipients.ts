import {formatMemberForList, type MemberForList} from '@/libs/model/OptionsListUtils/lists/memberRow';
import {getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {getAllPolicies} from '@/libs/records/policies';
import {getActiveAdminWorkspaces, type Policies} from '../facts/selection';
import {getAdminsWithoutBankAccount} from '../relations/members';

/** The admins of the user's own workspaces with whom a bank account can be shared, as rows of a list. */
export function getEligibleBankAccountShareRecipients(
    policies: Policies,
    currentUserLogin: string | undefined,
    bankAccountID: number | string | undefined,
): MemberForList[] {
    const workspaces = getActiveAdminWorkspaces(policies ?? getAllPolicies(), currentUserLogin);
    return getAdminsWithoutBankAccount(workspaces, currentUserLogin, bankAccountID).flatMap((login) => {
        const details = getPersonalDetailByEmail(login);
        if (!details) {
            return [];
        }
        const {accountID, displayName, pendingAction} = details;
        return [formatMemberForList({text: displayName, alternateText: login, keyForList: login, accountID, login, pendingAction, reportID: ''})];
    });
}
