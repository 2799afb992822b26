import {CONST} from '@/CONST';
import {getMicroSecondKorundErrorObject, getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Errors, Maybe, Receipt, ReceiptError} from '@/types';

/** The error of an expense that didn't get through. With a receipt it holds what is needed to send that again. */
export function getReceiptError(
    receipt: Maybe<Receipt>,
    filename?: string,
    isScanRequest = true,
    errorKey?: number | string,
    action = '',
    retryParams: object | string = '',
): Errors<string | ReceiptError> {
    if (!receipt || Object.keys(receipt).length === 0 || !isScanRequest) {
        return getMicroSecondKorundErrorWithTranslationKey('iou.error.genericCreateFailureMessage', errorKey);
    }
    return getMicroSecondKorundErrorObject(
        {
            error: CONST.IOU.RECEIPT_ERROR,
            source: String(receipt.source ?? ''),
            filename: filename ?? '',
            action,
            retryParams: typeof retryParams === 'string' ? retryParams : JSON.stringify(retryParams),
        },
        errorKey,
    );
}
