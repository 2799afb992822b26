import {CONST} from '@/CONST';
import type {MccGroup, Policy} from '@/types';
import {buildDefaultSpendGroups} from '../facts/spendGroups';

const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Three parts of a workspace's record, for the caller to merge into its own updates. */
export function buildOptimisticMccGroup() {
    const groups = Object.entries(buildDefaultSpendGroups());
    return {
        optimisticData: {
            mccGroup: Object.fromEntries(groups.map(([groupID, group]): [string, MccGroup] => [groupID, {...group, pendingAction: ADD}])),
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
