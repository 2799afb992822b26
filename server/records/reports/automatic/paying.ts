import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {hasCreditBankAccount} from '@/libs/model/BankAccountUtils/facts/accounts';
import {isCurrencySupportedForDirectReimbursement} from '@/libs/model/PolicyUtils/facts/currencies';
import {getPayer} from '@/libs/model/PolicyUtils/facts/workflow';
import {getPaidState} from '@/libs/model/ReportUtils/facts/steps';
import type {Policy, Report} from '@/types';
import {sendPayment} from '../../banks/transfers';
import {askForAccount} from '../../banks/waitingPayments';
import {createID} from '../../builders';
import {getNextTime} from '../../chats/chats';
import type {Records} from '../../Records';
import {buildPayment} from '../expenseReports';
import {getAmountDue} from '../moneyReports';
import {getSize} from '../reportApprovals';
import {listExpenses} from '../reportPlaces';
import {isPaidByCardToo, isUnsettled} from './doubts';
import {getLimitsSince} from './limits';
import {takeStep} from './takeStep';

const {VBBA} = CONST.IOU.PAYMENT_TYPE;

/** Whoever has closed their account can't add a bank account any more: somebody pays them in another way. */
const isReachable = ({store}: Records, {ownerAccountID = 0}: Report) =>
    !store.accounts.get(ownerAccountID).isClosed || hasCreditBankAccount(store.getOwn(ownerAccountID, KORUNDKEYS.BANK_ACCOUNT_LIST));

export function payByItself(records: Records, report: Report, policy: Policy, now: string): void {
    const {store} = records;
    const isSmall = getAmountDue(report) > 0 && getSize(report, policy) <= getLimitsSince(store, policy, report.approved).payment;
    const isSettled = !listExpenses(store, report.reportID).some((expense) => isUnsettled(records, expense) || isPaidByCardToo(records, report, expense));
    if (!isSmall || !isSettled || !isReachable(records, report) || !isCurrencySupportedForDirectReimbursement(report.currency ?? '')) {
        return;
    }
    const payer = {accountID: records.accountIDOf(getPayer(policy)), now: getNextTime(records, report.reportID, now)};
    if (store.accounts.get(payer.accountID).isLocked) {
        return;
    }
    const move = {...getPaidState(VBBA), isWaitingOnBankAccount: false, isCancelledIOU: false};
    takeStep(records, report, move, buildPayment(payer, report, VBBA, createID()), {automaticAction: true});
    sendPayment(records, report, payer.accountID, VBBA, now);
    askForAccount(records, report.reportID, payer.accountID, VBBA, now);
}
