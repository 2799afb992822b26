import {CONST} from '@/CONST';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report, Transaction} from '@/types';
import {isDistanceRequest} from '../facts/kinds';
import {hasEReceipt, hasReceipt, isAmountMissing, isCreatedMissing, isMerchantMissing, isReceiptBeingScanned, isScanning} from '../facts/states';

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

/** Nobody knows what the receipt says: it could not be read, or never reached the server. */
export function isAmountUnread(transaction: Maybe<Transaction>): boolean {
    const isFromPicture = hasReceipt(transaction) && !hasEReceipt(transaction) && !isDistanceRequest(transaction);
    return isFromPicture && !isScanning(transaction) && isAmountMissing(transaction);
}
