import {CONST} from '@/CONST';
import type {MccGroup, Policy} from '@/types';

const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const CATEGORIES = CONST.POLICY.DEFAULT_CATEGORIES;

/** The category that each kind of merchant gets in a new workspace. */
const DEFAULT_GROUPS = {
    airlines: CATEGORIES.TRAVEL,
    commuter: CATEGORIES.CAR,
    gas: CATEGORIES.CAR,
    goods: CATEGORIES.MATERIALS,
    groceries: CATEGORIES.MEALS_AND_ENTERTAINMENT,
    hotel: CATEGORIES.TRAVEL,
    mail: CATEGORIES.OFFICE_SUPPLIES,
    meals: CATEGORIES.MEALS_AND_ENTERTAINMENT,
    rental: CATEGORIES.TRAVEL,
    services: CATEGORIES.PROFESSIONAL_SERVICES,
    taxi: CATEGORIES.TRAVEL,
    uncategorized: CATEGORIES.OTHER,
    utilities: CATEGORIES.UTILITIES,
};

/** Three parts of a workspace's record, for the caller to merge into its own updates. */
export function buildOptimisticMccGroup() {
    const groups = Object.entries(DEFAULT_GROUPS);
    return {
        optimisticData: {
            mccGroup: Object.fromEntries(groups.map(([groupID, category]): [string, MccGroup] => [groupID, {category, groupID, pendingAction: ADD}])),
        },
        successData: {mccGroup: Object.fromEntries(groups.map(([groupID]) => [groupID, {pendingAction: null}]))},
        failureData: {mccGroup: null},
    };
}

/** The groups after a category has been renamed. */
export function updateCategoryInMccGroup(groups: Policy['mccGroup'], oldName: string, newName: string, shouldClearPendingAction = false): Policy['mccGroup'] {
    if (oldName === newName) {
        return groups;
    }
    const change = {category: newName, pendingAction: shouldClearPendingAction ? null : UPDATE};
    return Object.fromEntries(Object.entries(groups ?? {}).map(([groupID, group]) => [groupID, group.category === oldName ? {...group, ...change} : group]));
}
