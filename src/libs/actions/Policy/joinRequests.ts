import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ReportAction} from '@/types';

const {ACCEPT, DECLINE} = CONST.REPORT.ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION;

const ANSWERS = {
    acceptJoinRequest: {command: WRITE_COMMANDS.ACCEPT_JOIN_REQUEST, choice: ACCEPT},
    declineJoinRequest: {command: WRITE_COMMANDS.DECLINE_JOIN_REQUEST, choice: DECLINE},
} as const;

function answer(name: keyof typeof ANSWERS, reportID: string | undefined, reportAction: ReportAction | undefined): void {
    if (!reportID || !reportAction) {
        Log.warn(`${name} missing reportID or reportAction`, {reportID, reportActionID: reportAction?.reportActionID});
        return;
    }
    const {command, choice} = ANSWERS[name];
    const {reportActionID, actorAccountID} = reportAction;
    const request = getOriginalMessageOfType(reportAction, CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST);
    const accountID = (request && (request.accountID ?? actorAccountID)) ?? CONST.DEFAULT_NUMBER_ID;
    const requests = {[request?.policyID ?? CONST.DEFAULT_NUMBER_ID]: {requests: [{accountID, adminsRoomMessageReportActionID: reportActionID}]}};
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID);
    const errors = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    write(
        command,
        {requests: JSON.stringify(requests)},
        {
            optimisticData: [mergeUpdate(key, {[reportActionID]: {originalMessage: {choice}, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}})],
            successData: [mergeUpdate(key, {[reportActionID]: {pendingAction: null}})],
            failureData: [mergeUpdate(key, {[reportActionID]: {originalMessage: {choice: ''}, pendingAction: null, errors}})],
        },
    );
}

/** Lets somebody in who has asked in the admins' room. */
export function acceptJoinRequest(reportID: string | undefined, reportAction: ReportAction | undefined): void {
    answer('acceptJoinRequest', reportID, reportAction);
}

export function declineJoinRequest(reportID: string | undefined, reportAction: ReportAction | undefined): void {
    answer('declineJoinRequest', reportID, reportAction);
}
