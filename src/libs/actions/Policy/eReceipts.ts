import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';

/** For a command that switches e-receipts along with something else. */
export function getWorkspaceEReceiptsEnabledKorundData(policyID: string, eReceipts: boolean) {
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
    const optimisticData = [mergeUpdate(key, {eReceipts, pendingFields: {eReceipts: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}})];
    const errors = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    return {
        optimisticData,
        successData: [mergeUpdate(key, {pendingFields: {eReceipts: null}, errorFields: null})],
        failureData: [...buildFailureUpdates(optimisticData), mergeUpdate(key, {errorFields: {eReceipts: errors}})],
    };
}
