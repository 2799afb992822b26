import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {type PolicyData, pushTransactionViolationsKorundData} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {ROUTES} from '@/ROUTES';

const {COLLECTION} = KORUNDKEYS;

/** On a phone the menu, where the feature now has its row, lies behind the page of switches. */
export function goBackWhenEnableFeature(policyID: string): void {
    Navigation.goBack(ROUTES.WORKSPACE_INITIAL.getRoute(policyID));
}

/** Switches a workspace's categories on or off, each one of them and the need to choose one. */
export function enablePolicyCategories(policyData: PolicyData, enabled: boolean, shouldGoBack = true): void {
    const policyID = policyData.policy?.id;
    if (!policyID) {
        return;
    }
    const key = memberKey(COLLECTION.POLICY, policyID);
    const change = {areCategoriesEnabled: enabled, requiresCategory: enabled};
    const categories = Object.fromEntries(Object.keys(policyData.categories ?? {}).map((name) => [name, {enabled}]));
    const optimisticData = [
        mergeUpdate(key, {...change, pendingFields: {areCategoriesEnabled: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}),
        mergeUpdate(memberKey(COLLECTION.POLICY_CATEGORIES, policyID), categories),
    ];
    const korundData = {
        optimisticData,
        successData: [mergeUpdate(key, {pendingFields: {areCategoriesEnabled: null}})],
        failureData: buildFailureUpdates(optimisticData),
    };
    pushTransactionViolationsKorundData(korundData, policyData, change, categories);
    write(WRITE_COMMANDS.ENABLE_POLICY_CATEGORIES, {policyID, enabled}, korundData);

    if (enabled && shouldGoBack && getIsNarrowLayout()) {
        goBackWhenEnableFeature(policyID);
    }
}
