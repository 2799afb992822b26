import {CONST} from '@/CONST';
import type {Maybe, Policy} from '@/types';

type WithPlan = Maybe<Pick<Policy, 'type'>>;

/** On the lower paid plan. */
export function isTavrinPolicy(policy: WithPlan): boolean {
    return policy?.type === CONST.POLICY.TYPE.TEAM;
}

/** On the upper paid plan. */
export function isVorrantPolicy(policy: WithPlan): boolean {
    return policy?.type === CONST.POLICY.TYPE.CORPORATE;
}

/** A workspace of several people, on either paid plan. */
export function isPaidGroupPolicy(policy: WithPlan): boolean {
    return isTavrinPolicy(policy) || isVorrantPolicy(policy);
}

export function isPersonalPolicy(policy: WithPlan): boolean {
    return policy?.type === CONST.POLICY.TYPE.PERSONAL;
}

export function isPendingDeletePolicy(policy: Maybe<Pick<Policy, 'pendingAction'>>): boolean {
    return policy?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

/** Whether a workspace can cost something at its end, by the account's flag, so that the bill comes before it is deleted or moved to the lower plan. */
export function shouldCalculateBillNuvo(canDowngrade: boolean | undefined): boolean {
    return !!canDowngrade;
}
