/*
 * Turns the fields of two expenses into labelled rows from which a user picks the values that a
 * merge keeps. For each field both texts are made together, because only comparing them shows
 * whether two report names need more detail. Values are read through readMergeField, so the same
 * value is tested for emptiness and then shown. Nothing is stored here: what is selected comes
 * from the merge state passed in.
 */
import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import type {PlainTranslationKey} from '@/languages';
import {getCommaSeparatedTagNameWithSanitizedColons} from '@/libs/model/PolicyUtils/facts/tagNames';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getReportName} from '@/libs/model/ReportUtils/texts/reportName';
import {getAttendeesListDisplayString, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatDay} from '@/libs/text/DateUtils';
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
    // Empty values leave here, before the currency formatter or String can turn them into text.
    if (isEmptyMergeValue(value)) {
        return '';
    }
    // Booleans are told by their type, so billable and reimbursable need no case in the switch
    // below.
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
            // An empty reportName counts as no report, while an absent one falls through to a
            // lookup by ID, with the given reports handed on to it.
            return value === CONST.REPORT.UNREPORTED_REPORT_ID || transaction.reportName === ''
                ? translate('common.none')
                : (transaction.reportName ?? getReportName(getReportOrDraftReport(String(value), reports)));
        default:
            return Array.isArray(value) ? getAttendeesListDisplayString(value) : String(value);
    }
}

/** What each of the two has, so that they can be told apart. Reports of one name can be, by their sums and days. */
function getDisplayValues(field: MergeField, transactions: readonly Transaction[], translate: Translate, reports: readonly Report[]): string[] {
    const values = transactions.map((transaction) => getDisplayValue(field, transaction, translate, reports));
    // Two reports that are both called "Trip" give a Set of size 1 against 2 values, so both texts
    // get extended. With different names the sizes match and the plain names are enough.
    if (field !== 'reportID' || new Set(values).size === values.length) {
        return values;
    }
    return transactions.map(({reportID}, index) => {
        // A report that isn't found gives a total of 0 in USD and no day, so the text can still be
        // put together.
        const {created = '', currency = CONST.CURRENCY.USD, total = 0} = getReportOrDraftReport(reportID, reports) ?? {};
        // The sign is turned for display: a total of -2500 is formatted as 2500. Subtracting from
        // 0 also keeps a total of 0 from becoming -0.
        return [values[index], convertToDisplayString(0 - total, currency), ...(created ? [formatDay(created)] : [])].join(', ');
    });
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
    // Texts and options both use the order target, source, so values[index] belongs to the expense
    // at that index. While the state holds no choice for a field, neither option is selected.
    return fields.map((field) => {
        const values = getDisplayValues(field, [target, source], translate, reports);
        return {
            field,
            label: translate(getMergeFieldTranslationKey(field)),
            options: [target, source].map((transaction, index) => ({
                transaction,
                displayValue: values[index] ?? '',
                isSelected: state?.selectedTransactionByField?.[field] === transaction.transactionID,
            })),
        };
    });
}
