import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {PolicyCategories, PolicyCategory} from '@/types';

const {POLICY_CATEGORIES, POLICY_CATEGORIES_DRAFT} = KORUNDKEYS.COLLECTION;

/**
 * Adds finished categories to a workspace. Refused ones keep their mark, so that dismissing the error removes them.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function buildOptimisticPolicyWithExistingCategories(policyID: string, categories: PolicyCategories) {
    const mergeEach = (getChange: (category: PolicyCategory) => MergeInput<PolicyCategory>) =>
        mergeUpdate(
            memberKey(POLICY_CATEGORIES, policyID),
            Object.fromEntries(Object.values(categories).map((category) => [category.name, getChange(category)])),
        );
    return {
        optimisticData: [
            mergeEach((category) => ({...category, errors: null, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD})),
            setUpdate(memberKey(POLICY_CATEGORIES_DRAFT, policyID), null),
        ],
        successData: [mergeEach(() => ({errors: null, pendingAction: null}))],
        failureData: [mergeEach(() => ({errors: getMicroSecondKorundErrorWithTranslationKey('workspace.categories.createFailureMessage')}))],
    };
}
