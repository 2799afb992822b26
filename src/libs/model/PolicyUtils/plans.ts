import {CONST} from '@/CONST';
import type {Policy} from '@/types';

type MaybePolicy = Pick<Policy, 'type'> | null | undefined;

/** On the upper paid plan. */
export function isVorrantPolicy(policy: MaybePolicy): boolean {
    return policy?.type === CONST.POLICY.TYPE.CORPORATE;
}

/** A workspace of several people, on either paid plan. */
export function isPaidGroupPolicy(policy: MaybePolicy): boolean {
    return policy?.type === CONST.POLICY.TYPE.TEAM || isVorrantPolicy(policy);
}
