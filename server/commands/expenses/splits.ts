import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {divideEvenly} from '@/libs/model/IOURequestUtils/facts/billShares';
import {getIncludedTax, getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Transaction} from '@/types';
import {makeUpScan, SCAN_DURATION_MS, scanLater} from '../../outside/receiptReader';
import {policyOf} from '../../records/reports/moneyReports';
import {type Answer, type Call, command} from '../command';
import {day, file, id, optional, type ParametersOf, text} from '../parameters';
import {Refusal} from '../Refusal';
import {checkShares, listDebtors, openBill, shareList, shareOut, splitBill} from './billSteps';
import {enteredFields} from './expenseFields';
import {splitExpense, splitParameters} from './expenseParts';
import {answerWith} from './newExpenses';

const {OPEN, SCAN_COMPLETE, SCANNING} = CONST.IOU.RECEIPT_STATE;

const {attendees, receipt, taxValue, ...billFields} = enteredFields;
const {amount, created, merchant, ...fieldsBeforeScan} = billFields;
const billIDs = {transactionID: id, reportActionID: id, createdReportActionID: optional(id), chatType: optional(text), splits: shareList};
const completion = {...billFields, transactionID: id, splits: shareList};

function findChatOfBill(call: Call, bill: Transaction) {
    return {chat: call.records.reportToWriteIn(bill.comment?.splits?.[0]?.chatReportID ?? '')};
}

/** Just before `scanLater` would leave the bill to its payer, which it does when this fails or the server has been restarted. */
function shareAfterScan(call: Call, transactionID: string): void {
    call.later(SCAN_DURATION_MS - 100, (recordsOf, now) => {
        const bill = call.store.getTransaction(transactionID);
        if (bill?.receipt?.state !== SCANNING) {
            return;
        }
        const then = {...call, now, recordsOf, records: recordsOf(call.accountID)};
        const place = findChatOfBill(then, bill);
        const read = {...bill, ...makeUpScan(bill.currency), receipt: {...bill.receipt, state: SCAN_COMPLETE}};
        const taxAmount = getIncludedTax(getTaxValue(policyOf(then, place.chat), bill, bill.taxCode), read.amount, read.currency);
        shareOut(then, place, {...read, taxAmount}, divideEvenly(read.amount, bill.comment?.splits?.length ?? 1, bill.currency));
    });
}

function completeBill(call: Call, {transactionID, splits, comment = '', ...typed}: ParametersOf<typeof completion>): Answer {
    const bill = call.records.transaction(transactionID);
    const [payer, ...others] = bill.comment?.splits ?? [];
    if (payer?.accountID !== call.accountID || payer.amount !== undefined) {
        throw Refusal.notAllowed(`Expense "${transactionID}" is no bill of yours that waits to be shared out.`);
    }
    const debtors = listDebtors(call, splits);
    if (splits.length !== others.length + 1 || others.some(({accountID}, index) => accountID !== debtors[index]) || !typed.amount) {
        throw new Refusal('A scanned bill needs an amount, and is shared by those with whom it was begun.');
    }
    const {category = '', tag = '', taxCode = ''} = typed;
    const finished = {
        ...bill,
        ...typed,
        category,
        tag,
        taxCode,
        merchant: typed.merchant || bill.merchant,
        comment: {...bill.comment, comment},
        receipt: {...bill.receipt, state: OPEN},
    };
    return shareOut(call, findChatOfBill(call, bill), finished, checkShares(splits, typed.amount, typed), splits);
}

export const splitCommands = [
    ...[WRITE_COMMANDS.SPLIT_BILL, WRITE_COMMANDS.SPLIT_BILL_AND_OPEN_REPORT].map((name) =>
        command({
            name,
            parameters: {...billFields, ...billIDs, reportID: id},
            knownBy: 'transactionID',
            run: (call, {reportID: chatReportID, createdReportActionID: createdChatReportActionID, ...sent}) =>
                splitBill(call, {...sent, chatReportID, createdChatReportActionID}),
        }),
    ),

    command({
        name: WRITE_COMMANDS.START_SPLIT_BILL,
        parameters: {...fieldsBeforeScan, ...billIDs, created: optional(day), chatReportID: id, receipt: file},
        knownBy: 'transactionID',
        run: (call, {createdReportActionID: createdChatReportActionID, ...sent}) => {
            const {bill, ...place} = openBill(call, {...sent, createdChatReportActionID, amount: 0, created: sent.created ?? call.now.slice(0, 10)});
            shareAfterScan(call, bill.transactionID);
            scanLater(call, bill);
            return answerWith(call, place);
        },
    }),

    command({name: WRITE_COMMANDS.COMPLETE_SPLIT_BILL, parameters: completion, run: completeBill}),

    command({
        name: WRITE_COMMANDS.SPLIT_TRANSACTION,
        parameters: splitParameters,
        run: splitExpense,
    }),
];
