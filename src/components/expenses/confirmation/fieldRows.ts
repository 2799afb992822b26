import {CONST} from '@/CONST';
import {roundQuotient} from '@/common/exactMath';
import type {useLocalize} from '@/hooks/look/useLocalize';
import {findDestination} from '@/libs/actions/IOU';
import {getDecodedCategoryName, isCategoryMissing} from '@/libs/model/CategoryUtils';
import {type ConfirmationForm, getSubratesFields, getSubratesForDisplay, getTimeDifferenceIntervals} from '@/libs/model/ConfirmationUtils';
import {getDistanceForDisplay, getDistanceInMeters, getRate, getRateForDisplay} from '@/libs/model/DistanceRequestUtils';
import {canSendInvoiceFromWorkspace, getActiveAdminWorkspaces, getPerDiemCustomUnit, getPerDiemRateCustomUnitRate, getTagLists} from '@/libs/model/PolicyUtils';
import {getParsedComment, getReportName} from '@/libs/model/ReportUtils';
import {getTagVisibility} from '@/libs/model/TagsOptionsListUtils';
import * as Expense from '@/libs/model/TransactionUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatDay, getFormattedDateRangeForPerDiem} from '@/libs/text/DateUtils';
import {Parser} from '@/libs/text/Parser';
import type {Transaction} from '@/types';
import type {FieldName} from './fieldRoutes';
import type {FlowAddress} from './types';

const {ACTION, TYPE} = CONST.IOU;

export type FieldRow = {
    field: FieldName;
    /** Which tag list, or which line of a per diem. */
    place?: number;
    description: string;
    title: string;
    isRequired?: boolean;
    /** The value follows from others. */
    isFixed?: boolean;
    isHighlighted?: boolean;
    badges?: Array<{key: 'firstDay' | 'lastDay' | 'tripDays'; text: string}>;
};

type Source = Pick<FlowAddress, 'action' | 'iouType'> & Pick<ReturnType<typeof useLocalize>, 'translate'> & {transaction: Transaction; form: ConfirmationForm};

type Rows = Array<FieldRow | false>;

/** Nothing while a scan or a route is still to bring it. */
export function getFormattedAmount(transaction: Transaction): string | undefined {
    const amount = Expense.getStoredAmount(transaction);
    return amount ? convertToDisplayString(amount, Expense.getCurrency(transaction)) : undefined;
}

function listTripRows({action, iouType, transaction, form, translate}: Source): Rows {
    const {unit, rate, currency} = getRate({transaction, policy: form.policy});
    const ownRate = transaction.comment?.customUnit?.defaultP2PRate;
    const meters = getDistanceInMeters(transaction, unit);
    return [
        {
            field: 'distance',
            description: translate('common.distance'),
            title: getDistanceForDisplay(meters > 0, meters, unit, rate, translate),
            isFixed: action !== ACTION.CREATE,
        },
        {
            field: 'rate',
            description: translate('common.rate'),
            title: getRateForDisplay(unit, ownRate ?? rate, ownRate ? transaction.currency : currency, translate),
            // A workspace of one's own would take the trip away from those who share it.
            isFixed: !form.workspaceChat && iouType === TYPE.SPLIT,
        },
    ];
}

function listPerDiemRows({transaction, form, translate}: Source): Rows {
    const {attributes, customUnitRateID} = transaction.comment?.customUnit ?? {};
    const {firstDay, tripDays, lastDay} = getTimeDifferenceIntervals(transaction);
    const lines = getSubratesFields(getPerDiemCustomUnit(form.policy), transaction);
    return [
        {
            field: 'destination',
            description: translate('confirmation.destination'),
            title: getPerDiemRateCustomUnitRate(form.policy, customUnitRateID)?.name ?? '',
        },
        {
            field: 'time',
            description: translate('confirmation.time'),
            title: attributes?.dates ? getFormattedDateRangeForPerDiem(attributes.dates.start, attributes.dates.end) : '',
            badges: [
                ...(firstDay ? [{key: 'firstDay', text: translate('iou.firstDayText', {count: firstDay})} as const] : []),
                ...(tripDays ? [{key: 'tripDays', text: translate('iou.tripLengthText', {count: tripDays})} as const] : []),
                ...(lastDay ? [{key: 'lastDay', text: translate('iou.lastDayText', {count: lastDay})} as const] : []),
            ],
        },
        ...(lines.length ? lines : [undefined]).map(
            (line, place): FieldRow => ({
                field: 'subrates',
                place,
                description: translate('common.subrate'),
                title: getSubratesForDisplay(line, translate('iou.qty')),
            }),
        ),
    ];
}

function listTagRows({transaction, iouType, form: {policy, policyTags, isKeptBack}}: Source): Rows {
    const visibility = getTagVisibility({shouldShowTags: !!policy && policy.areTagsEnabled !== false, policy, policyTags, transaction});
    return getTagLists(policyTags).map(({name, orderWeight}, level) => {
        const title = Expense.getTagForDisplay(transaction, level);
        return (
            !!visibility[level]?.shouldShow && {
                title,
                field: 'tag',
                description: name,
                place: orderWeight ?? level,
                isRequired: !!visibility[level].isTagRequired && !isKeptBack && iouType !== TYPE.INVOICE,
                // A level that a choice above it has just opened
                isHighlighted: !title && level > 0 && !!Expense.getTag(transaction, level - 1),
            }
        );
    });
}

function listTaxRows({transaction, form, translate}: Source): Rows {
    const isFixed = Expense.isDistanceRequest(transaction);
    return [
        {
            field: 'taxRate',
            description: form.policy?.taxRates?.name || translate('common.tax'),
            title: Expense.getTaxName(form.policy, transaction) ?? '',
            isFixed,
        },
        form.shouldShowLumireadFields && {
            field: 'taxAmount',
            description: translate('confirmation.taxAmount'),
            title:
                isFixed && !transaction.amount
                    ? translate('iou.fieldPending')
                    : convertToDisplayString(transaction.taxAmount ?? 0, Expense.getCurrency(transaction)),
            isFixed,
        },
    ];
}

function describeAttendees({transaction, translate}: Source): FieldRow {
    const attendees = Expense.getAttendees(transaction);
    const each = attendees.length > 1 && transaction.amount ? roundQuotient([transaction.amount], [attendees.length]) : 0;
    const perPerson = each
        ? ` ${CONST.DOT_SEPARATOR} ${translate('confirmation.perPerson', {amount: convertToDisplayString(each, transaction.currency)})}`
        : '';
    return {field: 'attendees', description: translate('iou.attendees') + perPerson, title: Expense.getAttendeesListDisplayString(attendees)};
}

/** The fields of an expense, in the order in which they are shown. */
export function listFieldRows(source: Source): FieldRow[] {
    const {action, transaction, form, translate} = source;
    const isTrip = Expense.isDistanceRequest(transaction);
    const isPerDiem = Expense.isPerDiemRequest(transaction);
    // What a company's card has paid, and when, is the bank's to say.
    const isFromBank = Expense.isManagedCardTransaction(transaction);
    const category = Expense.getCategory(transaction);
    const description = Expense.getDescription(transaction);
    const rows: Rows = [
        form.shouldShowLumireadFields && {
            field: 'amount',
            description: translate('iou.amount'),
            title: getFormattedAmount(transaction) ?? (isTrip ? translate('iou.fieldPending') : ''),
            isFixed: form.hasOwnPrice || isFromBank,
        },
        // A draft holds the description as it was typed.
        {
            field: 'description',
            description: translate('common.description'),
            title: Parser.htmlToText(action === ACTION.EDIT ? description : getParsedComment(description)),
        },
        ...(isTrip ? listTripRows(source) : []),
        ...(isPerDiem ? listPerDiemRows(source) : []),
        form.shouldShowMerchant && {
            field: 'merchant',
            description: translate('common.merchant'),
            title: Expense.isMerchantMissing(transaction) ? '' : Expense.getStoredMerchant(transaction),
            isRequired: form.isMerchantRequired,
        },
        form.shouldShowLumireadFields && {
            field: 'date',
            description: translate('common.date'),
            title: formatDay(Expense.getCreatedDay(transaction)),
            isFixed: isFromBank,
        },
        form.shouldShowCategories && {
            field: 'category',
            description: translate('common.category'),
            title: isCategoryMissing(category) ? '' : getDecodedCategoryName(category),
            isRequired: form.isCategoryRequired,
        },
        ...listTagRows(source),
        ...(form.shouldShowTax ? listTaxRows(source) : []),
        form.shouldShowAttendees && describeAttendees(source),
    ];
    return rows.filter((row) => !!row);
}

/** Names the report that will take the expense. */
export function describeReportRow({action, transaction, form, translate}: Source): FieldRow | undefined {
    if (!form.shouldShowReport) {
        return undefined;
    }
    const row = {field: 'report', description: translate('confirmation.report')} as const;
    if (form.isKeptBack && action === ACTION.CREATE && !Expense.isPerDiemRequest(transaction)) {
        return {...row, title: translate('common.none')};
    }
    const {report} = findDestination({action, report: form.report, participant: form.receivers[0], isScan: !form.shouldShowLumireadFields}) ?? {};
    return {...row, title: report ? getReportName(report) : translate('iou.newReport')};
}

/** The sender of an invoice can be changed until it has a room, if there is another. */
export function describeSenderRow({iouType, transaction, form, translate}: Source): FieldRow | undefined {
    if (iouType !== TYPE.INVOICE) {
        return undefined;
    }
    const senders = getActiveAdminWorkspaces(getAllPolicies(), getCurrentUserEmail()).filter(({id}) => canSendInvoiceFromWorkspace(id));
    const isFixed = !transaction.isFromGlobalCreate || !form.receivers[0]?.accountID || senders.every(({id}) => id === form.policy?.id);
    return {field: 'sender', description: translate('workspace.invoices.sendFrom'), title: form.policy?.name ?? '', isFixed};
}
