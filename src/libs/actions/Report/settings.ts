import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund, type KorundUpdate, type MergeInput} from '@/korund';
import {getReportActionMessage} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticRenamedRoomReportAction,
    buildOptimisticRoomAvatarUpdatedReportAction,
    buildOptimisticRoomDescriptionUpdatedReportAction,
    getParsedComment,
} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {Parser} from '@/libs/text/Parser';
import type {FileObject, Report, ReportAction, RoomVisibility, WriteCapability} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';

const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** A change that shows as waiting, and perhaps the entry that tells the room of it. */
function buildSettingData(
    reportID: string,
    field: 'avatar' | 'description' | 'reportName' | 'visibility' | 'writeCapability',
    change: MergeInput<Report>,
    entry?: ReportAction,
) {
    const optimisticData: KorundUpdate[] = [
        mergeReportUpdate(reportID, {...change, pendingFields: {[field]: UPDATE}, errorFields: {[field]: null}}),
        ...(entry ? [mergeActionUpdate(reportID, entry.reportActionID, entry)] : []),
    ];
    const errors = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    return {
        optimisticData,
        successData: [
            mergeReportUpdate(reportID, {pendingFields: {[field]: null}}),
            ...(entry ? [mergeActionUpdate(reportID, entry.reportActionID, {pendingAction: null})] : []),
        ],
        failureData: [...buildFailureUpdates(optimisticData), mergeReportUpdate(reportID, {errorFields: {[field]: errors}})],
    };
}

function asLastMessage(entry: ReportAction): MergeInput<Report> {
    return {lastActorAccountID: getCurrentUserAccountID(), lastVisibleActionCreated: entry.created, lastMessageText: getReportActionMessage(entry)?.text ?? ''};
}

/** Without a file the picture is removed. */
export function buildUpdateReportAvatarKorundData(reportID: string, file?: FileObject, entry?: ReportAction) {
    return buildSettingData(reportID, 'avatar', {avatarUrl: file ? (file.uri ?? '') : null, ...(entry && asLastMessage(entry))}, entry);
}

export function updatePolicyRoomAvatar(reportID: string, file?: FileObject): void {
    const entry = buildOptimisticRoomAvatarUpdatedReportAction(file?.uri ?? '');
    write(WRITE_COMMANDS.UPDATE_ROOM_AVATAR, {reportID, file, reportActionID: entry.reportActionID}, buildUpdateReportAvatarKorundData(reportID, file, entry));
}

export function updateGroupChatAvatar(reportID: string, file?: FileObject): void {
    write(WRITE_COMMANDS.UPDATE_GROUP_CHAT_AVATAR, {reportID, file}, buildUpdateReportAvatarKorundData(reportID, file));
}

export function clearAvatarErrors(reportID: string): void {
    Korund.update([mergeReportUpdate(reportID, {errorFields: {avatar: null}})]);
}

/** Renames a group or the room of a trip. */
export function updateChatName(reportID: string, reportName: string, chatType: Report['chatType']): void {
    const command = chatType === CONST.REPORT.CHAT_TYPE.GROUP ? WRITE_COMMANDS.UPDATE_GROUP_CHAT_NAME : WRITE_COMMANDS.UPDATE_TRIP_ROOM_NAME;
    write(command, {reportID, reportName}, buildSettingData(reportID, 'reportName', {reportName}));
}

export function updatePolicyRoomName({reportID, reportName: oldName = ''}: Report, policyRoomName: string): void {
    if (policyRoomName === oldName) {
        return;
    }
    const entry = buildOptimisticRenamedRoomReportAction(policyRoomName, oldName);
    write(
        WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME,
        {reportID, policyRoomName, renamedRoomReportActionID: entry.reportActionID},
        buildSettingData(reportID, 'reportName', {reportName: policyRoomName}, entry),
    );
}

/** @param currentDescription HTML, as it is stored */
export function updateDescription(reportID: string, currentDescription: string, newMarkdown: string): void {
    if (Parser.htmlToMarkdown(currentDescription) === newMarkdown) {
        return;
    }
    const description = getParsedComment(newMarkdown, {reportID});
    const entry = buildOptimisticRoomDescriptionUpdatedReportAction(description);
    write(
        WRITE_COMMANDS.UPDATE_ROOM_DESCRIPTION,
        {reportID, description, reportActionID: entry.reportActionID},
        buildSettingData(reportID, 'description', {description, ...asLastMessage(entry)}, entry),
    );
}

export function updateRoomVisibility(reportID: string, previousVisibility: RoomVisibility | undefined, visibility: RoomVisibility): void {
    if (visibility !== previousVisibility) {
        write(WRITE_COMMANDS.UPDATE_ROOM_VISIBILITY, {reportID, visibility}, buildSettingData(reportID, 'visibility', {visibility}));
    }
}

export function updateWriteCapability({reportID, writeCapability: previous}: Report, writeCapability: WriteCapability): void {
    if (writeCapability !== previous) {
        write(WRITE_COMMANDS.UPDATE_REPORT_WRITE_CAPABILITY, {reportID, writeCapability}, buildSettingData(reportID, 'writeCapability', {writeCapability}));
    }
}
