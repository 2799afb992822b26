/*
 * Looks up workspaces and what belongs to them in the store: by ID through `getMember`, by type
 * through an index, or all at once.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund} from '@/korund';
import type {Policy, PolicyCategories, PolicyTagLists} from '@/types';
import {getMember} from './getMember';

const {COLLECTION} = KORUNDKEYS;

/**
 * Made once, when the module loads, and shared by every call of `getPoliciesOfType`.
 */
const byType = Korund.index(COLLECTION.POLICY, (policy) => policy.type);

export function getPolicy(policyID: string | undefined): Policy | undefined {
    return getMember(COLLECTION.POLICY, policyID);
}

/**
 * Categories are a collection of their own under the policy's ID, so a policy can be there without
 * them.
 */
export function getPolicyCategories(policyID: string | undefined): PolicyCategories | undefined {
    return getMember(COLLECTION.POLICY_CATEGORIES, policyID);
}

export function getPolicyTags(policyID: string | undefined): PolicyTagLists | undefined {
    return getMember(COLLECTION.POLICY_TAGS, policyID);
}

/** For questions about all of the user's workspaces. */
export function getAllPolicies(): Collection<Policy> {
    return Korund.getAll(COLLECTION.POLICY);
}

export function getPoliciesOfType(type: Policy['type']): readonly Policy[] {
    return byType.get(type);
}
