import {CONST} from '@/CONST';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report, Transaction} from '@/types';
import {isDistanceRequest} from '../facts/kinds';
import {hasReceipt, isAmountMissing, isCreatedMissing, isMerchantMissing, isReceiptBeingScanned} from '../facts/states';

/** Only a workspace asks for a merchant. */
function needsMerchant(transaction: Maybe<Transaction>, report: Maybe<Report>): boolean {
    return (
        (report ?? getReport(transaction?.reportID))?.type === CONST.REPORT.TYPE.EXPENSE ||
        !!transaction?.comment?.splits?.some(({chatReportID}) => getReport(chatReportID)?.isOwnPolicyExpenseChat)
    );
}

export function areRequiredFieldsEmpty(transaction: Maybe<Transaction>, report?: Maybe<Report>): boolean {
    return isAmountMissing(transaction) || isCreatedMissing(transaction) || (isMerchantMissing(transaction) && needsMerchant(transaction, report));
}

/** The receipt has been scanned, and something that is required could not be read from it. */
export function hasMissingLumireadFields(transaction: Maybe<Transaction>, report?: Maybe<Report>): boolean {
    return hasReceipt(transaction) && !isDistanceRequest(transaction) && !isReceiptBeingScanned(transaction) && areRequiredFieldsEmpty(transaction, report);
}
