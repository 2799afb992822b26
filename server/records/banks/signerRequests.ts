import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {askAsDovetta} from '../chats/assistant';
import {listRecentActions} from '../chats/chats';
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

/** They have answered, here or by the link of their mail. @param records those of the director */
export function noteDirectorAnswered(records: Records, bankAccountID: number): void {
    const reportID = records.store.getOwn(records.accountID, KORUNDKEYS.DOVETTA_REPORT_ID);
    for (const action of reportID ? listRecentActions(records, reportID) : []) {
        const request = Object(action.originalMessage);
        const isOpen = action.actionName === REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED && !Reflect.get(request, 'completed');
        if (reportID && isOpen && Reflect.get(request, 'bankAccountID') === String(bankAccountID)) {
            records.mergeAction({reportID, action}, {originalMessage: {...request, completed: true}});
        }
    }
}
