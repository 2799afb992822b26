/** What the cells of an expense say. The row's sentence for screen readers is made of the same. Call them inside `useComputed`. */
import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import type {Translate} from '@/languages';
import {getDecodedCategoryName, isCategoryMissing} from '@/libs/model/CategoryUtils';
import {getSumText, isExpenseReport} from '@/libs/model/ReportUtils';
import {
    getAmount,
    getCurrency,
    getMerchant,
    hasMissingLumireadFields,
    isAmountMissing,
    isCreatedMissing,
    isExpenseUnreported,
    isMerchantMissing,
    isScanning,
} from '@/libs/model/TransactionUtils';
import {getRBRMessages} from '@/libs/model/ViolationsUtils';
import {getPolicyTags} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {Parser} from '@/libs/text/Parser';
import type {TransactionViolations} from '@/types';
import type {TransactionRowItem} from './types';

/**
 * Empty input skips the parser. Line breaks left by the conversion become spaces, so a description
 * of several paragraphs still fits a row's single line and the spoken sentence.
 */
export const toOneLine = (html: string): string => (html ? StringUtils.lineBreaksToSpaces(Parser.htmlToText(html)) : '');

/**
 * A missing category gives '', on which the cells draw no column name or icon and the spoken label
 * leaves the part out.
 */
export const getCategoryText = ({category}: TransactionRowItem): string => (!category || isCategoryMissing(category) ? '' : getDecodedCategoryName(category));

export function getMerchantName(item: TransactionRowItem, translate: Translate): string {
    // A stored expense carries no `shouldShowMerchant`, and then counts as one that shows its
    // merchant.
    const isBeingRead = isScanning(item) && (item.shouldShowMerchant ?? true);
    const line = StringUtils.getFirstLine(isBeingRead ? translate('iou.receiptStatusTitle') : (item.formattedMerchant ?? getMerchant(item)));
    // Compared after the cut to one line. The placeholder merchant is stored data and no name, so
    // callers get '' and can treat it as absent.
    return line === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT ? '' : line;
}

/**
 * The report that came with the row wins; the lookup by ID serves items that bring none.
 */
const getReportOf = (item: TransactionRowItem) => item.report ?? getReport(item.reportID);

/** Whether the expense stores what was spent below zero. */
export const isStoredNegated = (item: TransactionRowItem): boolean => isExpenseUnreported(item) || isExpenseReport(getReportOf(item));

export function getAmountText(item: TransactionRowItem, translate: Translate): string {
    // The second argument tells `getAmount` that the stored sign is reversed, so it has to come
    // from the same item.
    const amount = getAmount(item, isStoredNegated(item));
    return isScanning(item) ? translate('iou.receiptStatusTitle') : getSumText(amount, getCurrency(item), [item]);
}

function getMissingFieldError(item: TransactionRowItem, translate: Translate): string | undefined {
    if (!hasMissingLumireadFields(item, getReportOf(item))) {
        return undefined;
    }
    // The order counts only when one entry is left. A missing date alone gives the date's message;
    // a missing amount and date leave one in `others`, so the general text is used. It is also
    // used when none of the three is missing.
    const [first, ...others] = [
        ...(isAmountMissing(item) ? (['common.error.missingAmount'] as const) : []),
        ...(isMerchantMissing(item) ? (['common.error.missingMerchantName'] as const) : []),
        ...(isCreatedMissing(item) ? (['common.error.missingDate'] as const) : []),
    ];
    // The closing full stop is cut here, before `getRBRMessages` puts the text together with the
    // others.
    return translate(first && others.length === 0 ? first : 'iou.receiptMissingDetails').replace(/\.$/, '');
}

/** All that is wrong with an expense, as plain text: a row is one control, and can hold no links. */
export function getProblemText(item: TransactionRowItem, violations: TransactionViolations | undefined, translate: Translate): string {
    // Tag lists are looked up only when there are violations to word.
    const tagLists = violations?.length ? getPolicyTags(getReportOf(item)?.policyID) : undefined;
    // Each field's errors get an object of their own, with null turned into undefined. An item
    // without `errorFields` gives an empty list.
    const refusedEdits = Object.values(item.errorFields ?? {}).map((errors) => ({errors: errors ?? undefined}));
    return toOneLine(getRBRMessages(item, violations ?? [], translate, getMissingFieldError(item, translate), refusedEdits, tagLists));
}
