/*
 * Works out what stands between somebody and closing their account, as translated sentences ready
 * to show. It reads wallet, reports, workspaces and the subscription bill from the local records
 * at the time of the call and changes none of them. Reports are sorted into groups by who owes and
 * what they wait for, each group is summed up, and a group without a positive amount yields no
 * sentence.
 */
import {CONST} from '@/CONST';
import {formatSums} from '@/hooks/workspace/sumUpOpenReports';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Translate} from '@/languages';
import {getCardForSubscriptionBilling} from '@/libs/model/CardUtils';
import {isRunByOwnerAlone} from '@/libs/model/PolicyUtils';
import {
    getMoneyRequestSpendBreakdown,
    isCurrentUserInvoiceReceiver,
    isIndividualInvoiceRoom,
    isOpenReport,
    isPaid,
    isProcessingReport,
    isReportIDArchived,
    isUnsettledReport,
} from '@/libs/model/ReportUtils';
import {getAmountOwed} from '@/libs/model/SubscriptionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfType} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Report} from '@/types';

/** `obstacles` have to be seen to first. What is only owed would be lost. */
export type WhatIsLeft = {obstacles: string[]; debts: string[]};

/** What people pay each other, without what a company has paid itself. */
const sumUp = (reports: readonly Report[]): string | undefined => {
    // Reports may be in different currencies, so each amount keeps its own and the adding up is
    // left to `formatSums`. Amounts of 5000, 0 and -200 leave just the 5000, and if none is above
    // zero the result is undefined, which callers take as nothing to say.
    const amounts = reports.map((report) => ({amount: getMoneyRequestSpendBreakdown(report).reimbursableSpend, currency: report.currency}));
    const due = amounts.filter(({amount}) => amount > 0);
    return due.length > 0 ? formatSums(due) : undefined;
};

/** Those to a business are for whoever runs it next. */
function isOwnUnpaidInvoice(invoice: Report): boolean {
    // The room, not the invoice, tells who receives it, so it is looked up first.
    const room = getReport(invoice.chatReportID);
    return isProcessingReport(invoice) && isIndividualInvoiceRoom(room) && isCurrentUserInvoiceReceiver(room) && !isReportIDArchived(room?.reportID);
}

/** Names everything that somebody would lose, or leave behind, with their account. */
export function describeWhatIsLeft(translate: Translate): WhatIsLeft {
    const accountID = getCurrentUserAccountID();
    // Somebody without a wallet has a balance of 0 and so meets no obstacle here.
    const balance = Korund.get(KORUNDKEYS.USER_WALLET)?.currentBalance ?? 0;
    const bill = getAmountOwed();
    const own = [...getReportsOfType(CONST.REPORT.TYPE.EXPENSE), ...getReportsOfType(CONST.REPORT.TYPE.IOU)].filter(
        ({ownerAccountID}) => ownerAccountID === accountID,
    );
    // An IOU is due until it is paid. An expense report is due while open, or while it counts as
    // unsettled under the policy it belongs to.
    const isDue = (report: Report) =>
        report.type === CONST.REPORT.TYPE.IOU ? !isPaid(report) : isOpenReport(report) || isUnsettledReport(report, getPolicy(report.policyID));
    // Money waiting for a bank account is an obstacle, other money owed to the person is a debt.
    // The opposite tests on `isWaitingOnBankAccount` keep a report from being counted in both.
    const waiting = sumUp(own.filter(({isWaitingOnBankAccount}) => isWaitingOnBankAccount));
    const owedToYou = sumUp(own.filter((report) => !report.isWaitingOnBankAccount && isDue(report)));
    // Here the person is the manager of the IOU, the side that pays. In `own` they are the owner,
    // the side that is paid.
    const debts = getReportsOfType(CONST.REPORT.TYPE.IOU).filter((report) => report.managerID === accountID && !isPaid(report));
    const owedByYou = sumUp([...debts, ...getReportsOfType(CONST.REPORT.TYPE.INVOICE).filter(isOwnUnpaidInvoice)]);
    // `flatMap` filters and maps at once: an empty array adds nothing, a name adds one entry.
    const workspaces = Object.values(getAllPolicies()).flatMap((policy) =>
        policy?.ownerAccountID === accountID && isRunByOwnerAlone(policy) ? policy.name : [],
    );
    // Undefined without a billing card, and passed on like that when the bill is formatted.
    const billingCurrency = getCardForSubscriptionBilling(Korund.get(KORUNDKEYS.FUND_LIST))?.accountData?.currency;
    // A single obstacle is enough to disable the submit button of the page. The wallet is
    // formatted in US dollars, the bill in the currency of the billing card.
    return {
        obstacles: [
            ...(balance > 0 ? [translate('closeAccountPage.inWallet', {amount: convertToDisplayString(balance, CONST.CURRENCY.USD)})] : []),
            ...(waiting ? [translate('closeAccountPage.waitingForYou', {amount: waiting})] : []),
            ...workspaces.map((name) => translate('closeAccountPage.onlyYouRun', {name})),
        ],
        debts: [
            ...(owedToYou ? [translate('closeAccountPage.owedToYou', {amount: owedToYou})] : []),
            ...(owedByYou ? [translate('closeAccountPage.owedByYou', {amount: owedByYou})] : []),
            ...(bill > 0 ? [translate('closeAccountPage.unpaidBill', {amount: convertToDisplayString(bill, billingCurrency)})] : []),
        ],
    };
}
