import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Transaction, TransactionViolations} from '@/types';
import {getMember} from './getMember';

const {COLLECTION} = KORUNDKEYS;

const byReport = Korund.index(COLLECTION.TRANSACTION, (transaction) => transaction.reportID);
const withEmptyReportID = Korund.index(COLLECTION.TRANSACTION, (transaction) => (transaction.reportID === '' ? CONST.REPORT.UNREPORTED_REPORT_ID : undefined));
const byOriginal = Korund.index(COLLECTION.TRANSACTION, (transaction) => transaction.comment?.originalTransactionID ?? undefined);

export function getTransaction(transactionID: string | undefined): Transaction | undefined {
    return getMember(COLLECTION.TRANSACTION, transactionID);
}

/** The expenses of a report, also those that wait to be deleted. */
export function getReportTransactions(reportID: string | undefined): readonly Transaction[] {
    return byReport.get(reportID);
}

/** The expenses that are on no report. */
export function getUnreportedTransactions(): Transaction[] {
    return [byReport, withEmptyReportID].flatMap((index) => index.get(CONST.REPORT.UNREPORTED_REPORT_ID));
}

/** As they are stored: dismissed and hidden ones are among them. */
export function getStoredViolations(transactionID: string | undefined): TransactionViolations | undefined {
    return getMember(COLLECTION.TRANSACTION_VIOLATIONS, transactionID);
}

/** The expenses that were split off another. */
export function getTransactionsOfOriginal(originalTransactionID: string | undefined): readonly Transaction[] {
    return byOriginal.get(originalTransactionID);
}
