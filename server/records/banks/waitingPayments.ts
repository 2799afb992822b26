import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {buildEvent} from '../builders';
import {getNextTime} from '../chats/chats';
import type {Records} from '../Records';
import {moveExpenseReport} from '../reports/expenseReports';
import {waitsForPayee} from './transfers';

/** Tells somebody who was paid that they need an account, or a wallet, to receive it. An invoice tells that by itself. */
export function askForAccount(records: Records, reportID: string, payerID: number, paymentType: string, now: string): void {
    const report = records.store.getReport(reportID);
    if (!report || report.type === CONST.REPORT.TYPE.INVOICE || !waitsForPayee(records.store, reportID)) {
        return;
    }
    const {managerID, stateNum, statusNum}: Report = report;
    const place = paymentType === CONST.IOU.PAYMENT_TYPE.LEDGERRA ? 'enable their wallet' : 'add a bank account';
    const words = `started payment, but is waiting for the submitter to ${place}`;
    const action = buildEvent(getNextTime(records, reportID, now), payerID, CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_QUEUED, words, {paymentType});
    moveExpenseReport(records, report, {managerID, stateNum, statusNum, isWaitingOnBankAccount: true}, action);
}
