import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {isHiddenByModerator, isReportActionUnread} from '@/libs/model/ReportActionsUtils/facts/states';
import {getReadTimeAfterStep} from '@/libs/model/ReportUtils/facts/activity';
import type {Message, NotificationPreference, ReportAction} from '@/types';
import {getWhisperedTo} from '../access';
import {describeLastMessage, type Records} from '../Records';
import {findThreadPreference} from '../views';

// What follows from a change to the messages of a chat.

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, NOTIFICATION_PREFERENCE, ROLE, TYPE} = CONST.REPORT;

/** How far back the last message or mention is looked for. */
const RECENT_ACTIONS = 200;
const ALL_ACTIONS = 1_000_000;
const LISTED_COMMENTERS = 4;
const DELETED_MESSAGE_TEXT = 'Deleted message';

export function getMessage(action: ReportAction): Message {
    return (Array.isArray(action.message) ? action.message[0] : action.message) ?? {};
}

export function isDeleted(action: ReportAction): boolean {
    return getMessage(action).html === '';
}

/** A deleted message keeps its place for as long as it has replies. */
function isShownToAll(action: ReportAction): boolean {
    return (!isDeleted(action) || !!action.childVisibleActionCount) && getWhisperedTo(action).length === 0;
}

export function listRecentActions({store}: Records, reportID: string): ReportAction[] {
    return store.actions.readPage(reportID, RECENT_ACTIONS).actions;
}

/** Now, or just after the chat's newest action: two of one millisecond would stand in the order of their IDs. */
export function getNextTime({store}: Records, reportID: string, now: string): string {
    const newest = store.actions.readPage(reportID, 1).actions[0]?.created ?? '';
    return newest < now ? now : getDBTime(Date.parse(`${newest.replace(' ', 'T')}Z`) + 1);
}

/** After a change to the end of a chat its row shows another message. All members have the same row, so never a whisper. */
export function updateLastMessage(records: Records, reportID: string): void {
    const last = listRecentActions(records, reportID).find((action) => isShownToAll(action) && !isHiddenByModerator(action));
    const before = records.store.getReport(reportID)?.lastVisibleActionCreated ?? '';
    records.merge(memberKey(COLLECTION.REPORT, reportID), {
        ...describeLastMessage(last),
        ...(last && isDeleted(last) && {lastMessageText: DELETED_MESSAGE_TEXT}),
        ...(last?.actionName === ACTIONS.TYPE.CREATED && {lastMessageText: '', lastActorAccountID: 0}),
    });
    if (last && last.created < before) {
        records.repeatAction(reportID, last);
    }
}

/** What somebody has written is nothing new to them. What others have written since they last looked still is. */
export function readOwnMessage(records: Records, reportID: string, {created}: ReportAction): void {
    const key = memberKey(COLLECTION.REPORT, reportID);
    const lastReadTime = records.store.getOwn(records.accountID, key)?.lastReadTime ?? '';
    const isNews = (action: ReportAction) =>
        action.created > lastReadTime && action.actorAccountID !== records.accountID && action.actionName !== ACTIONS.TYPE.CREATED;
    if (!listRecentActions(records, reportID).some(isNews)) {
        records.mergeOwn(key, {lastReadTime: created});
    }
}

/** A report with one expense is shown together with that expense's thread. */
function listThreadOfOnlyExpense({store}: Records, reportID: string): string[] {
    const [transactionID, ...others] = store.listTransactionsOfReport(reportID);
    const threadID = transactionID && others.length === 0 ? store.findActionOfExpense(transactionID)?.action.childReportID : undefined;
    return threadID ? [threadID] : [];
}

function listUnread(records: Records, reportID: string): ReportAction[] {
    const lastReadTime = records.store.getOwn(records.accountID, memberKey(COLLECTION.REPORT, reportID))?.lastReadTime;
    return listRecentActions(records, reportID).filter((action) => isReportActionUnread(action, lastReadTime));
}

/** What somebody has just put somewhere is no news to them. What others have written there still is. */
export function markAsRead({now, records}: {now: string; records: Records}, ...reportIDs: Array<string | undefined>): void {
    const {accountID, store} = records;
    for (const reportID of reportIDs.flatMap((given) => given ?? [])) {
        const key = memberKey(COLLECTION.REPORT, reportID);
        const unread = [reportID, ...listThreadOfOnlyExpense(records, reportID)].flatMap((chatID) => listUnread(records, chatID));
        records.mergeOwn(key, {lastReadTime: getReadTimeAfterStep(store.getOwn(accountID, key)?.lastReadTime, now, accountID, unread)});
    }
}

/** Up to when somebody has read who wrote a message. It may have waited on their device, and what others have written meanwhile is news. */
export function getReadTimeOfAuthor(records: Records, reportID: string, {created}: ReportAction, writtenAt: string): string {
    const isNews = (action: ReportAction) => action.created > writtenAt && action.actorAccountID !== records.accountID && isShownToAll(action);
    return listRecentActions(records, reportID).some(isNews) ? writtenAt : created;
}

/** The replies in a thread, with those in the threads below it. */
function summarizeThread({store}: Records, reportID: string) {
    const actions = store.actions.readPage(reportID, ALL_ACTIONS).actions.filter(isShownToAll).reverse();
    const isReply = (action: ReportAction) => action.actionName === ACTIONS.TYPE.ADD_COMMENT;
    const commenters = new Set(
        actions
            .flatMap((action) => [isReply(action) ? String(action.actorAccountID) : '', ...(action.childOldestFourAccountIDs?.split(',') ?? [])])
            .filter(Boolean),
    );
    const times = actions.flatMap((action) => [action.created, action.childLastVisibleActionCreated ?? '']);
    return {
        childVisibleActionCount: actions.reduce((count, action) => count + Number(isReply(action)) + (action.childVisibleActionCount ?? 0), 0),
        childCommenterCount: commenters.size,
        childOldestFourAccountIDs: [...commenters].slice(0, LISTED_COMMENTERS).join(','),
        childLastVisibleActionCreated: times.sort().at(-1) ?? '',
    };
}

/** Counts the replies of a thread anew at the message that it hangs on, and so on upward. */
export function updateThreadParents(records: Records, threadID: string): void {
    const visited = new Set<string>();
    for (let reportID = threadID; !visited.has(reportID); ) {
        visited.add(reportID);
        const parentID = records.store.getReport(reportID)?.parentReportActionID;
        const parent = parentID ? records.store.actions.get(parentID) : undefined;
        if (!parent) {
            return;
        }
        const summary = summarizeThread(records, reportID);
        const isDeletedComment = isDeleted(parent.action) && parent.action.actionName === ACTIONS.TYPE.ADD_COMMENT && parent.action.childType !== TYPE.TASK;
        // Somebody may have been writing the first reply while the message was deleted.
        const message = [{...getMessage(parent.action), isDeletedParentAction: summary.childVisibleActionCount > 0}];
        records.mergeAction(parent, {childReportID: reportID, ...summary, ...(isDeletedComment && {message})});
        if (isDeleted(parent.action)) {
            updateLastMessage(records, parent.reportID);
        }
        reportID = parent.reportID;
    }
}

/** Makes somebody a member of a chat if they aren't. The message that a thread hangs on tells them whether they follow it. */
export function setNotificationPreference(records: Records, reportID: string, accountID: number, notificationPreference: NotificationPreference): void {
    const {participants, parentReportActionID} = records.store.getReport(reportID) ?? {};
    const role = participants?.[accountID]?.role ?? ROLE.MEMBER;
    records.merge(memberKey(COLLECTION.REPORT, reportID), {participants: {[accountID]: {notificationPreference, role}}});
    const parent = parentReportActionID ? records.store.actions.get(parentReportActionID) : undefined;
    if (parent?.action.childType === CONST.REPORT.TYPE.CHAT && parent.action.actionName === ACTIONS.TYPE.ADD_COMMENT) {
        const childReportNotificationPreference = findThreadPreference(records.store, accountID, parent.action) ?? null;
        records.tell(
            accountID,
            mergeUpdate(memberKey(COLLECTION.REPORT_ACTIONS, parent.reportID), {[parent.action.reportActionID]: {childReportNotificationPreference}}),
        );
    }
}

/** Something waits here for somebody who may have read along so far. What they have chosen themselves stays. */
export function notifyFromNowOn(records: Records, reportID: string, accountID: number): void {
    const preference = records.store.getReport(reportID)?.participants?.[accountID]?.notificationPreference;
    if (!preference || preference === NOTIFICATION_PREFERENCE.HIDDEN) {
        setNotificationPreference(records, reportID, accountID, NOTIFICATION_PREFERENCE.ALWAYS);
    }
}

/** Whoever has a chat on their device hears of changes too, without being notified. */
export function readAlong(records: Records, reportID: string): void {
    if (!records.store.isReportMember(reportID, records.accountID)) {
        records.merge(memberKey(COLLECTION.REPORT, reportID), {
            participants: {[records.accountID]: {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN, role: ROLE.MEMBER}},
        });
    }
}
