import {CONST} from '@/CONST';
import type {Maybe, Policy} from '@/types';

/** Whether the workspace pays its reports from this person's bank account. */
export function isReimburser(policy: Maybe<Policy>, login: string | undefined): boolean {
    const isPaidDirectly = policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES;
    return isPaidDirectly && !!login && (policy.reimburser || policy.achAccount?.reimburser) === login;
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
