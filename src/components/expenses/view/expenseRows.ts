/*
 * Works out the rows of an expense as plain data, without drawing anything. listExpenseRows makes
 * a subject from the expense, its transaction and its details, and hands it to one builder after
 * another, whose order is the order on screen. The builders choose label, value and error, and
 * they all end in buildRow, which adds editability, pending state and refusal and drops a row that
 * has nothing to offer. Values are ready for display: a string for a menu item, a boolean for a
 * switch, and an empty string for a value that is missing.
 */
import {CONST} from '@/CONST';
import {roundQuotient} from '@/common/exactMath';
import {getDecodedCategoryName, isCategoryMissing} from '@/libs/model/CategoryUtils';
import {getSubratesForDisplay, tracksTax} from '@/libs/model/ConfirmationUtils';
import {getDistanceForDisplay, getDistanceInMeters, getRate, getRateForDisplay} from '@/libs/model/DistanceRequestUtils';
import {hasEnabledOptions} from '@/libs/model/OptionsListUtils';
import {getCleanedTagName, getTagLists, hasDependentTags, hasMatchingTag} from '@/libs/model/PolicyUtils';
import {
    type EditRequestField,
    getReportName,
    getTransactionDetails,
    isExpenseReport,
    isFinishedReport,
    isInvoiceReport,
    type TransactionDetails,
} from '@/libs/model/ReportUtils';
import {getTagsForLevel} from '@/libs/model/TagsOptionsListUtils';
import {
    getAttendeesListDisplayString,
    getTag,
    getTagForDisplay,
    getTaxName,
    isAmountMissing,
    isCreatedMissing,
    isCustomUnitRateIDForP2P,
    isDistanceRequest,
    isFetchingWaypointsFromServer,
    isManagedCardTransaction,
    isMerchantMissing,
    isPerDiemRequest,
    isScanning,
} from '@/libs/model/TransactionUtils';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatDay} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import {Parser} from '@/libs/text/Parser';
import type {Errors, PendingAction, Transaction} from '@/types';
import {getErrorForField, type JudgedExpense} from './fieldErrors';
import {canEditField} from './shownExpense';

const FIELD = CONST.EDIT_REQUEST_FIELD;

/** The names under which a record tells that a row's value waits for the server, or was refused. */
const RECORD_FIELDS: Partial<Record<ExpenseRow['field'], readonly string[]>> = {
    [FIELD.AMOUNT]: ['amount', 'currency'],
    [FIELD.DESCRIPTION]: ['comment'],
    [FIELD.DATE]: ['created'],
    [FIELD.DISTANCE]: ['waypoints', 'distance', 'route', 'merchant'],
    [FIELD.DISTANCE_RATE]: ['customUnitRateID'],
    [FIELD.TAX_RATE]: ['taxCode'],
    [FIELD.REPORT]: ['reportID'],
};

/**
 * What a builder says of its row. The rest of an ExpenseRow is read from the transaction by
 * buildRow, and applies is used up there.
 */
type RowContent = {
    label: string;
    /** Of a switch, whether it is on. */
    value: string | boolean;
    /** HTML. */
    error?: string;
    /** Which list of tags, or which line of a per diem. */
    place?: number;
    /** The field is the one to fill in next. */
    isHighlighted?: boolean;
    /** False for a row that only shows while it has a value or an error. */
    applies?: boolean;
};

/** What a per diem was worked out from. It can't be changed afterwards. */
export const SUBRATE = 'subrate';

/**
 * A finished row, which can be drawn without looking at the transaction again.
 */
export type ExpenseRow = RowContent & {
    field: EditRequestField | typeof SUBRATE;
    canEdit: boolean;
    pendingAction?: PendingAction | null;
    /** Why an edit was not saved, and the fields of the record that say so. */
    refusal?: {errors: Errors; fields: readonly string[]};
};

/**
 * An expense whose transaction and details are known to be there, so the builders needn't check
 * for them. hasRules tells whether a workspace's categories, tags and the like can concern it.
 */
type Subject = JudgedExpense & {transaction: Transaction; details: TransactionDetails; hasRules: boolean};

/**
 * Leaves out false and empty parts, so a label can list its optional parts as conditions without
 * stray separators.
 */
const joinByDots = (parts: ReadonlyArray<string | false>) => parts.filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `);

/**
 * Gives a list of one row or none, so that callers can spread the result. A row stays if it can be
 * edited and applies, or if it has a value, an error or a refusal to show.
 */
function buildRow(subject: Subject, field: ExpenseRow['field'], {applies = true, ...content}: RowContent): ExpenseRow[] {
    const {pendingFields, errorFields} = subject.transaction;
    // A field without an entry in RECORD_FIELDS goes by its own name in the record.
    const fields = RECORD_FIELDS[field] ?? [field];
    // Errors from all the row's record fields are merged into one object. Missing ones add
    // nothing, and where two share a key the later field wins.
    const errors: Errors = Object.assign({}, ...fields.map((name) => errorFields?.[name]));
    // Entries emptied to null don't make a refusal, and a readonly expense shows none. The field
    // names go along so that closing the message can clear each of them.
    const refusal = !subject.readonly && Object.values(errors).some(Boolean) ? {errors, fields} : undefined;
    const canEdit = field !== SUBRATE && canEditField(subject, field);
    // A switch that is off has the value false, which would otherwise look like nothing to show.
    // So with applies true, a billable of false stays as a disabled switch even if it can't be
    // edited; with applies false it goes, unless there is an error or a refusal.
    const isOffered = applies && (canEdit || typeof content.value === 'boolean');
    if (!isOffered && !content.value && !content.error && !refusal) {
        return [];
    }
    // The first pending action in the order of the names stands for the row: if only currency is
    // pending, the amount row takes the action of currency.
    return [{...content, field, canEdit, refusal, pendingAction: fields.map((name) => pendingFields?.[name]).find(Boolean)}];
}

/**
 * Once there is an amount it is shown, even while the waypoints are still being fetched; only a
 * zero or missing amount counts as waiting.
 */
const isWaitingForRoute = ({transaction, details}: Subject) => isFetchingWaypointsFromServer(transaction) && !details.amount;

/**
 * Scanning goes before waiting for a route, and both go before the amount, since in either state
 * the amount isn't settled yet.
 */
function describeAmount(subject: Subject): string {
    const {transaction, details} = subject;
    if (isScanning(transaction)) {
        return translateLocal('iou.receiptStatusTitle');
    }
    if (isWaitingForRoute(subject)) {
        return translateLocal('iou.fieldPending');
    }
    // A missing amount is left blank only if there is a receipt with a source; without one it is
    // formatted like any other amount.
    return isAmountMissing(transaction) && transaction.receipt?.source ? '' : convertToDisplayString(details.amount, details.currency);
}

function buildAmountRow(subject: Subject): ExpenseRow[] {
    const {transaction, details, report} = subject;
    // The other amounts take their sign from the main one, whatever their own: with an amount of
    // -500, an original amount of 450 becomes -450.
    const signed = (amount: number) => Math.sign(details.amount) * Math.abs(amount);
    // The original amount is told only when it was in another currency; in the same one it would
    // add nothing to the label.
    const wasConverted = !!details.originalAmount && !!details.originalCurrency && details.originalCurrency !== details.currency;
    const {convertedAmount, pendingFields} = transaction;
    // What it came to in the report's currency is of the old amount until the server has answered.
    const isConverted = !!report?.currency && report.currency !== details.currency && !pendingFields?.amount && !pendingFields?.currency;
    // The kind shown in the label is picked in steps: an invoice goes before a per diem, and a per
    // diem before card or cash.
    const paidBy = isManagedCardTransaction(transaction) ? 'iou.card' : 'iou.cash';
    const spentKind = isPerDiemRequest(transaction) ? 'common.perDiem' : paidBy;
    const label = joinByDots([
        translateLocal('iou.amount'),
        translateLocal(isInvoiceReport(report) ? 'common.invoice' : spentKind),
        wasConverted && translateLocal('expenseView.original', {amount: convertToDisplayString(signed(details.originalAmount), details.originalCurrency)}),
        isConverted && !!convertedAmount && translateLocal('expenseView.converted', {amount: convertToDisplayString(signed(convertedAmount), report.currency)}),
    ]);
    return buildRow(subject, FIELD.AMOUNT, {label, value: describeAmount(subject), error: getErrorForField(subject, 'amount')});
}

function buildMerchantRow(subject: Subject): ExpenseRow[] {
    const {transaction, details} = subject;
    // While the receipt is being scanned, a missing merchant shows the scanning status. Otherwise
    // it is blank, and the row stays only if it can be edited or has an error or a refusal.
    const placeholder = isScanning(transaction) ? translateLocal('iou.receiptStatusTitle') : '';
    const value = isMerchantMissing(transaction) ? placeholder : details.merchant;
    // That of a per diem is its destination, which sets the rate.
    const error = getErrorForField(subject, isPerDiemRequest(transaction) ? 'customUnitRateID' : 'merchant');
    return buildRow(subject, FIELD.MERCHANT, {label: translateLocal('common.merchant'), value, error});
}

/**
 * One row for each subrate, told apart by its index as the place. As these rows can't be edited,
 * one without a text is dropped by buildRow. Without a custom unit the list is empty.
 */
function buildSubrateRows(subject: Subject): ExpenseRow[] {
    const {subRates = []} = subject.transaction.comment?.customUnit ?? {};
    return subRates.flatMap((subrate, place) => {
        const value = getSubratesForDisplay(subrate, translateLocal('iou.qty'));
        return buildRow(subject, SUBRATE, {label: translateLocal('common.subrate'), value, place});
    });
}

function buildDistanceRows(subject: Subject): ExpenseRow[] {
    const {transaction, policy} = subject;
    const {unit, rate, currency} = getRate({transaction, policy});
    const meters = getDistanceInMeters(transaction, unit);
    // Passed on so that the distance can be shown as not known yet while the route is pending.
    const isKnown = !isWaitingForRoute(subject);
    const error = getErrorForField(subject, 'customUnitRateID');
    // A rate that breaks a rule is left blank beside its error, except for the P2P rate, which is
    // shown all the same. Only the rate row carries the error; the distance row keeps its value.
    const hasRate = !error || isCustomUnitRateIDForP2P(transaction);
    return [
        ...buildRow(subject, FIELD.DISTANCE, {
            label: translateLocal('common.distance'),
            value: getDistanceForDisplay(isKnown, meters, unit, rate, translateLocal),
        }),
        ...buildRow(subject, FIELD.DISTANCE_RATE, {
            label: translateLocal('common.rate'),
            value: hasRate ? getRateForDisplay(unit, rate, currency, translateLocal) : '',
            error,
        }),
    ];
}

function buildTagRows(subject: Subject): ExpenseRow[] {
    const {transaction, policy, report, hasRules} = subject;
    // Without rules no lists are looked up, which leads to the single row below.
    const stored = hasRules ? getPolicyTags(policy?.id) : undefined;
    const lists = getTagLists(stored);
    // The lists may have changed since it was approved, so their names would stand before the wrong tags.
    const isFromOtherLists = lists.length > 0 && isFinishedReport(report) && !!getTag(transaction) && !hasMatchingTag(stored, getTag(transaction));
    // With no lists to go by, or with lists that no longer match a finished report, the whole tag
    // becomes one row under a general label. applies is false, so the row shows only while there
    // is a tag, an error or a refusal.
    if (lists.length === 0 || isFromOtherLists) {
        // Stands in for a real level, so that the error can be looked up in the same way as for a
        // listed one.
        const level = {tagListIndex: 0, tagListName: '', tagListNames: [], tagValue: getTagForDisplay(transaction)};
        const error = getErrorForField(subject, 'tag', level);
        return buildRow(subject, FIELD.TAG, {label: translateLocal('common.tag'), value: level.tagValue, error, place: 0, applies: false});
    }
    const areDependent = hasDependentTags(policy, stored);
    const tagListNames = lists.map(({name}) => name);
    const rows = lists.flatMap(({name, orderWeight, tags}, tagListIndex) => {
        // With a single list no index is passed and the tag is taken whole; with several, each row
        // gets only the part for its own level.
        const tagValue = getTagForDisplay(transaction, lists.length > 1 ? tagListIndex : undefined);
        const isNarrowed = areDependent && tagListIndex > 0;
        // A dependent level stays away until the one before it is filled in. With nothing chosen
        // on any of three levels, only the first remains; once that has a tag, the second appears
        // and the third still waits.
        if (isNarrowed && !tagValue && !getTag(transaction, tagListIndex - 1)) {
            return [];
        }
        // A dependent level offers only the tags that fit what is already chosen, so whether it
        // applies can change with the tag.
        const choices = isNarrowed ? getTagsForLevel(policy, stored, tagListIndex, getTag(transaction)) : tags;
        // All other levels hang on the first one.
        const applies = !!policy?.areTagsEnabled && ((areDependent && tagListIndex === 0) || hasEnabledOptions(choices));
        // The place is the list's orderWeight and not its position, and openRowStep puts it into
        // the route. An empty dependent level is highlighted, since it got this far only because
        // the level before it has a tag.
        return buildRow(subject, FIELD.TAG, {
            label: getCleanedTagName(name) || translateLocal('common.tag'),
            value: tagValue,
            error: getErrorForField(subject, 'tag', {tagListIndex, tagListName: name, tagListNames, tagValue}),
            isHighlighted: isNarrowed && !tagValue,
            place: orderWeight,
            applies,
        });
    });
    // The levels are one field of the record, whose refusal is told once.
    return rows.map((row, index) => (index < rows.length - 1 ? {...row, refusal: undefined} : row));
}

function buildTaxRows(subject: Subject): ExpenseRow[] {
    const {transaction, details, policy, report} = subject;
    // Decides only whether the rows are offered for editing. A tax that is already stored still
    // shows elsewhere, because its value alone keeps the row.
    const applies = isExpenseReport(report) && tracksTax(policy, transaction);
    // Without a code and an amount both values are blank. A formatted zero would be a text, and so
    // would keep the row in place for expenses that have no tax.
    const hasTax = !!details.taxCode || !!details.taxAmount;
    const amount = isWaitingForRoute(subject) ? translateLocal('iou.fieldPending') : convertToDisplayString(details.taxAmount, details.currency);
    return [
        ...buildRow(subject, FIELD.TAX_RATE, {
            label: policy?.taxRates?.name || translateLocal('common.tax'),
            // A customer doesn't know the sender's rates, and to them the code says nothing.
            value: hasTax ? getTaxName(policy, transaction) || transaction.taxName || (policy?.taxRates ? details.taxCode : '') : '',
            error: getErrorForField(subject, 'tax'),
            applies,
        }),
        ...buildRow(subject, FIELD.TAX_AMOUNT, {
            label: translateLocal('expenseView.taxAmount'),
            value: hasTax ? amount : '',
            error: getErrorForField(subject, 'taxAmount'),
            applies,
        }),
    ];
}

function buildAttendeesRow(subject: Subject): ExpenseRow[] {
    const {details, policy, report} = subject;
    const {attendees, amount, currency} = details;
    // Only an expense report has this row. If the policy doesn't track attendees, it takes at
    // least two of them to show it.
    if (!isExpenseReport(report) || (!policy?.isAttendeeTrackingEnabled && attendees.length < 2)) {
        return [];
    }
    // The share is told only for several attendees and an amount that isn't zero: 9000 for 3
    // attendees gives 3000 each. Otherwise it is false, and joinByDots leaves it out of the label.
    const share = attendees.length > 1 && !!amount && convertToDisplayString(roundQuotient([amount], [attendees.length]), currency);
    const label = joinByDots([translateLocal('iou.attendees'), share && translateLocal('expenseView.perPerson', {amount: share})]);
    return buildRow(subject, FIELD.ATTENDEES, {label, value: getAttendeesListDisplayString(attendees)});
}

function buildSwitchRows(subject: Subject): ExpenseRow[] {
    const {transaction, details, policy, report, hasRules} = subject;
    const offersReimbursable = isExpenseReport(report) && !isManagedCardTransaction(transaction);
    // A switch that the policy disables shows only if its value differs from the default, which is
    // true when none is set: then true is hidden and false is shown. This can't be left to
    // applies, because buildRow keeps any row whose value is true.
    const isReimbursableShown = offersReimbursable && (!policy?.disabledFields?.reimbursable || details.reimbursable !== (policy.defaultReimbursable ?? true));
    // Billable applies only if the policy says outright that the field isn't disabled; a missing
    // setting is not enough. An expense that is billable already shows the switch regardless.
    return [
        ...buildRow(subject, FIELD.BILLABLE, {
            label: translateLocal('common.billable'),
            value: details.billable,
            error: getErrorForField(subject, 'billable'),
            applies: hasRules && policy?.disabledFields?.defaultBillable === false,
        }),
        ...(isReimbursableShown ? buildRow(subject, FIELD.REIMBURSABLE, {label: translateLocal('common.reimbursable'), value: details.reimbursable}) : []),
    ];
}

/** The rows of an expense in their order. One that can't be edited is there only when it has something to show. */
export function listExpenseRows(expense: JudgedExpense): ExpenseRow[] {
    const {transaction, policy, report, isUnreported} = expense;
    const details = getTransactionDetails(transaction, undefined, policy);
    // An expense that hasn't loaded gives no rows rather than blank ones.
    if (!transaction || !details) {
        return [];
    }
    // True for an expense on no report, on an expense report or on an invoice. For the rest no tag
    // lists are looked up, and the billable, category and report rows show only if they have
    // something to tell.
    const hasRules = isUnreported || isExpenseReport(report) || isInvoiceReport(report);
    const subject = {...expense, transaction, details, hasRules};
    // An enabled setting is not enough; the policy must also have at least one enabled category to
    // choose from.
    const hasCategories = !!policy?.areCategoriesEnabled && hasEnabledOptions(getPolicyCategories(policy.id));
    // A distance expense has distance and rate rows in place of a merchant. The category row is
    // also offered to an expense with neither report nor policy, since pressing it leads to an
    // upgrade or to the choice of a workspace. The report row has a name only on an expense
    // report; otherwise it is blank and stays only if it can be edited or was refused.
    return [
        ...buildAmountRow(subject),
        ...buildRow(subject, FIELD.DESCRIPTION, {
            label: translateLocal('common.description'),
            value: Parser.htmlToText(details.comment),
            error: getErrorForField(subject, 'comment'),
        }),
        ...(isDistanceRequest(transaction) ? buildDistanceRows(subject) : buildMerchantRow(subject)),
        ...(isPerDiemRequest(transaction) ? buildSubrateRows(subject) : []),
        ...buildRow(subject, FIELD.DATE, {
            label: joinByDots([
                translateLocal('common.date'),
                !!details.postedDate && translateLocal('expenseView.posted', {date: formatDay(details.postedDate)}),
            ]),
            value: isCreatedMissing(transaction) ? '' : formatDay(details.created),
            error: getErrorForField(subject, 'date'),
        }),
        ...buildRow(subject, FIELD.CATEGORY, {
            label: translateLocal('common.category'),
            value: isCategoryMissing(details.category) ? '' : getDecodedCategoryName(details.category),
            error: getErrorForField(subject, 'category'),
            applies: hasRules && (hasCategories || (isUnreported && !policy)),
        }),
        ...buildTagRows(subject),
        ...buildTaxRows(subject),
        ...buildAttendeesRow(subject),
        ...buildSwitchRows(subject),
        ...buildRow(subject, FIELD.REPORT, {
            label: translateLocal('expenseView.report'),
            value: isExpenseReport(report) ? getReportName(report) : '',
            applies: hasRules,
        }),
    ];
}
