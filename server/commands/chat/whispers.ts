/*
 * Puts questions to one person in a chat and handles the answers, for mentions of absent people or
 * rooms and for tracked expenses. Each question is an action whispered to the asking account, and
 * its details keep what a later answer needs, such as inviteeAccountIDs, reportNames or
 * transactionID. The commands first go through answer, which refuses a wrong kind or a second
 * answer and stores the resolution. Only then do they invite people or make rooms, working from
 * the stored details and not from the request. answerAboutTrackedExpense settles a question
 * without a button press, finding it by transactionID.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime, parseStoredTime} from '@/common/dbTime';
import type {Report, ReportAction} from '@/types';
import type {SavedAction} from '../../records/ActionStore';
import {buildEvent} from '../../records/builders';
import {getMessage, updateLastMessage} from '../../records/chats/chats';
import {buildRoom} from '../../records/workspaces/workspace';
import {type Call, command, type Step} from '../command';
import {id, oneOf} from '../parameters';
import {Refusal} from '../Refusal';
import {inviteToReport} from './roomMembers';
import {requireFreeRoomNames} from './rooms';

// Questions that the assistant asks one person in a chat, with buttons to answer them.

const {ACTIONS, ACTIONABLE_MENTION_WHISPER_RESOLUTION, ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION, CHAT_TYPE} = CONST.REPORT;
const {ACTIONABLE_MENTION_WHISPER, ACTIONABLE_REPORT_MENTION_WHISPER, ACTIONABLE_TRACK_EXPENSE_WHISPER} = ACTIONS.TYPE;

/**
 * The event is built under CONST.ACCOUNT_ID.DOVETTA, while the caller is the one who is asked.
 * whisperedTo stands after the spread, so nothing in details can change the addressee.
 */
function whisper(call: Call, reportID: string, actionName: ReportAction['actionName'], words: string, details: object, reportActionID?: string): void {
    const action = buildEvent(call.now, CONST.ACCOUNT_ID.DOVETTA, actionName, words, {...details, whisperedTo: [call.accountID]}, reportActionID);
    call.records.addAction(reportID, action);
}

/** Whoever mentions somebody or some room that is not there is asked what to do about it. */
export function askAboutMentions(call: Call, report: Report, html: string): void {
    const {chatType, policyID, reportID} = report;
    const members = call.store.listReportMembers(reportID);
    // The question names their address, which a number alone must not tell.
    const findKnown = (accountID: number) => (call.store.isAcquaintance(call.accountID, accountID) ? call.accounts.find(accountID) : undefined);
    // A mention carries an account number or a login after the @. With accountID="7" only
    // findKnown is asked, even if a login follows; without a number the login is looked up.
    // Whoever is not found becomes an empty list, which flatMap drops, so they do not appear in
    // the question.
    const mentioned = [...html.matchAll(/<mention-user(?: accountID="(\d+)")?>(?:@([^<]+))?</g)].flatMap(
        ([, accountID, login]) => (accountID ? findKnown(Number(accountID)) : call.accounts.findByLogin(login ?? '')) ?? [],
    );
    // The map keeps one entry per accountID, so somebody mentioned once by number and once by
    // login is named once.
    const missing = [...new Map(mentioned.map((account) => [account.accountID, account])).values()].filter(({accountID}) => !members.includes(accountID));
    // Nobody is asked in a chat that has a parent, nor in kinds other than policy rooms and
    // groups.
    if (missing.length > 0 && !report.parentReportID && (chatType === CHAT_TYPE.POLICY_ROOM || chatType === CHAT_TYPE.GROUP)) {
        // Both lists come from missing in the same order, so an address and an account ID at the
        // same index belong together.
        const inviteeEmails = missing.map(({login}) => login);
        whisper(call, reportID, ACTIONABLE_MENTION_WHISPER, `${inviteeEmails.join(', ')} cannot read this chat.`, {
            inviteeAccountIDs: missing.map(({accountID}) => accountID),
            inviteeEmails,
        });
    }
    const rooms = policyID ? call.store.listReportsOfPolicy(policyID).map(({reportName}) => reportName) : [];
    // Names keep their leading # and must equal a reportName of the workspace exactly. With "#a",
    // "#b" and "#a" mentioned and only "#b" existing, the question names "#a" once.
    const reportNames = [...new Set([...html.matchAll(/<mention-report>(#[^<]+)</g)].flatMap(([, name]) => (name && !rooms.includes(name) ? name : [])))];
    if (policyID && reportNames.length > 0) {
        whisper(call, reportID, ACTIONABLE_REPORT_MENTION_WHISPER, `There is no room ${reportNames.join(', ')}.`, {reportNames});
    }
}

/** An expense without a report could go somewhere. */
export function askAboutTrackedExpense(call: Call, reportID: string, transactionID: string, reportActionID: string): void {
    const words = CONST.ACTIONABLE_TRACK_EXPENSE_WHISPER_MESSAGE;
    // Rows of one moment stand in the order of their IDs, and the question belongs beneath its expense.
    const now = getDBTime(parseStoredTime(call.now).getTime() + 1);
    // Only this copy of the call carries the time one millisecond later; the caller's own call.now
    // stays as it was. The transactionID in the details is what answerAboutTrackedExpense searches
    // for.
    whisper({...call, now}, reportID, ACTIONABLE_TRACK_EXPENSE_WHISPER, words, {transactionID}, reportActionID);
}

/** Notes the answer, so that the buttons go on all devices. A question is answered once. */
function answer(call: Step, reportActionID: string, actionName: ReportAction['actionName'], resolution: string): SavedAction {
    const saved = call.records.action(reportActionID);
    const {originalMessage} = saved.action;
    // Details that are no object count as empty, and so as not yet answered.
    const details = typeof originalMessage === 'object' ? originalMessage : {};
    if (saved.action.actionName !== actionName || ('resolution' in details && details.resolution)) {
        throw new Refusal(`Message "${reportActionID}" is no open question of this kind.`);
    }
    // For a question about rooms the resolution goes into originalMessage alone; the other kinds
    // carry it in the message as well.
    const isInMessage = actionName !== ACTIONABLE_REPORT_MENTION_WHISPER;
    call.records.mergeAction(saved, {originalMessage: {resolution}, ...(isInMessage && {message: [{...getMessage(saved.action), resolution}]})});
    // The app has worked out a last message of its own, which may be another whisper.
    updateLastMessage(call.records, saved.reportID);
    // Callers take the reportID and the details of the question from here, to act on the answer.
    return saved;
}

/** The expense has left the personal space, so the question about it is settled, if it was still open. */
export function answerAboutTrackedExpense(call: Step, transactionID: string, resolution: string): void {
    const chatID = call.store.findSelfChat(call.accountID) ?? '';
    // Open means that it concerns this transaction and has no resolution yet. answer would refuse
    // a settled question, so settled ones must be passed over here.
    const isOpen = ({originalMessage: details}: ReportAction) =>
        typeof details === 'object' &&
        'transactionID' in details &&
        details.transactionID === transactionID &&
        !('resolution' in details && details.resolution);
    const question = call.store.actions.listNamed(chatID, ACTIONABLE_TRACK_EXPENSE_WHISPER).find(isOpen);
    // answer refreshes the chat's last message itself. Without an open question that still has to
    // happen, hence the other branch.
    if (question) {
        answer(call, question.reportActionID, ACTIONABLE_TRACK_EXPENSE_WHISPER, resolution);
    } else if (chatID) {
        updateLastMessage(call.records, chatID);
    }
}

export const whisperCommands = [
    command({
        name: WRITE_COMMANDS.RESOLVE_ACTIONABLE_MENTION_WHISPER,
        parameters: {reportActionID: id, resolution: oneOf(...Object.values(ACTIONABLE_MENTION_WHISPER_RESOLUTION))},
        // answer runs before the invitation, so a second press of the button is refused before
        // anybody is invited again.
        run: (call, {reportActionID, resolution}) => {
            const {reportID, action} = answer(call, reportActionID, ACTIONABLE_MENTION_WHISPER, resolution);
            const {originalMessage} = action;
            // Each resolution but NOTHING invites the people. They are those stored with the
            // question, not a list sent by the client.
            if (resolution !== ACTIONABLE_MENTION_WHISPER_RESOLUTION.NOTHING && typeof originalMessage === 'object' && 'inviteeAccountIDs' in originalMessage) {
                inviteToReport(
                    call,
                    reportID,
                    originalMessage.inviteeAccountIDs.map((accountID) => call.accounts.get(accountID)),
                );
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.RESOLVE_ACTIONABLE_REPORT_MENTION_WHISPER,
        parameters: {reportActionID: id, resolution: oneOf(...Object.values(ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION))},
        run: (call, {reportActionID, resolution}) => {
            const {reportID, action} = answer(call, reportActionID, ACTIONABLE_REPORT_MENTION_WHISPER, resolution);
            const {originalMessage} = action;
            const {policyID} = call.records.report(reportID);
            if (
                resolution === ACTIONABLE_REPORT_MENTION_WHISPER_RESOLUTION.CREATE &&
                policyID &&
                typeof originalMessage === 'object' &&
                'reportNames' in originalMessage
            ) {
                const policy = call.records.policy(policyID);
                // requireFreeRoomNames is called once for all names, ahead of the first
                // createReport. Missing names count as an empty list, and then no room is made.
                for (const name of requireFreeRoomNames(call, policyID, originalMessage.reportNames ?? [])) {
                    call.records.createReport(buildRoom(policy, name, [call.accountID], call.now, {ownerAccountID: call.accountID}));
                }
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.DISMISS_TRACK_EXPENSE_ACTIONABLE_WHISPER,
        parameters: {reportActionID: id},
        // There is no choice to send here, so the resolution is fixed. void keeps the saved action
        // from becoming the command's answer.
        run: (call, {reportActionID}) =>
            void answer(call, reportActionID, ACTIONABLE_TRACK_EXPENSE_WHISPER, CONST.REPORT.ACTIONABLE_TRACK_EXPENSE_WHISPER_RESOLUTION.NOTHING),
    }),
];
