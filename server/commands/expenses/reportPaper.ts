/*
 * Lays out a report or an invoice as a sheet of facts, columns, rows and sums, and has it written
 * as a PDF. writeReport chooses the layout by the report's type, and both layouts build on
 * prepare, which turns the expenses into cells in the reader's language. Amounts stay numbers in
 * hundredths until write formats them, so sums are made before that. The reader is the account of
 * the call: the same report can come out differently for two people.
 */
import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {getDayIn} from '@/common/localDay';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils/facts/categories';
import {getCommaSeparatedTagNameWithSanitizedColons} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getShownState} from '@/libs/model/ReportUtils/facts/states';
import {getCreatedDay, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {putInOrder} from '@/libs/model/TransactionUtils/facts/states';
import type {Locale, Report, Transaction} from '@/types';
import {type Cell, type Sheet, writeSheet} from '../../files/paper/writeSheet';
import {toPlainText} from '../../records/chats/toPlainText';
import {describeMerchant} from '../../records/reports/describeMerchant';
import {describePerson, getParties} from '../../records/reports/invoiceParties';
import {formatMoney, getAmountDue, getStoredAmount, policyOf, toShare, toStoredAmount} from '../../records/reports/moneyReports';
import {listExpenses} from '../../records/reports/reportPlaces';
import {STATUS_WORDS} from '../../search/order';
import {formatDay, getLocale, getWords} from '../../words';
import type {Call} from '../command';

const {STATUS_NUM, TYPE} = CONST.REPORT;

/**
 * Leaves out what is empty, so no dot stands alone: "Sales tax" and "8%" give "Sales tax · 8%",
 * and "8%" alone stays "8%".
 */
const join = (...texts: Array<string | undefined>) => texts.filter(Boolean).join(' · ');

/** Its description stands below the merchant, or in their place. */
function describeExpense(expense: Transaction, locale: Locale): Cell {
    const description = toPlainText(expense.comment?.comment ?? '');
    const merchant = describeMerchant(expense, locale);
    // With no merchant to show, the description moves up and is not repeated as a note.
    return merchant ? {text: merchant, note: description} : {text: description};
}

/** When it was sent, by the calendar of its sender: to a customer the invoice's date counts. */
function getDay({now, store}: Call, {created, ownerAccountID = 0, submitted}: Report): string {
    // A report that was not submitted is dated by its creation, and one without either by the
    // present moment. An empty text counts as missing here too.
    return getDayIn(store.getDetails(ownerAccountID).timezone?.selected, parseStoredTime(submitted || created || now).getTime());
}

/** What both kinds of paper say, in the reader's language. */
function prepare(call: Call, report: Report) {
    const {accountID, store} = call;
    const [locale, words] = [getLocale(store, accountID), getWords(store, accountID)];
    const currency = report.currency ?? CONST.CURRENCY.USD;
    // Takes the report's currency unless another is given, as for an expense in its own.
    const write = (hundredths: number, ofCurrency = currency) => formatMoney(hundredths, ofCurrency, locale);
    const expenses = putInOrder(listExpenses(store, report.reportID));
    // Used for an expense's own amount and for its converted one. An expense of 100.00 EUR that
    // counts 108.00 on a report in USD shows the euros as its text and "= $108.00" as the note
    // below.
    const toShown = (expense: Transaction, stored: number) => toStoredAmount(report, toShare(store, report, expense, stored));
    return {
        locale,
        words,
        write,
        expenses: expenses.map((expense) => ({
            expense,
            day: {text: formatDay(getCreatedDay(expense), locale)},
            what: describeExpense(expense, locale),
            amount: {
                text: write(toShown(expense, getStoredAmount(expense)), getCurrency(expense)),
                /** What it counts on its report, when that is kept in another currency. */
                note: expense.convertedAmount ? `= ${write(toShown(expense, expense.convertedAmount))}` : '',
            },
        })),
    };
}

function describeReport(call: Call, report: Report): Sheet {
    const {expenses, locale, words, write} = prepare(call, report);
    const {sheet} = words;
    const {managerID, reportID, reportName = ''} = report;
    // The state comes from getShownState and not from the report itself; if it gives none, the
    // report is called open.
    const {statusNum = STATUS_NUM.OPEN} = getShownState(report);
    // The cells of a row stand in the order of the columns: day, merchant, category with its tag,
    // amount. The fact about the manager is left out when there is none.
    return {
        locale,
        title: reportName,
        sender: {text: policyOf(call, report)?.name ?? ''},
        facts: [
            {name: sheet.from, ...describePerson(call.store, report.ownerAccountID)},
            ...(managerID ? [{name: sheet.to, ...describePerson(call.store, managerID)}] : []),
            {name: sheet.status, text: sheet[STATUS_WORDS[statusNum]]},
            {name: sheet.date, text: formatDay(getDay(call, report), locale)},
            {name: sheet.reportID, text: reportID},
        ],
        columns: [
            {name: sheet.date, share: 5},
            {name: sheet.merchant, share: 10},
            {name: sheet.category, share: 7},
            {name: sheet.amount, share: 6, isAmount: true},
        ],
        rows: expenses.map(({expense, day, what, amount}) => [
            ...[day, what],
            {text: getDecodedCategoryName(expense.category ?? ''), note: getCommaSeparatedTagNameWithSanitizedColons(expense.tag)},
            amount,
        ]),
        sums: [
            {name: sheet.reimbursable, amount: write(getAmountDue(report))},
            {name: sheet.total, amount: write(toStoredAmount(report, report.total ?? 0)), isMain: true},
        ],
    };
}

function describeInvoice(call: Call, report: Report): Sheet {
    const {expenses, locale, words, write} = prepare(call, report);
    const {invoice, sheet} = words;
    // Needed for the tax rates alone. The sender's name comes from getParties, so renaming the
    // workspace doesn't change an invoice that was sent.
    const policy = policyOf(call, report);
    const {customer, sender} = getParties(call.store, report);
    const total = toStoredAmount(report, report.total ?? 0);
    // An invoice is paid as a whole or not at all. A total of $120.50 is thus shown as paid $0.00
    // and due $120.50, and the other way round once it is reimbursed.
    const isPaid = report.statusNum === STATUS_NUM.REIMBURSED;
    // Stays in the currency of the expense, which is why the rows below write it with that
    // currency.
    const taxOf = ({taxAmount = 0}: Transaction) => toStoredAmount(report, taxAmount);
    // Taxes in different currencies have no sum.
    const isInOneCurrency = expenses.every(({expense}) => !expense.convertedAmount);
    // One taxed expense is enough for the column, which then appears in the heads and in all rows.
    const isTaxed = expenses.some(({expense}) => expense.taxAmount);
    // Taxes of 893 and 107 make 1000, shown as $10.00. The sum is made in any case but shown only
    // if no expense was converted and it isn't zero.
    const tax = expenses.reduce((sum, {expense}) => sum + taxOf(expense), 0);
    return {
        locale,
        title: invoice.title,
        sender,
        facts: [
            {name: invoice.customer, ...customer},
            {name: invoice.number, text: report.reportID, note: report.reportName},
            {name: sheet.date, text: formatDay(getDay(call, report), locale)},
        ],
        columns: [
            {name: sheet.date, share: 5},
            {name: sheet.description, share: 12},
            ...(isTaxed ? [{name: sheet.tax, share: 5, isAmount: true}] : []),
            {name: sheet.amount, share: 6, isAmount: true},
        ],
        rows: expenses.map(({expense, day, what, amount}) => {
            // A code that the workspace no longer has, or an expense without one, finds no rate
            // here.
            const rate = policy?.taxRates?.taxes?.[expense.taxCode ?? ''];
            // The value saved with the expense goes before that of the rate, while for the name
            // below the rate goes first and the saved name fills in.
            const {taxName = '', taxValue = rate?.value ?? ''} = expense;
            const taxText = expense.taxAmount ? write(taxOf(expense), getCurrency(expense)) : '';
            // An expense without tax still gets its cell, with an empty text and note, so that the
            // amount stays in its column.
            return [day, what, ...(isTaxed ? [{text: taxText, note: taxText && join(rate?.name ?? taxName, taxValue)}] : []), amount];
        }),
        sums: [
            ...(tax && isInOneCurrency ? [{name: invoice.taxIncluded, amount: write(tax)}] : []),
            {name: sheet.total, amount: write(total), isMain: true},
            {name: sheet.paid, amount: write(isPaid ? total : 0)},
            {name: invoice.amountDue, amount: write(isPaid ? 0 : total), isMain: true},
        ],
    };
}

/** A report's or an invoice's PDF, for accountants and customers. */
export function writeReport(call: Call, report: Report): Uint8Array {
    // Whatever is not an invoice gets the layout of a report.
    return writeSheet(report.type === TYPE.INVOICE ? describeInvoice(call, report) : describeReport(call, report));
}
