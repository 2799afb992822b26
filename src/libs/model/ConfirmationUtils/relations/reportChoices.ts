import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getGroupPaidPoliciesWithExpenseChatEnabled} from '@/libs/model/PolicyUtils/facts/selection';
import {getOutstandingReportsForUser} from '@/libs/model/ReportUtils/relations/outstanding';
import {canGoToWorkspace, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Maybe, Policy, Report, Transaction} from '@/types';

/** A per diem is priced by a unit of its workspace, and can only go where that unit is. What a company has paid for stays with it. */
export function canPolicyTakeExpenses(policy: Maybe<Policy>, expenses: readonly Transaction[]): boolean {
    return (
        !!policy &&
        expenses.every((expense) => canGoToWorkspace(expense, policy.id)) &&
        expenses.filter(isPerDiemRequest).every(({comment}) => policy.arePerDiemRatesEnabled && !!policy.customUnits?.[comment?.customUnit?.customUnitID ?? ''])
    );
}

/** The reports of the expenses' owner that are still open to them. Those of somebody else only where the user is an admin. */
export function getReportsToMoveTo(expenses: readonly Transaction[], ownerAccountID: number): Report[] {
    const isOwn = ownerAccountID === getCurrentUserAccountID();
    return getGroupPaidPoliciesWithExpenseChatEnabled(getAllPolicies())
        .filter((policy) => (isOwn || isPolicyAdmin(policy)) && canPolicyTakeExpenses(policy, expenses))
        .flatMap(({id}) => getOutstandingReportsForUser(id, ownerAccountID));
}
