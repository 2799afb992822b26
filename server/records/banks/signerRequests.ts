import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {ReportAction} from '@/types';
import type {SavedAction} from '../ActionStore';
import {askAsDovetta} from '../chats/assistant';
import {listRecentActions, updateLastMessage} from '../chats/chats';
import type {Records} from '../Records';
import type {BankSetUp} from './bankSetUps';

const {REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED} = CONST.REPORT.ACTIONS.TYPE;

/** Dovetta asks a director for the details that a bank wants. @param assistant the records as Dovetta changes them */
export function askDirector(assistant: Records, accountID: number, {achData}: BankSetUp, memberName: string, now: string): void {
    const {accountNumber = '', bankAccountID, country = '', currency = '', policyID} = achData;
    const details = {bankAccountLastFour: accountNumber.slice(-4), currency, country, policyID, bankAccountID: String(bankAccountID), memberName};
    const words = `${memberName} connects a business bank account and needs the details of a director.`;
    askAsDovetta(assistant, accountID, REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED, words, details, now);
}

function listOpenRequests(records: Records, accountID: number, bankAccountID: number): SavedAction[] {
    const reportID = records.store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    const isOpen = ({actionName, originalMessage}: ReportAction) => {
        const request = Object(originalMessage);
        const isRequest = actionName === REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED && !Reflect.get(request, 'completed');
        return isRequest && Reflect.get(request, 'bankAccountID') === String(bankAccountID);
    };
    return (reportID ? listRecentActions(records, reportID) : []).filter(isOpen).map((action) => ({reportID, action}));
}

/** The director has answered, here or by the link of their mail. @param records those of the director */
export function noteDirectorAnswered(records: Records, bankAccountID: number): void {
    for (const request of listOpenRequests(records, records.accountID, bankAccountID)) {
        records.mergeAction(request, {originalMessage: {...Object(request.action.originalMessage), completed: true}});
    }
}

/** Nobody waits for these people any more: others were named, or the set-up is over. @param assistant the records as Dovetta changes them */
export function withdrawRequests(assistant: Records, {bankAccountID}: BankSetUp['achData'], emails: readonly unknown[]): void {
    for (const email of emails) {
        const director = typeof email === 'string' ? assistant.store.accounts.findByLogin(email) : undefined;
        for (const request of director ? listOpenRequests(assistant, director.accountID, bankAccountID) : []) {
            assistant.removeAction(request);
            updateLastMessage(assistant, request.reportID);
        }
    }
}
