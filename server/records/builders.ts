import {randomInt} from 'node:crypto';
import {CONST} from '@/CONST';
import type {Participants, Report, ReportAction} from '@/types';
import {toPlainText} from './chats/toPlainText';

const {ACTIONS, CHAT_TYPE, MESSAGE, NOTIFICATION_PREFERENCE, ROLE, TYPE} = CONST.REPORT;

/** IDs of reports, messages and expenses: decimal texts of up to 64 bits, too long for a number. */
export function createID(): string {
    return `${randomInt(1e9, 9e9)}${String(randomInt(1e9)).padStart(9, '0')}`.slice(0, 18);
}

/** The first action of every report. */
export function buildCreatedAction(created: string, actorAccountID: number, reportActionID: string = createID()): ReportAction {
    return {
        reportActionID,
        actionName: ACTIONS.TYPE.CREATED,
        actorAccountID,
        created,
        lastModified: created,
        message: [{type: MESSAGE.TYPE.TEXT, style: 'strong', text: 'created this report'}],
        shouldShow: true,
    };
}

export function buildComment(
    created: string,
    actorAccountID: number,
    html: string,
    text: string = toPlainText(html),
    reportActionID: string = createID(),
): ReportAction {
    return {
        reportActionID,
        actionName: ACTIONS.TYPE.ADD_COMMENT,
        actorAccountID,
        created,
        lastModified: created,
        message: [{type: MESSAGE.TYPE.COMMENT, html, text, isEdited: false, whisperedTo: [], reactions: []}],
        originalMessage: {html, lastModified: created, whisperedTo: []},
        shouldShow: true,
    };
}

/** An entry of a chat's history about something that happened. The words are plain text. */
export function buildEvent(
    created: string,
    actorAccountID: number,
    actionName: ReportAction['actionName'],
    words: string,
    details?: object,
    reportActionID?: string,
): ReportAction {
    const action: ReportAction = {...buildComment(created, actorAccountID, escapeHTML(words), words, reportActionID), actionName};
    if (details && 'whisperedTo' in details) {
        // The app believes the message before the details, and a comment's says that everybody sees it.
        action.message = [{type: MESSAGE.TYPE.COMMENT, html: escapeHTML(words), text: words}];
    }
    return details ? {...action, originalMessage: details} : action;
}

type ChatFields = Partial<Omit<Report, 'participants' | 'reportID'>> & {reportID?: string};

export function buildChat(created: string, accountIDs: number[], {reportID = createID(), ...fields}: ChatFields = {}): Report {
    const preference = NOTIFICATION_PREFERENCE.ALWAYS;
    const participants: Participants = Object.fromEntries(
        accountIDs.map((accountID) => [accountID, {notificationPreference: preference, role: accountID === fields.ownerAccountID ? ROLE.ADMIN : ROLE.MEMBER}]),
    );
    return {
        reportID,
        type: TYPE.CHAT,
        reportName: '',
        created,
        participants,
        ownerAccountID: CONST.REPORT.OWNER_ACCOUNT_ID_FAKE,
        lastVisibleActionCreated: created,
        lastMessageText: '',
        ...fields,
    };
}

/** The chat in which everybody keeps notes for themselves. */
export function buildSelfChat(created: string, accountID: number): Report {
    return buildChat(created, [accountID], {chatType: CHAT_TYPE.SELF_DM, ownerAccountID: accountID});
}

export function escapeHTML(text: string): string {
    return text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
