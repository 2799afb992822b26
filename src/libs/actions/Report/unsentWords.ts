import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, type KorundUpdate, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {getReportActionHtml, isAddCommentAction, isMessageDeleted, listActions} from '@/libs/model/ReportActionsUtils';
import {getReportName} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getMember} from '@/libs/records/getMember';
import {getReport} from '@/libs/records/reports';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, ReportActionDrafts, ReportActions} from '@/types';
import {joinWords} from './drafts';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_DRAFTS, REPORT_DRAFT_COMMENT} = KORUNDKEYS.COLLECTION;
const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** A file that has not been uploaded has an address of this device, which helps nobody. */
const LOCAL_FILE = /!?\[([^\]]*)\]\((?:blob|file):[^)]*\)/g;

/** The text of a message as it can be sent again. */
export const toMarkdown = (html: string): string => Parser.htmlToMarkdown(html).replace(LOCAL_FILE, '$1');

/** What the user has written in a chat and the server doesn't have: waiting and refused comments and edits, then drafts. */
function collectWords(reportID: string, actions: Maybe<ReportActions>, editDrafts: Maybe<ReportActionDrafts>): string {
    const accountID = getCurrentUserAccountID();
    const comments = listActions(actions)
        .filter((action) => isAddCommentAction(action) && action.actorAccountID === accountID && !isMessageDeleted(action))
        .filter(({pendingAction}) => pendingAction === ADD || pendingAction === UPDATE)
        .sort((one, other) => one.created.localeCompare(other.created));
    return joinWords([
        ...comments.map((action) => toMarkdown(getReportActionHtml(action))),
        ...Object.values(editDrafts ?? {}).map((draft) => (draft?.isTyped ? draft.message : undefined)),
        getMember(REPORT_DRAFT_COMMENT, reportID),
    ]);
}

/**
 * Whoever is removed from a chat loses it with all that is in it. Of their own words they are told, and can copy them.
 *
 * @param updates what the server is about to change
 * @returns what has to be changed with it
 */
export function keepWordsOfLostChats(updates: readonly KorundUpdate[]): KorundUpdate[] {
    if (!updates.some(({key, value}) => value === null && key.startsWith(REPORT))) {
        return [];
    }
    const byKey = groupByRecord(updates);
    return [...byKey].flatMap(([key, changes]) => {
        if (!key.startsWith(REPORT) || changes.at(-1)?.value !== null) {
            return [];
        }
        const reportID = key.slice(REPORT.length);
        const report = getReport(reportID);
        // One that the user has left or deleted is no loss.
        if (!report?.reportID || Object.values(report.pendingFields ?? {}).includes(DELETE)) {
            return [];
        }
        // A refusal that comes with the removal belongs to what the user had written.
        const readBefore = <Value>(recordKey: KorundKey<Value>) =>
            applyToRecord(
                Korund.get(recordKey),
                byKey.get(recordKey)?.filter(({value}) => value !== null),
            ) as Maybe<Value>;
        const text = collectWords(reportID, readBefore(memberKey(REPORT_ACTIONS, reportID)), readBefore(memberKey(REPORT_ACTIONS_DRAFTS, reportID)));
        return text
            ? [
                  mergeUpdate(KORUNDKEYS.UNSENT_WORDS, {[reportID]: {chatName: getReportName(report), text}}),
                  setUpdate(memberKey(REPORT_ACTIONS_DRAFTS, reportID), null),
                  setUpdate(memberKey(REPORT_DRAFT_COMMENT, reportID), null),
              ]
            : [];
    });
}

export function forgetUnsentWords(reportID: string): void {
    Korund.merge(KORUNDKEYS.UNSENT_WORDS, {[reportID]: null});
}
