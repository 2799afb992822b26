/*
 * Turns expense, person and debt records into the strings that search rows show. Phone formatting
 * comes in as a function from the caller. Names are taken from the records passed in or from the
 * search results first, and the stored personal details serve only as a fallback. The title of a
 * debt gives way as a whole to the text for pending amounts when there is one.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {getPendingAmountText} from '@/libs/model/ReportUtils/texts/pendingAmounts';
import {getAmount, getCreated, getPostedDay} from '@/libs/model/TransactionUtils/facts/fields';
import {getMerchant} from '@/libs/model/TransactionUtils/relations/merchant';
import {getPersonalDetail} from '@/libs/records/people';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Maybe, PersonalDetails, Policy, Report, SearchData, Transaction, TransactionReportGroupListItemType} from '@/types';
import {readEntry} from '../facts/entries';
import {findPerson} from '../relations/recipient';

export type FormatPhoneNumber = (text: string) => string;

export function formatSender(from: Maybe<PersonalDetails>, formatPhoneNumber: FormatPhoneNumber): string {
    return formatPhoneNumber(getDisplayNameOrDefault(from));
}

export function formatRecipient(to: Maybe<PersonalDetails>, formatPhoneNumber: FormatPhoneNumber): string {
    // The stored record is tried only when the passed one yields an empty name and has an account
    // ID other than 0. With neither, the formatter receives an empty string.
    return formatPhoneNumber(getDisplayNameOrDefault(to, '', false) || (to?.accountID ? getDisplayNameOrDefault(getPersonalDetail(to.accountID)) : ''));
}

/** What a row shows of the expense itself. */
export function formatExpense(transaction: Transaction, policy: Maybe<Policy>, report: Maybe<Report>) {
    const merchant = getMerchant(transaction, policy);
    // Without a report, `submitted` and `approved` are undefined, while a missing posting day
    // becomes an empty string. The placeholder merchant of a partial expense is blanked so that it
    // doesn't appear as a name.
    return {
        formattedTotal: getAmount(transaction, report?.type === CONST.REPORT.TYPE.EXPENSE),
        formattedMerchant: merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT ? '' : merchant,
        date: getCreated(transaction),
        submitted: report?.submitted,
        approved: report?.approved,
        posted: getPostedDay(transaction) ?? '',
    };
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getTransactionItemCommonFormattedProperties(
    transaction: Transaction,
    from: Maybe<PersonalDetails>,
    to: Maybe<PersonalDetails>,
    policy: Maybe<Policy>,
    formatPhoneNumber: FormatPhoneNumber,
    report: Maybe<Report>,
) {
    return {
        formattedFrom: formatSender(from, formatPhoneNumber),
        formattedTo: formatRecipient(to, formatPhoneNumber),
        ...formatExpense(transaction, policy, report),
    };
}

/** The title of a debt between two people. */
export function getIOUReportName(
    translate: Translate,
    data: Maybe<SearchData>,
    {managerID, total = 0, currency = CONST.CURRENCY.USD, action}: Pick<TransactionReportGroupListItemType, 'managerID' | 'total' | 'currency' | 'action'>,
    expenses: readonly Transaction[] = [],
): string {
    // The defaults of `total` and `currency` apply only to undefined. A pending text ends the
    // method before payer and amount are worked out.
    const pendingTotal = getPendingAmountText(total, expenses);
    if (pendingTotal) {
        return pendingTotal;
    }
    const {displayName, login} = findPerson(readEntry(data, KORUNDKEYS.PERSONAL_DETAILS_LIST), managerID);
    // `||` lets an empty display name pass on to the login, which `??` would not.
    const payer = displayName || login || getDisplayNameOrDefault(getPersonalDetail(managerID ?? undefined));
    const amount = convertToDisplayString(total, currency);
    // Any action other than PAID, including a missing one, reads as still owed.
    return translate(action === CONST.SEARCH.ACTION_TYPES.PAID ? 'iou.payerPaidAmount' : 'iou.payerOwesAmount', amount, payer);
}
