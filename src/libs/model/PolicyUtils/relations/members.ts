/*
 * Turns the member lists of workspaces into account IDs and finds the admins with whom a bank
 * account could still be shared. A member list names people by login, so each login is looked up
 * in the personal details, and somebody without details there is dropped. The check for an
 * eligible admin is a chain: active workspaces, their admins, then those who are neither the
 * current user nor among the sharees.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import type {Maybe, Policy, PolicyEmployeeList} from '@/types';
import {getAdminEmployees} from '../facts/members';
import {getActivePolicies, type Policies} from '../facts/selection';

/** By login, the accounts of the members whom this device knows. */
export function getMemberAccountIDsForWorkspace(
    employeeList: Maybe<PolicyEmployeeList>,
    includeMembersWithErrors = false,
    includeMembersPendingDelete = true,
): Record<string, number> {
    const accountIDs: Record<string, number> = {};
    for (const [login, {errors, pendingAction}] of Object.entries(employeeList ?? {})) {
        const isLeaving = pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
        const details = getPersonalDetailByEmail(login);
        // With the defaults, a member with errors is left out and one who is being deleted is
        // kept.
        if (details?.login && (includeMembersWithErrors || isEmptyObject(errors)) && (includeMembersPendingDelete || !isLeaving)) {
            accountIDs[login] = Number(details.accountID);
        }
    }
    return accountIDs;
}

export function getPolicyEmployeeListByIdWithoutCurrentUser(policyID: string | undefined, currentUserAccountID: number | undefined): number[] {
    // If the current user's ID is undefined, nobody is taken out.
    return Object.values(getMemberAccountIDsForWorkspace(getPolicy(policyID)?.employeeList)).filter((accountID) => accountID !== currentUserAccountID);
}

/** The other admins of these workspaces with whom a bank account is not shared yet, each once. */
export function getAdminsWithoutBankAccount(
    workspaces: readonly Policy[],
    currentUserLogin: string | undefined,
    bankAccountID: number | string | undefined,
): string[] {
    // An unknown account, or one without sharees, gives an empty list, so all other admins are
    // then returned.
    const sharees = Korund.getField(KORUNDKEYS.BANK_ACCOUNT_LIST, String(bankAccountID))?.accountData?.sharees ?? [];
    const logins = new Set(workspaces.flatMap(getAdminEmployees).map(({email}) => email));
    return [...logins].filter((login) => login && login !== currentUserLogin && !sharees.includes(login));
}

export function hasEligibleActiveAdminFromWorkspaces(
    policies: Policies,
    currentUserLogin: string | undefined,
    bankAccountID: number | string | undefined,
): boolean {
    // Without policies the stored ones are searched; an empty collection passed in is searched as
    // it is.
    return getAdminsWithoutBankAccount(getActivePolicies(policies ?? getAllPolicies(), currentUserLogin), currentUserLogin, bankAccountID).length > 0;
}
