import {CONST} from '@/CONST';
import type {MccGroup, Policy} from '@/types';
import {buildDefaultSpendGroups} from '../facts/spendGroups';

const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * Three parts of a workspace's record, for the caller to merge into its own updates.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function buildOptimisticMccGroup() {
    const groups = Object.entries(buildDefaultSpendGroups(CONST.POLICY.DEFAULT_CATEGORIES));
    return {
        optimisticData: {
            mccGroup: Object.fromEntries(groups.map(([groupID, group]): [string, MccGroup] => [groupID, {...group, pendingAction: ADD}])),
        },
        successData: {mccGroup: Object.fromEntries(groups.map(([groupID]) => [groupID, {pendingAction: null}]))},
        failureData: {mccGroup: null},
    };
}

/** The groups that a renamed category changes. The others stay out of it: they may have changes of their own on their way. */
export function updateCategoryInMccGroup(groups: Policy['mccGroup'], oldName: string, newName: string, shouldClearPendingAction = false): Policy['mccGroup'] {
    const change = {category: newName, pendingAction: shouldClearPendingAction ? null : UPDATE};
    const named = Object.entries(groups ?? {}).filter(([, {category}]) => category === oldName && oldName !== newName);
    return Object.fromEntries(named.map(([groupID, group]) => [groupID, {...group, ...change}]));
}
