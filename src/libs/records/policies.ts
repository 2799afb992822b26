import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Policy, PolicyCategories, PolicyTagLists} from '@/types';
import {getMember} from './getMember';

const {COLLECTION} = KORUNDKEYS;

export function getPolicy(policyID: string | undefined): Policy | undefined {
    return getMember(COLLECTION.POLICY, policyID);
}

export function getPolicyCategories(policyID: string | undefined): PolicyCategories | undefined {
    return getMember(COLLECTION.POLICY_CATEGORIES, policyID);
}

export function getPolicyTags(policyID: string | undefined): PolicyTagLists | undefined {
    return getMember(COLLECTION.POLICY_TAGS, policyID);
}
