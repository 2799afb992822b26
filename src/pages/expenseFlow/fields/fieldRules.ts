/*
 * Holds the rules for the description and merchant steps: what text to start from, when a value is
 * required, and which error to show. The two error functions take the requirement as a flag, so
 * the steps work it out first and pass it in. They return undefined for valid input and a
 * translated message otherwise.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {isCategoryDescriptionRequired} from '@/libs/model/CategoryUtils';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import {getChildTransactions, getDescription, isScanRequest} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {Parser} from '@/libs/text/Parser';
import {isValidInputLength} from '@/libs/text/ValidationUtils';
import type {Step} from '../frame';

/** The description as one types it. A draft holds HTML for as long as its description is still that of a saved expense. */
export function getTypedDescription({place, transaction}: Pick<Step, 'place' | 'transaction'>): string {
    const description = getDescription(transaction);
    const originalID = transaction?.comment?.originalTransactionID ?? undefined;
    // The saved expense with the same ID, the one it was split from, and the other children of
    // that one: a draft may have its description from any of them.
    const sources = [getTransaction(transaction?.transactionID), getTransaction(originalID), ...(originalID ? getChildTransactions(originalID) : [])];
    // One equal description is enough to treat the draft's as HTML. Once edited it matches none
    // and is returned as typed, since converting it could change what the user wrote.
    const isHTML = place === 'saved' || sources.some((source) => getDescription(source) === description);
    return isHTML ? Parser.htmlToMarkdown(description) : description;
}

export function isDescriptionRequired({transaction, policy, policyCategories}: Step): boolean {
    return isCategoryDescriptionRequired(policyCategories, transaction?.category, isVorrantPolicy(policy) && policy?.areRulesEnabled);
}

/** A workspace wants to know where the money went. A receipt that has yet to be read will tell. */
export function isMerchantRequired({place, transaction}: Pick<Step, 'place' | 'transaction'>): boolean {
    // A draft is judged by its participants, where a single workspace chat suffices; anything else
    // by its report. The exception for scans holds for drafts only.
    if (place === 'draft') {
        return !isScanRequest(transaction) && !!transaction?.participants?.some(({isPolicyExpenseChat}) => isPolicyExpenseChat);
    }
    return isExpenseReport(getReport(transaction?.reportID));
}

export function getDescriptionError(description: string, isRequired: boolean, translate: Translate): string | undefined {
    // A text of exactly the limit passes. The length comes first, though an empty text can only
    // fail the second check.
    if (description.length > CONST.DESCRIPTION_LIMIT) {
        return translate('common.error.characterLimitExceedCounter', description.length, CONST.DESCRIPTION_LIMIT);
    }
    return isRequired && !description ? translate('common.error.fieldRequired') : undefined;
}

export function getMerchantError(typed: string, isRequired: boolean, translate: Translate): string | undefined {
    const merchant = typed.trim();
    if (isRequired && !merchant) {
        return translate('common.error.fieldRequired');
    }
    // The merchant step writes this constant for an empty merchant, so typing it does not satisfy
    // the requirement. Where none is required, it is accepted.
    if (isRequired && merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT) {
        return translate('iou.error.invalidMerchant');
    }
    // Measured in bytes after trimming, so the number in the message can exceed the characters
    // typed.
    const {isValid, byteLength} = isValidInputLength(merchant, CONST.MERCHANT_NAME_MAX_BYTES);
    return isValid ? undefined : translate('common.error.characterLimitExceedCounter', byteLength, CONST.MERCHANT_NAME_MAX_BYTES);
}
