/*
 * Builds the names for the kinds of report that need more than a stored title: groups, chats
 * without a name, workspace chats, invoice rooms, and reports about money. Stored names mostly
 * come first, and people, workspaces or amounts fill in where they are missing. For expense
 * reports and invoices the fallback is a status sentence, made of the payer's name and the total.
 * Invoice rooms share the payer's name with that sentence, so a change to `getInvoicePayerName`
 * shows in both.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatPhoneNumber as formatForUser} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, PersonalDetails, PersonalDetailsList, Policy, Report, ReportMetadata} from '@/types';
import {isExpenseReport, isInvoiceReport} from '../facts/kinds';
import {isOpenExpenseReport, isOpenInvoiceReport, isProcessingReport, isReportApproved} from '../facts/states';
import {isNuvoInvoice} from '../relations/chatKinds';
import {hasNonReimbursableTransactions} from '../relations/expenses';
import {getReportOrDraftReport} from '../relations/lookups';
import {findPerson} from '../relations/participants';
import {getOtherParticipantAccountIDs} from '../relations/people';
import {isSettled} from '../relations/states';
import {getMoneyRequestSpendBreakdown} from '../relations/totals';
import type {PhoneNumberFormatter} from './displayNames';
import {getDisplayNameForParticipant} from './displayNames';
import {getPendingTotalText} from './pendingAmounts';
import {getPolicyName} from './policyName';

/** A chat without a name of its own is named after no more people than this. */
const MAX_NAMED_PARTICIPANTS = 5;

/**
 * Made at the first comparison and then kept, as a collator is costly to create for each pair of
 * names.
 */
let englishCollator: Intl.Collator | undefined;

/** In English whatever the language, so that a group has the same name for all its members. */
function compareNames(left: string, right: string): number {
    // `numeric` puts "Ann 2" before "Ann 10", and `caseFirst` puts "Ann" before "ann".
    englishCollator ??= new Intl.Collator(CONST.LOCALES.EN, {usage: 'sort', sensitivity: 'variant', numeric: true, caseFirst: 'upper'});
    return englishCollator.compare(left, right);
}

function getRemainingMembers(report: Maybe<Report>, metadata: Maybe<ReportMetadata>): number[] {
    // Metadata from the caller wins over the stored one.
    const pendingMembers = (metadata ?? getReportMetadata(report?.reportID))?.pendingChatMembers ?? [];
    // The keys of `participants` are strings, and a set compares without converting. The IDs are
    // therefore turned into strings here, and back into numbers only after the filter.
    const removed = new Set(
        pendingMembers.filter(({pendingAction}) => pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE).map(({accountID}) => String(accountID)),
    );
    return Object.keys(report?.participants ?? {})
        .filter((accountID) => !removed.has(accountID))
        .map(Number);
}

/** @param participants the people of a group that is still being put together */
export function getGroupChatName(
    formatPhoneNumber: PhoneNumberFormatter,
    participants?: ReadonlyArray<{accountID?: number; login?: string | null}>,
    shouldApplyLimit = false,
    report?: Maybe<Report>,
    reportMetadata?: Maybe<ReportMetadata>,
): string {
    // A stored name wins even over given participants. An empty one doesn't count, and the name is
    // then built.
    if (report?.reportName) {
        return report.reportName;
    }
    // An empty list of participants is still a list, so it doesn't fall back to the members of the
    // report.
    const accountIDs = participants?.map(({accountID}) => accountID) ?? getRemainingMembers(report, reportMetadata);
    const shown = shouldApplyLimit ? accountIDs.slice(0, CONST.DISPLAY_PARTICIPANTS_LIMIT) : accountIDs;
    // One person can't make a list of names, so the default group name is used. With nobody at
    // all, `shown[0]` is undefined and the name is asked for without an account.
    if (shown.length <= 1) {
        return translateLocal('groupChat.defaultReportName', {displayName: getDisplayNameForParticipant({accountID: shown[0], formatPhoneNumber})});
    }
    // `shown` is cut from the start of the list, so `index` still points to the same person in
    // `participants`. This holds only before the filter and the sort. The login helps out for
    // people who have no name yet.
    const names = shown
        .map(
            (accountID, index) =>
                getDisplayNameForParticipant({accountID, shouldUseShortForm: true, formatPhoneNumber}) || formatPhoneNumber(participants?.[index]?.login ?? ''),
        )
        .filter(Boolean)
        .sort(compareNames)
        .join(', ');
    // The dots tell that people were left out, not that the text was cut. They come after the cut,
    // so a name can be three characters longer than the limit.
    return `${names.slice(0, CONST.REPORT_NAME_LIMIT)}${shown.length < accountIDs.length ? '...' : ''}`;
}

/** The full name of the one other person, or the first names of several. */
export function buildReportNameFromParticipantNames({report, personalDetails}: {report: Maybe<Report>; personalDetails?: Maybe<PersonalDetailsList>}): string {
    // The limit applies before the nameless are dropped. Of seven others, with two nameless among
    // the first five, three are named and the last two aren't tried.
    const named = getOtherParticipantAccountIDs(report)
        .slice(0, MAX_NAMED_PARTICIPANTS)
        .map((accountID) => ({accountID, name: getDisplayNameForParticipant({accountID, shouldUseShortForm: true, personalDetailsData: personalDetails})}))
        .filter(({name}) => name);
    // This counts the people with a name, so a chat with several others of whom one has a name
    // also gets the full form.
    if (named.length === 1) {
        return getDisplayNameForParticipant({accountID: named[0]?.accountID, personalDetailsData: personalDetails});
    }
    return named.map(({name}) => name).join(', ');
}

export function getPolicyExpenseChatName({
    report,
    personalDetailsList,
}: {
    report: Maybe<Report>;
    personalDetailsList?: Maybe<PersonalDetailsList>;
}): string | undefined {
    const accountID = report?.ownerAccountID;
    // The owner's display name comes first, then the login from the given details, then the stored
    // name of the report.
    const displayName = getDisplayNameForParticipant({accountID, shouldRemoveDomain: true}) || findPerson(accountID, personalDetailsList)?.login;
    return displayName ? translateLocal('workspace.common.policyExpenseChatName', {displayName}) : report?.reportName;
}

/** A business whose workspace isn't on this device, as the sender of its invoices knows it: by its name, or by the person who pays for it. */
function getBusinessName(room: Maybe<Report>): string | undefined {
    // An unknown workspace gives no employee list, and then neither of the two ways below finds a
    // name.
    const {employeeList} = getPolicy(room?.policyID) ?? {};
    if (employeeList && room?.invoiceReceiver && 'policyName' in room.invoiceReceiver && room.invoiceReceiver.policyName) {
        return room.invoiceReceiver.policyName;
    }
    // The first participant with a login that isn't among the sender's employees is taken to be on
    // the paying side.
    const outsider = Object.keys(room?.participants ?? {})
        .map(getPersonalDetail)
        .find((details) => !!details?.login && !!employeeList && !employeeList[details.login]);
    return outsider && formatForUser(getDisplayNameOrDefault(outsider));
}

/** Who pays the invoices of a room. */
export function getInvoicePayerName(room: Maybe<Report>, receiverPolicy?: Maybe<Policy>, receiverDetails?: Maybe<PersonalDetails>): string {
    // A person is named by the given details or the stored ones. A business is named by its
    // workspace if there is one at hand, then by the name kept in the receiver, then by
    // `getBusinessName`, and last by what `getPolicyName` makes of the room.
    const receiver = room?.invoiceReceiver;
    if (receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL) {
        return formatForUser(getDisplayNameOrDefault(receiverDetails ?? getPersonalDetail(receiver.accountID)));
    }
    const policy = receiverPolicy ?? getPolicy(receiver?.policyID);
    // Who has left the business, or deleted it, reads its name too.
    return (!policy && (receiver?.policyName || getBusinessName(room))) || getPolicyName({report: room, policy});
}

type InvoiceRoomOptions = {
    report: Maybe<Report>;
    receiverPolicy?: Maybe<Policy>;
    personalDetails?: Maybe<PersonalDetailsList>;
    policies?: readonly Policy[];
};

/** Each side knows an invoice room by the name of the other. */
export function getInvoicesChatName({report, receiverPolicy, personalDetails, policies}: InvoiceRoomOptions): string {
    const receiver = report?.invoiceReceiver;
    if (receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL) {
        // The person who receives the invoices sees the name of the workspace that sends them, and
        // the others see that person's name.
        return receiver.accountID === getCurrentUserAccountID()
            ? getPolicyName({report, policies})
            : getInvoicePayerName(report, undefined, personalDetails?.[receiver.accountID]);
    }
    const policy = receiverPolicy ?? getPolicy(receiver?.policyID);
    // An admin of the receiving workspace is on the paying side, so that workspace is held back
    // and the name is taken from the report. For the others the receiving workspace is passed on
    // and names the room.
    return (!policy && getBusinessName(report)) || getPolicyName({report, policies, policy: isPolicyAdmin(policy) ? undefined : policy});
}

export type MoneyReportOptions = {report: Maybe<Report>; policy?: Maybe<Policy>; invoiceReceiverPolicy?: Maybe<Policy>};

/** Who has to pay a report: its workspace, the receiver of the invoice, or the other person. */
export function getPayerName({report, policy, invoiceReceiverPolicy}: MoneyReportOptions): string {
    if (isExpenseReport(report)) {
        // The parent chat is preferred as the source of the workspace's name, with the report
        // itself where the parent isn't in the store.
        return getPolicyName({report: getReport(report?.parentReportID) ?? report, policy});
    }
    if (isInvoiceReport(report)) {
        // The receiver is recorded on the invoice room and not on the invoice, so the room is
        // looked up first.
        return getInvoicePayerName(getReportOrDraftReport(report?.chatReportID), invoiceReceiverPolicy);
    }
    return getDisplayNameForParticipant({accountID: report?.managerID});
}

/** How a report's money stands: "Ann owes $12.00", or "Receipt scanning...". */
export function getMoneyStatusText(options: MoneyReportOptions): string {
    // The first state that fits gives the sentence, so the order of the checks matters. Pending
    // totals come first, before the amount and the payer are worked out, and an approved report
    // reads as approved even if it also waits for a bank account.
    const {report} = options;
    const pendingTotal = getPendingTotalText(report);
    if (pendingTotal) {
        return pendingTotal;
    }
    const {totalDisplaySpend} = getMoneyRequestSpendBreakdown(report);
    const amount = convertToDisplayString(totalDisplaySpend, report?.currency);
    const payer = getPayerName(options);

    if (isReportApproved({report})) {
        return translateLocal('iou.managerApprovedAmount', {manager: payer, amount});
    }
    if (report?.isWaitingOnBankAccount) {
        // The payment is under way but hasn't arrived, so the sentence says both: paid, and
        // pending.
        return `${translateLocal('iou.payerPaidAmount', amount, payer)} ${CONST.DOT_SEPARATOR} ${translateLocal('iou.pending')}`;
    }
    // Money that nobody pays back was spent by the owner, so the owner is named here instead of
    // the payer.
    if (!isSettled(report) && hasNonReimbursableTransactions(report?.reportID)) {
        return translateLocal('iou.payerSpentAmount', amount, getDisplayNameForParticipant({accountID: report?.ownerAccountID}));
    }
    // A total of 0 reads as owed even for a settled report, as there was nothing to pay.
    const isOwed = isProcessingReport(report) || isOpenExpenseReport(report) || isOpenInvoiceReport(report) || totalDisplaySpend === 0;
    return translateLocal(isOwed ? 'iou.payerOwesAmount' : 'iou.payerPaidAmount', amount, payer);
}

/** An expense report has a title, stored as HTML. The others are named by how their money stands. */
export function getMoneyRequestReportName(options: MoneyReportOptions): string {
    const {report} = options;
    // The title is decoded for plain text: "A &amp; B" becomes "A & B".
    return isExpenseReport(report) && report?.reportName ? Str.htmlDecode(report.reportName) : getMoneyStatusText(options);
}

/** An invoice from the classic app keeps the name that it was given there. */
export function getInvoiceReportName(report: Maybe<Report>, policy?: Maybe<Policy>, invoiceReceiverPolicy?: Maybe<Policy>): string {
    const storedName = isNuvoInvoice(report?.chatReportID) ? undefined : report?.reportName;
    // Only a missing name is replaced by the status. An empty stored name stays empty.
    return storedName ?? getMoneyStatusText({report, policy, invoiceReceiverPolicy});
}
