import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {ReportAction, ReportActionReactions, ReportActions} from '@/types';
import {getMember} from './getMember';

const NO_ACTIONS: ReportActions = Object.freeze({});

/** The actions of a report by their IDs. Of a closed chat only its outline: older plain comments are not among them (`reportActionsOutline.ts`). */
export function getAllReportActions(reportID: string | undefined): ReportActions {
    return getMember(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID) ?? NO_ACTIONS;
}

/** For a chat that is about to open: it is drawn at once when its messages are in memory. If the disk can't be read, the chat itself says so. */
export function loadReportActionsAhead(reportID: string): void {
    Korund.load([memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID)]).catch(() => {});
}

export function getReportAction(reportID: string | undefined, reportActionID: string | undefined): ReportAction | undefined {
    return reportID && reportActionID ? Korund.getField(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID), reportActionID) : undefined;
}

export function getReactions(reportActionID: string | undefined): ReportActionReactions | undefined {
    return getMember(KORUNDKEYS.COLLECTION.REPORT_ACTIONS_REACTIONS, reportActionID);
}

/** What is being typed over a message. Absent unless it is being edited. */
export function getActionDraft(reportID: string | undefined, reportActionID = ''): string | undefined {
    return getMember(KORUNDKEYS.COLLECTION.REPORT_ACTIONS_DRAFTS, reportID)?.[reportActionID]?.message;
}

/** The text of a comment when its edit began. On another device it may have become another since. */
export function getTextBeforeEdit(reportID: string, reportActionID: string): string | undefined {
    return getMember(KORUNDKEYS.COLLECTION.REPORT_ACTIONS_DRAFTS, reportID)?.[reportActionID]?.original;
}
