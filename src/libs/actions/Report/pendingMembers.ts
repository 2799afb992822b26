import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {getPendingChatMembers} from '@/libs/model/ReportUtils';
import {getReportMetadata} from '@/libs/records/reports';
import type {UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, PendingAction, PendingChatMember, ReportMetadata} from '@/types';

const {REPORT_METADATA} = KORUNDKEYS.COLLECTION;

/**
 * Marks people as joining or leaving. A list can only be replaced whole, and other writes may change it before this one is answered.
 * So the answer leaves only its outcome, and `settlePendingMembers` applies that to the list as it is then.
 */
export function buildPendingMembersData(reportID: string, accountIDs: readonly number[], pendingAction: PendingAction): UpdateLists {
    const key = memberKey(REPORT_METADATA, reportID);
    const changeID = rand64();
    const earlier = (getReportMetadata(reportID)?.pendingChatMembers ?? []).filter(
        ({accountID, errors}) => !(errors && accountIDs.includes(Number(accountID))),
    );
    const entries = getPendingChatMembers(accountIDs, [], pendingAction).map((entry) => ({...entry, changeID}));
    return {
        optimisticData: [mergeUpdate(key, {pendingChatMembers: [...earlier, ...entries]})],
        successData: [mergeUpdate(key, {answeredMemberChanges: {[changeID]: 'accepted'}})],
        failureData: [mergeUpdate(key, {answeredMemberChanges: {[changeID]: 'refused'}})],
    };
}

function settleEntry(entry: PendingChatMember, answers: NonNullable<ReportMetadata['answeredMemberChanges']>): PendingChatMember[] {
    const {changeID, ...settled} = entry;
    const answer = changeID ? answers[changeID] : undefined;
    if (!answer) {
        return [entry];
    }
    const isRefusedInvitation = answer === 'refused' && entry.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD;
    return isRefusedInvitation ? [{...settled, errors: getMicroSecondKorundErrorWithTranslationKey('roomMembersPage.error.genericAdd')}] : [];
}

/** Takes the answered changes out of a report's list. A refused invitation stays, with its error. */
export function settlePendingMembers(changed: Maybe<ReportMetadata>, key: string | undefined): void {
    const reportID = changed?.answeredMemberChanges && key?.slice(REPORT_METADATA.length);
    const {answeredMemberChanges, pendingChatMembers} = getReportMetadata(reportID ?? undefined) ?? {};
    if (!reportID || !answeredMemberChanges) {
        return;
    }
    const remaining = (pendingChatMembers ?? []).flatMap((entry) => settleEntry(entry, answeredMemberChanges));
    Korund.merge(memberKey(REPORT_METADATA, reportID), {pendingChatMembers: remaining.length > 0 ? remaining : null, answeredMemberChanges: null});
}
