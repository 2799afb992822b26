import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import type {PlainTranslationKey} from '@/languages';
import {getCommaSeparatedTagNameWithSanitizedColons} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getReportName} from '@/libs/model/ReportUtils/texts/reportName';
import {getAttendeesListDisplayString, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, MergeTransaction, Report, Transaction} from '@/types';
import {isEmptyMergeValue, type MergeField} from '../facts/mergeState';
import {readMergeField} from './values';

type Translate = (key: PlainTranslationKey) => string;

const LABELS: Record<MergeField, PlainTranslationKey> = {
    amount: 'iou.amount',
    attendees: 'iou.attendees',
    billable: 'common.billable',
    category: 'common.category',
    created: 'common.date',
    description: 'common.description',
    merchant: 'common.merchant',
    reimbursable: 'common.reimbursable',
    reportID: 'common.expenseReport',
    tag: 'common.tag',
};

export function getMergeFieldTranslationKey(field: MergeField): PlainTranslationKey {
    return LABELS[field];
}

export function getDisplayValue(field: MergeField, transaction: Transaction, translate: Translate, reports?: readonly Report[]): string {
    const value = readMergeField(transaction, field);
    if (isEmptyMergeValue(value)) {
        return '';
    }
    if (typeof value === 'boolean') {
        return translate(value ? 'common.yes' : 'common.no');
    }
    switch (field) {
        case 'amount':
            return convertToDisplayString(Number(value), getCurrency(transaction));
        case 'description':
            return StringUtils.lineBreaksToSpaces(Parser.htmlToText(String(value)));
        case 'tag':
            return getCommaSeparatedTagNameWithSanitizedColons(String(value));
        case 'reportID':
            return value === CONST.REPORT.UNREPORTED_REPORT_ID || transaction.reportName === ''
                ? translate('common.none')
                : (transaction.reportName ?? getReportName(getReportOrDraftReport(String(value), reports)));
        default:
            return Array.isArray(value) ? getAttendeesListDisplayString(value) : String(value);
    }
}

/** A row for each field that the user has to decide: the target's value first, then the source's. */
export function buildMergeFieldsData(
    fields: readonly MergeField[],
    target: Maybe<Transaction>,
    source: Maybe<Transaction>,
    state: Maybe<MergeTransaction>,
    translate: Translate,
    reports: readonly Report[] = [],
) {
    if (!target || !source) {
        return [];
    }
    return fields.map((field) => ({
        field,
        label: translate(getMergeFieldTranslationKey(field)),
        options: [target, source].map((transaction) => ({
            transaction,
            displayValue: getDisplayValue(field, transaction, translate, reports),
            isSelected: state?.selectedTransactionByField?.[field] === transaction.transactionID,
        })),
    }));
}
