import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {buildFieldUpdates, type FieldChange} from '@/libs/actions/settings/buildFieldUpdates';
import {buildRequestUpdates} from '@/libs/actions/settings/buildRequestUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {getUpperPlanSettings, LOWER_PLAN_SETTINGS} from '@/libs/model/PolicyUtils';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {watchSession} from '@/libs/network/sessionGuard';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, type UpdateLists} from '@/libs/records/updateLists';
import type {Policy} from '@/types';

/** A refusal is told where the plan stands. */
function changePlan(
    policyID: string,
    change: FieldChange<Policy>,
    mark: 'isPendingDowngrade' | 'isPendingUpgrade',
    takenAway: MergeInput<Policy> = {},
): UpdateLists {
    const merge = (value: MergeInput<Policy>) => mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), value);
    return joinUpdateLists(buildFieldUpdates(inWorkspace(policyID), change, {marks: ['type'], error: 'workspace.planTypePage.refused'}), {
        optimisticData: [merge({[mark]: true})],
        successData: [merge({[mark]: false})],
        failureData: [merge({...takenAway, [mark]: false})],
    });
}

/** Moves a workspace to the upper plan. @param featureName what has led there */
export function upgradeToCorporate(policyID: string, featureName?: string): void {
    // The lower plan has no attendees to track.
    const lists = changePlan(policyID, getUpperPlanSettings(getPolicy(policyID)), 'isPendingUpgrade', {isAttendeeTrackingEnabled: null});
    write(WRITE_COMMANDS.UPGRADE_TO_CORPORATE, {policyID, ...(featureName && {featureName})}, lists);
}

/** Moves a workspace to the lower plan. */
export function downgradeToTeam(policyID: string): void {
    write(WRITE_COMMANDS.DOWNGRADE_TO_TEAM, {policyID}, changePlan(policyID, LOWER_PLAN_SETTINGS, 'isPendingDowngrade'));
}

/** Pays what a downgrade or a deletion costs. The answer brings the receipt. */
export function payAndDowngrade(): void {
    const error = 'workspace.payAndDowngrade.genericFailureMessage';
    write(WRITE_COMMANDS.PAY_AND_DOWNGRADE, null, buildRequestUpdates(KORUNDKEYS.BILLING_RECEIPT_DETAILS, 'isLoading', {error}));
}

export function clearBillingReceiptDetailsErrors(): void {
    Korund.merge(KORUNDKEYS.BILLING_RECEIPT_DETAILS, {errors: null});
}

/** Asks whether a downgrade or a deletion costs something. The answer comes into `SHOULD_BILL_WHEN_DOWNGRADING`. */
export async function calculateBillNuvo(): Promise<void> {
    const setLoading = (isLoading: boolean) => mergeUpdate(KORUNDKEYS.IS_LOADING_BILL_WHEN_DOWNGRADE, isLoading);
    const isSameSession = watchSession();
    const lists = {optimisticData: [setLoading(true)], successData: [setLoading(false)], failureData: [setLoading(false)]};
    await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.CALCULATE_BILL_NUVO, null, lists).catch(() => {
        // Without a connection there is no answer that would end the waiting.
        if (isSameSession()) {
            Korund.update(lists.failureData);
        }
    });
}
