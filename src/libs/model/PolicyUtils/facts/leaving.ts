import {CONST} from '@/CONST';
import type {Maybe, Policy, PolicyEmployee} from '@/types';

/** Whether the workspace pays its reports from this person's bank account. */
export function isReimburser(policy: Maybe<Policy>, login: string | undefined): boolean {
    const isPaidDirectly = policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES;
    return isPaidDirectly && !!login && (policy.reimburser || policy.achAccount?.reimburser) === login;
}

/** Whether nobody would be left who can run the workspace, once its owner's account is closed. */
export function isRunByOwnerAlone({employeeList = {}, owner, type}: Policy): boolean {
    const isOtherAdmin = ([login, {pendingAction, role}]: [string, PolicyEmployee]) =>
        login !== owner && role === CONST.POLICY.ROLE.ADMIN && pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return type !== CONST.POLICY.TYPE.PERSONAL && !Object.entries(employeeList).some(isOtherAdmin);
}

/** Why somebody cannot be removed from a workspace, when they cannot. */
export type ReasonToStay = 'owner' | 'payer' | 'self';

/** @param ownLogin of the one who would remove them */
export function getReasonToStay(policy: Maybe<Policy>, login: string, ownLogin: string): ReasonToStay | undefined {
    if (login === policy?.owner) {
        return 'owner';
    }
    if (login === ownLogin) {
        return 'self';
    }
    return isReimburser(policy, login) ? 'payer' : undefined;
}
