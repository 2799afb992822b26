/*
 * Answers requests to open, page through, search, pin and mark chats, and makes new chats and
 * threads. The handlers work on a call, which carries the store, the caller's records, the account
 * and the time. Opening has the longest path: an ID that has no report yet can lead to createChat,
 * which first looks for a chat or thread to reuse, while a known one leads to a page sized by the
 * unread messages. The two commands that take a reading time from the app share setReadTime, which
 * caps it.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import type {Report} from '@/types';
import {isLogin} from '../../accounts/logins';
import {createError} from '../../accounts/SignIn';
import type {SavedAction} from '../../records/ActionStore';
import {isOnlyVisiting} from '../../records/access';
import {buildChat} from '../../records/builders';
import {readAlong, setNotificationPreference} from '../../records/chats/chats';
import {describeAncestors, describeMessages, describePeople, describeReport, PAGE_SIZE} from '../../records/views';
import {type Answer, type Call, command} from '../command';
import {file, flag, id, oneOf, optional, text, textList, time, type Upload} from '../parameters';
import {Refusal} from '../Refusal';

const {COLLECTION} = KORUNDKEYS;
const {CHAT_TYPE, NOTIFICATION_PREFERENCE} = CONST.REPORT;
/**
 * Caps people and reports separately, so one search answers with at most 50 of each.
 */
const MOST_SEARCH_RESULTS = 50;

type NewReport = {
    reportID: string;
    createdReportActionID: string;
    emailList?: string[];
    accountIDList?: number[];
    parentReportActionID?: string;
    /** In place of the action, of which the app may not know. */
    transactionID?: string;
    reportName?: string;
    isGroupChat?: boolean;
    /** The picture of a group. */
    file?: Upload;
};

/** A chat between the same people, as nobody wants two of them. Rooms, threads and groups may repeat. */
export function findChatOf(call: Call, accountIDs: number[]): Report | undefined {
    // The set drops repeated IDs, so that its size can be held against the number of members.
    const wanted = new Set(accountIDs);
    return call.store
        .listReportsOf(call.accountID)
        .filter((reportID) => {
            const members = call.store.listReportMembers(reportID);
            // Equal size plus full containment means the same people, whatever the order: {101,
            // 104} matches the members [104, 101], but neither [101] nor [101, 104, 105].
            return members.length === wanted.size && members.every((accountID) => wanted.has(accountID));
        })
        .map((reportID) => call.store.getReport(reportID))
        .find((report) => report?.type === CONST.REPORT.TYPE.CHAT && !report.parentReportID && (!report.chatType || report.chatType === CHAT_TYPE.SELF_DM));
}

/** What a thread hangs below: the named action, or the one that tells of the named expense. */
function findParent(call: Call, {parentReportActionID, transactionID}: NewReport): SavedAction | undefined {
    // The ID '0' counts as no parent and falls through to the expense. A real action ID wins over
    // a transactionID when both are given.
    if (parentReportActionID && parentReportActionID !== '0') {
        return call.records.action(parentReportActionID);
    }
    return transactionID ? call.store.findActionOfExpense(call.records.transaction(transactionID).transactionID) : undefined;
}

/** Makes the chat or thread that the app has shown already, under the IDs that the app has given it. */
function createChat(call: Call, request: NewReport): Answer {
    const {createdReportActionID, emailList = [], accountIDList = [], isGroupChat = false, reportID} = request;
    // Entries that are no login are dropped without an error, so one bad address doesn't stop the
    // chat from being made.
    const invited = emailList.filter(isLogin).map((login) => call.accounts.ensure(login).accountID);
    // Unlike a login, a bare account ID counts only if the caller is already acquainted with that
    // person; other IDs are left out silently.
    const known = accountIDList.filter((accountID) => call.store.isAcquaintance(call.accountID, accountID));
    // The caller is put in here, so requests needn't name them. With caller 104, invited 101 and
    // known 101, the members are [104, 101].
    const members = [...new Set([call.accountID, ...invited, ...known])];
    const parent = findParent(call, request);
    // A function rather than a value, because it reads the action anew: called at the end, it
    // includes the childReportID that has been merged by then.
    const describeParent = () =>
        parent ? describeMessages(call.store, call.accountID, parent.reportID, [call.records.action(parent.action.reportActionID).action]) : [];
    // A parent leads to the thread it already has, a group is made anew each time, and anything
    // else is looked up by its exact members.
    const existing = parent || isGroupChat ? parent?.action.childReportID : findChatOf(call, members)?.reportID;
    // A childReportID without a report in the store counts as no thread. A new one is made then,
    // and its ID replaces the old one in the parent action.
    if (existing && call.store.getReport(existing)) {
        // A task's card can stand in a chat whose people don't all have the task.
        call.records.report(existing);
        // The requested ID gets just a pointer to the real chat. If the app asked for 5 and 3
        // exists, report 5 gets preexistingReportID 3, and report 3 is described in full.
        return {
            korundData: [
                mergeUpdate(memberKey(COLLECTION.REPORT, reportID), {preexistingReportID: existing}),
                ...describeParent(),
                ...describeReport(call.store, call.accountID, existing),
            ],
        };
    }
    // From here on a new chat is certain, and a thread needs its parent's report to copy the
    // workspace and the kind of chat from.
    const parentReport = parent && call.records.report(parent.reportID);
    const isVisit = !!parent && isOnlyVisiting(call.store, call.accountID, parent.reportID);
    // A thread starts with the caller and the author of the parent message. Caller 101 answering
    // 104 gives [101, 104]; answering oneself gives [101] once the set below has removed the
    // repeat. Somebody only visiting the parent's chat is not put in for opening the thread.
    const inThread = [...(isVisit ? [] : [call.accountID]), parent?.action.actorAccountID ?? call.accountID];
    // The spreads at the end win: with a parent, its chat type replaces that of a group. A thread
    // below a self DM gets no chat type from there, and chatReportID is set only where the parent
    // action is an IOU.
    const chat = buildChat(call.now, parent ? [...new Set(inThread)] : members, {
        reportID,
        reportName: request.reportName ?? '',
        ...(isGroupChat && {chatType: CHAT_TYPE.GROUP, ownerAccountID: call.accountID}),
        ...(isGroupChat && request.file && {avatarUrl: `/${call.files.save(request.file, call.accountID, 'everybody')}`}),
        ...(parentReport && {
            parentReportID: parentReport.reportID,
            parentReportActionID: parent?.action.reportActionID,
            ...(parent?.action.actionName === CONST.REPORT.ACTIONS.TYPE.IOU && {chatReportID: parentReport.reportID}),
            ...(parentReport.chatType !== CHAT_TYPE.SELF_DM && {chatType: parentReport.chatType}),
            policyID: parentReport.policyID,
            oldPolicyName: parentReport.policyName ?? undefined,
        }),
    });
    if (isVisit) {
        // Visitors are kept in the store, apart from the participants, just as OPEN_REPORT does it
        // for a chat that exists.
        call.store.addVisitor(reportID, call.accountID);
    } else if (parent && parent.action.actorAccountID !== call.accountID) {
        // Looking into a thread is not following it.
        chat.participants = {...chat.participants, [call.accountID]: {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN, role: CONST.REPORT.ROLE.MEMBER}};
    }
    // The participants have to be settled before this line, as the chat is handed over to the
    // records here.
    call.records.createReport(chat, [], createdReportActionID);
    // Whoever makes a chat has read it up to this moment, so its first action doesn't show as
    // unread to them.
    call.records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime: call.now});
    if (parent) {
        // This link is what a later request with the same parent finds as childReportID. Without
        // it, each reply would start another thread.
        call.records.mergeAction(parent, {childReportID: reportID, childType: CONST.REPORT.TYPE.CHAT});
    }
    // A chat made just now has no further pages in either direction, so both flags are known
    // without reading one.
    return {korundData: [...describeParent(), ...describeReport(call.store, call.accountID, reportID)], hasOlderActions: false, hasNewerActions: false};
}

/**
 * Shared by the two paging commands. The result of records.report is dropped: the call stands
 * first so that a report the caller can't have is refused before its messages are read.
 */
function readPage(call: Call, reportID: string, cursorID: string, direction: 'older' | 'newer'): Answer {
    call.records.report(reportID);
    const page = call.store.actions.readPage(reportID, PAGE_SIZE, cursorID, direction);
    // The answer carries the flag for the direction that was read and says nothing about the other
    // end of the chat.
    return {
        korundData: describeMessages(call.store, call.accountID, reportID, page.actions),
        ...(direction === 'older' ? {hasOlderActions: page.hasOlderActions} : {hasNewerActions: page.hasNewerActions}),
    };
}

/** The mark by which the app shows its page for what is not there. */
function refuseUnseen(reportID: string): Refusal {
    // Takes message and code from the ordinary refusal and adds an update for the requested ID, so
    // that app and caller get the same wording.
    const {message, jsonCode} = Refusal.notFound('report', reportID);
    return new Refusal(message, {jsonCode, korundData: [mergeUpdate(memberKey(COLLECTION.REPORT, reportID), {errorFields: {notFound: createError(message)}})]});
}

/**
 * How many messages that were read already are shown above the first unread one.
 */
const READ_CONTEXT_SIZE = 20;
const LARGEST_PAGE_SIZE = 1000;

/** A chat opens at its first unread message, so the first page reaches back to a little before that. */
function getFirstPageSize({store, accountID}: Call, reportID: string): number {
    // The time is the caller's own, so two members of one chat can get first pages of different
    // sizes. Without a time nothing is counted as unread.
    const lastReadTime = store.getOwn(accountID, memberKey(COLLECTION.REPORT, reportID))?.lastReadTime;
    const unreadCount = lastReadTime ? store.actions.countSince(reportID, lastReadTime) : 0;
    // With 300 unread the page holds 320, unless PAGE_SIZE is larger. With 990 it is cut from 1010
    // to 1000, which leaves 10 messages of context.
    return Math.min(LARGEST_PAGE_SIZE, Math.max(PAGE_SIZE, unreadCount + READ_CONTEXT_SIZE));
}

/** The clock of a device may be ahead. What is written from now on is unread all the same. */
function setReadTime({now, records}: Call, reportID: string, lastReadTime: string): void {
    const {lastVisibleActionCreated = ''} = records.report(reportID);
    // The last message may bear a later time than now, and it must still be possible to mark that
    // one as read. The comparison is between strings, which relies on all times having the same
    // sortable format.
    const latest = lastVisibleActionCreated > now ? lastVisibleActionCreated : now;
    // If it is 12:00 and the last message came at 11:58, a device's 12:05 is stored as 12:00,
    // while 11:50 is kept as it is.
    records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime: lastReadTime < latest ? lastReadTime : latest});
}

/**
 * The commands with isForVisitors, opening and the two for paging, can be sent by somebody without
 * an account of their own. The others leave it out.
 */
export const reportCommands = [
    command({
        name: WRITE_COMMANDS.OPEN_REPORT,
        parameters: {
            reportID: id,
            /** A message to open the chat at. */
            reportActionID: optional(id),
            // Only for a chat that is being made
            createdReportActionID: optional(id),
            emailList: optional(textList),
            accountIDList: optional(textList),
            parentReportActionID: optional(id),
            transactionID: optional(id),
            reportName: optional(text),
            chatType: optional(text),
            file: optional(file),
        },
        knownBy: 'createdReportActionID',
        isForVisitors: true,
        // Asked for callers who have no session yet. An unknown reportID compares undefined with
        // PUBLIC and is thus not admitted.
        admitsVisitor: (store, {reportID}) => store.getReport(reportID)?.visibility === CONST.REPORT.VISIBILITY.PUBLIC,
        run: (call, parameters) => {
            const {reportID, reportActionID, createdReportActionID, accountIDList, chatType} = parameters;
            // Once a report exists under the ID, createdReportActionID no longer makes anything
            // and the chat is simply opened. Visitors can't make chats at all.
            if (createdReportActionID && !call.store.getReport(reportID) && call.token.kind !== 'visitor') {
                // Account IDs arrive as text and become numbers here, as createChat compares them
                // with numeric ones. Of the chat types, only that of a group is heeded.
                return createChat(call, {
                    ...parameters,
                    createdReportActionID,
                    isGroupChat: chatType === CHAT_TYPE.GROUP,
                    accountIDList: accountIDList?.map(Number),
                });
            }
            // Asked before records.report, so that the refusal carries the notFound mark for the
            // app.
            if (!call.records.canRead(reportID)) {
                throw refuseUnseen(reportID);
            }
            const report = call.records.report(reportID);
            if (isOnlyVisiting(call.store, call.accountID, reportID)) {
                // Visiting and reading along are both noted before the answer is put together
                // below.
                call.store.addVisitor(reportID, call.accountID);
            } else {
                readAlong(call.records, reportID);
            }
            // A named message is the place to open at, so the unread ones don't matter and a usual
            // page is enough.
            const page = call.store.actions.readPage(report.reportID, reportActionID ? PAGE_SIZE : getFirstPageSize(call, reportID), reportActionID);
            return {
                korundData: [...describeReport(call.store, call.accountID, reportID, page), ...describeAncestors(call.store, call.accountID, reportID)],
                hasOlderActions: page.hasOlderActions,
                hasNewerActions: page.hasNewerActions,
            };
        },
    }),

    command({
        name: READ_COMMANDS.GET_OLDER_ACTIONS,
        parameters: {reportID: id, reportActionID: id},
        isForVisitors: true,
        // The given action is the cursor from which the page reaches back.
        run: (call, {reportID, reportActionID}) => readPage(call, reportID, reportActionID, 'older'),
    }),

    command({
        name: READ_COMMANDS.GET_NEWER_ACTIONS,
        parameters: {reportID: id, reportActionID: id},
        isForVisitors: true,
        run: (call, {reportID, reportActionID}) => readPage(call, reportID, reportActionID, 'newer'),
    }),

    command({
        name: READ_COMMANDS.SEARCH_FOR_REPORTS,
        parameters: {searchInput: optional(text)},
        run: (call, {searchInput = ''}) => {
            const words = StringUtils.normalize(searchInput).split(/\s+/);
            // Each word has to occur somewhere, in any order and also inside longer words: "lunch
            // stu" finds "Studio lunch". For people, the line break keeps a login's end from
            // running into the name.
            const isWanted = (name: string) => words.every((word) => StringUtils.normalize(name).includes(word));
            const acquaintances = call.store
                .listDetails(call.store.listAcquaintances(call.accountID))
                .filter(({login = '', displayName = ''}) => isWanted(`${login}\n${displayName}`));
            // Strangers are found by their whole login only.
            const typedLogin = searchInput.toLowerCase();
            const stranger = isLogin(typedLogin) ? call.accounts.findByLogin(typedLogin) : undefined;
            // The stranger stands last, so matching acquaintances have precedence when the list is
            // cut to 50.
            const found = [...acquaintances.map(({accountID}) => accountID), ...(stranger ? [stranger.accountID] : [])].slice(0, MOST_SEARCH_RESULTS);
            // A report is found by its name or by its people. The keys of participants are
            // strings, hence the conversion before they are compared with the numeric IDs in
            // found.
            const reports = call.store
                .listReportsFor(call.accountID)
                .filter(
                    (report) =>
                        isWanted(report.reportName ?? '') || Object.keys(report.participants ?? {}).some((accountID) => found.includes(Number(accountID))),
                )
                .slice(0, MOST_SEARCH_RESULTS);
            return {
                korundData: [
                    describePeople(call.store, found),
                    ...reports.map((report) => ({korundMethod: 'merge', key: memberKey(COLLECTION.REPORT, report.reportID), value: report}) as const),
                ],
            };
        },
    }),

    command({
        name: READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION,
        parameters: {query: optional(text), policyID: id},
        run: (call, {query = '', policyID}) => {
            // Called for its refusal alone: a workspace that the caller can't have ends the search
            // here.
            call.records.policy(policyID);
            const wanted = query.toLowerCase();
            // The workspace's list isn't limited to the caller's chats, so canRead sorts out the
            // rooms they may not see. Capitals don't matter: "DES" finds "#design".
            const rooms = call.store
                .listReportsOfPolicy(policyID)
                .filter(
                    ({reportName = '', reportID}) =>
                        reportName.startsWith(CONST.POLICY.ROOM_PREFIX) && reportName.toLowerCase().includes(wanted) && call.records.canRead(reportID),
                );
            return {korundData: rooms.map((report) => ({korundMethod: 'merge', key: memberKey(COLLECTION.REPORT, report.reportID), value: report}) as const)};
        },
    }),

    command({
        name: WRITE_COMMANDS.TOGGLE_PINNED_CHAT,
        parameters: {reportID: id, pinnedValue: flag},
        // The ID is taken from the record instead of the parameter, so a report that is refused
        // can't get an entry among the caller's own data.
        run: ({records}, {reportID, pinnedValue}) => records.mergeOwn(memberKey(COLLECTION.REPORT, records.report(reportID).reportID), {isPinned: pinnedValue}),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE,
        parameters: {reportID: id, notificationPreference: oneOf(...Object.values(NOTIFICATION_PREFERENCE))},
        run: ({accountID, records}, {reportID, notificationPreference}) =>
            setNotificationPreference(records, records.report(reportID).reportID, accountID, notificationPreference),
    }),

    command({
        name: WRITE_COMMANDS.READ_NEWEST_ACTION,
        parameters: {reportID: id, lastReadTime: time},
        run: (call, {reportID, lastReadTime}) => {
            // A reading that has waited on a device doesn't undo a later one.
            const known = call.records.report(reportID).lastReadTime ?? '';
            // The later of both times wins: with 10:00 known, a delayed 09:00 changes nothing.
            setReadTime(call, reportID, [known, lastReadTime].sort().at(-1) ?? '');
        },
    }),

    command({
        name: WRITE_COMMANDS.MARK_AS_UNREAD,
        parameters: {reportID: id, lastReadTime: time, reportActionID: optional(id)},
        // Doesn't look at the known time, since marking as unread has to move it back.
        run: (call, {reportID, lastReadTime}) => setReadTime(call, reportID, lastReadTime),
    }),

    command({
        name: WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ,
        parameters: {reportIDList: textList},
        run: ({now, records}, {reportIDList}) => {
            for (const reportID of reportIDList) {
                // Needs no setReadTime, as the time is the server's own and not that of a device.
                records.mergeOwn(memberKey(COLLECTION.REPORT, records.report(reportID).reportID), {lastReadTime: now});
            }
        },
    }),
];
