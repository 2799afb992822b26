import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getCurrentUserAccountID, getCurrentUserEmail, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, NotificationPreference, PersonalDetails, Policy, Report, ReportAction} from '@/types';
import {getInvoiceReceiverPolicyID} from '../facts/kinds';
import {getParticipantAccountIDs} from '../facts/members';

const {ALWAYS, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** Records without an owner carry 0, as does the session while nobody is signed in. */
function isCurrentUser(accountID: Maybe<number>): boolean {
    return !!accountID && accountID === getCurrentUserAccountID();
}

export function isReportOwner(report: Maybe<Report>): boolean {
    return isCurrentUser(report?.ownerAccountID);
}

/** Whether the expense report or workspace chat is the current user's own. */
export const isCurrentUserSubmitter = isReportOwner;

/** Whether the current user is to approve or pay the report, or to do the task. */
export function isReportManager(report: Maybe<Report>): boolean {
    return isCurrentUser(report?.managerID);
}

/** The account of whoever acts for the user. Nothing while they act for themselves. */
export function getDelegateAccountID(): number | undefined {
    const delegate = Korund.getField(KORUNDKEYS.ACCOUNT, 'delegatedAccess')?.delegate;
    return delegate ? getPersonalDetailByLogin(delegate)?.accountID : undefined;
}

/** Whoever acts for an approver finds their own reports there too. Where people don't approve those, they don't do so in another's name either. */
export function isBarredAsDelegate(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    return !!policy?.preventSelfApproval && !!report?.ownerAccountID && report.ownerAccountID === getDelegateAccountID();
}

export function isActionCreator(reportAction: Maybe<Pick<ReportAction, 'actorAccountID'>>): boolean {
    return isCurrentUser(reportAction?.actorAccountID);
}

/**
 * For a business, each of its admins is.
 * @param room holds the invoice, and names who pays it
 */
export function isCurrentUserInvoiceReceiver(room: Maybe<Report>, receiverPolicy?: Maybe<Policy>): boolean {
    return room?.invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL
        ? isCurrentUser(room.invoiceReceiver.accountID)
        : isPolicyAdmin(receiverPolicy ?? getPolicy(getInvoiceReceiverPolicyID(room)));
}

export function getOtherParticipantAccountIDs(report: Maybe<Report>): number[] {
    const currentUserAccountID = getCurrentUserAccountID();
    return getParticipantAccountIDs(report).filter((accountID) => accountID !== currentUserAccountID);
}

export function isCurrentUserTheOnlyParticipant(accountIDs: Maybe<readonly number[]>): boolean {
    return accountIDs?.length === 1 && isCurrentUser(accountIDs[0]);
}

/** How the current user hears of the report. Nothing when they take no part in it. */
export function getReportNotificationPreference(report: Maybe<Report>): NotificationPreference | undefined {
    return report?.participants?.[getCurrentUserAccountID()]?.notificationPreference;
}

export function isHiddenForCurrentUser(reportOrPreference: Maybe<Report | NotificationPreference>): boolean {
    return (typeof reportOrPreference === 'string' ? reportOrPreference : getReportNotificationPreference(reportOrPreference)) === HIDDEN;
}

/** The thread of somebody else's message is hidden until the user follows it. */
export function getChildReportNotificationPreference(reportAction: Maybe<ReportAction>): NotificationPreference {
    return reportAction?.childReportNotificationPreference || (isActionCreator(reportAction) ? ALWAYS : HIDDEN);
}

/** Whether the server has never told of this account: it was made up on the device for an invited login, or is not there at all. */
export function isOptimisticPersonalDetail(accountID: number | undefined): boolean {
    const details = getPersonalDetail(accountID);
    return !details || !!details.isOptimisticPersonalDetail;
}

export function getPersonalDetailsForAccountID(accountID: number | undefined): PersonalDetails {
    return getPersonalDetail(accountID) ?? {accountID: accountID ?? CONST.DEFAULT_NUMBER_ID, isOptimisticPersonalDetail: true};
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getPersonalDetailsOrDefault(details: Maybe<PersonalDetails>): PersonalDetails {
    return details ?? getPersonalDetailsForAccountID(undefined);
}

export function getCurrentUserAvatar(): PersonalDetails['avatar'] {
    return getCurrentUserPersonalDetails()?.avatar;
}

export function getCurrentUserDisplayNameOrEmail(): string {
    return getCurrentUserPersonalDetails()?.displayName || getCurrentUserEmail();
}

export function hasLedgerraGuidesEmails(accountIDs: readonly number[]): boolean {
    return accountIDs.some(
        (accountID) => accountID === CONST.ACCOUNT_ID.GUIDES || getPersonalDetail(accountID)?.login?.endsWith(`@${CONST.EMAIL.GUIDES_DOMAIN}`),
    );
}
