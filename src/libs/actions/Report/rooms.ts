import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildOptimisticCreatedReportAction} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getReportMetadata} from '@/libs/records/reports';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, Report} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';
import {deleteReport} from './deleteReport';
import {navigateToDovettaChat} from './navigateToDovettaChat';
import {clearReportFieldKeyErrors} from './reportFields';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {NEW_ROOM_FORM} = KORUNDKEYS.FORMS;

/** Makes a room in a workspace and opens it. A refused room stays, with its error, until the user discards it. */
export function addPolicyReport(room: Report): void {
    const {description, policyID, reportID, reportName, visibility, writeCapability} = room;
    const created = buildOptimisticCreatedReportAction(CONST.POLICY.OWNER_EMAIL_FAKE);
    const metadataKey = memberKey(REPORT_METADATA, reportID);
    const errors = getMicroSecondKorundErrorWithTranslationKey('report.genericCreateReportFailureMessage');
    const whenAnswered = [mergeUpdate(metadataKey, {isOptimisticReport: false}), mergeUpdate(NEW_ROOM_FORM, {isLoading: false})];
    write(
        WRITE_COMMANDS.ADD_WORKSPACE_ROOM,
        {policyID, reportName, visibility, reportID, createdReportActionID: created.reportActionID, writeCapability, description},
        {
            optimisticData: [
                setUpdate(memberKey(REPORT, reportID), {pendingFields: {addWorkspaceRoom: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}, ...room}),
                setUpdate(memberKey(REPORT_ACTIONS, reportID), {[created.reportActionID]: created}),
                mergeUpdate(NEW_ROOM_FORM, {isLoading: true}),
                mergeUpdate(metadataKey, {isOptimisticReport: true}),
            ],
            successData: [
                mergeReportUpdate(reportID, {pendingFields: {addWorkspaceRoom: null}}),
                mergeActionUpdate(reportID, created.reportActionID, {pendingAction: null}),
                ...whenAnswered,
            ],
            failureData: [mergeReportUpdate(reportID, {errorFields: {addWorkspaceRoom: errors}}), ...whenAnswered],
        },
    );
    Navigation.dismissModalWithReport({reportID});
}

export function setNewRoomFormLoading(): void {
    Korund.merge(NEW_ROOM_FORM, {isLoading: true});
}

export function clearNewRoomFormError(): void {
    Korund.set(NEW_ROOM_FORM, {
        isLoading: false,
        errorFields: null,
        errors: null,
        roomName: '',
        reportDescription: '',
        policyID: '',
    });
}

/** @param shouldPopToTop the report is part of a flow whose other pages go too; otherwise only its own page is left */
export function navigateToDovettaChatAndDeleteReport(reportID: string | undefined, shouldPopToTop = false, shouldDeleteChildReports = false): void {
    if (shouldPopToTop) {
        Navigation.popToSidebar();
    }
    // The way back must not lead to what is gone.
    navigateToDovettaChat(false, () => true, {forceReplace: !shouldPopToTop});
    deleteReport(reportID, shouldDeleteChildReports);
}

/** Closes the error of a chat that could not be made. When the server has never had it, the chat goes too. */
export function clearCreateChatError(report: Maybe<Report>): void {
    if (report?.errorFields?.createChat && !getReportMetadata(report.reportID)?.isOptimisticReport) {
        clearReportFieldKeyErrors(report.reportID, 'createChat');
    } else {
        navigateToDovettaChatAndDeleteReport(report?.reportID, false, true);
    }
}
