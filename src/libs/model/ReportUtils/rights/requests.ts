import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getKnownEnvironment} from '@/libs/base/Environment';
import {hasCreditBankAccount} from '@/libs/model/BankAccountUtils/facts/accounts';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {canSendInvoiceFromWorkspace} from '@/libs/model/PolicyUtils/relations/lookups';
import {getOriginalMessageOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isReimbursementQueuedAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {type Beta, Permissions} from '@/libs/records/Permissions';
import {getPolicy} from '@/libs/records/policies';
import type {BankAccountList, Maybe, Policy, Report, ReportAction, ValueOf} from '@/types';
import {
    isAnnounceRoom,
    isChatRoom,
    isChatThread,
    isDM,
    isExpenseReport,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isIOUReport,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isTripRoom,
    isUserCreatedPolicyRoom,
} from '../facts/kinds';
import {getParticipantAccountIDs} from '../facts/members';
import {isPaid} from '../facts/states';
import {hasIOUWaitingOnCurrentUserBankAccount} from '../relations/expenses';
import {getParentReport, getReport} from '../relations/lookups';
import {isReportManager, isReportOwner} from '../relations/people';
import {canUserPerformWriteAction} from './chats';
import {canAddTransaction} from './expenseReports';

const {CREATE, INVOICE, PAY, REQUEST, SEND, SPLIT, SUBMIT, TRACK} = CONST.IOU.TYPE;

type IOUType = ValueOf<typeof CONST.IOU.TYPE>;

const SYSTEM_ACCOUNT_IDS: readonly unknown[] = CONST.LEDGERRA_ACCOUNT_IDS;

const isSystemAccount = (accountID: number | undefined) => SYSTEM_ACCOUNT_IDS.includes(accountID);

const hasBeta = (beta: Beta) => Permissions.isBetaEnabled(beta, Korund.get(KORUNDKEYS.BETAS));

const isAnyOf = (report: Maybe<Report>, ...kinds: Array<(report: Maybe<Report>) => boolean>) => kinds.some((isKind) => isKind(report));

/** In the charity's workspace a teacher splits an expense with it, and asks for nothing. */
function belongsToCharity({policyID}: Report): boolean {
    const {PROD_POLICY_ID, TEST_POLICY_ID} = CONST.CLASSMEND;
    return policyID === (getKnownEnvironment() === CONST.ENVIRONMENT.PRODUCTION ? PROD_POLICY_ID : TEST_POLICY_ID);
}

/** Whether the user can ask for money in a report, from its one other person or from its workspace. */
export function canRequestMoney(report: Maybe<Report>, _policy: Maybe<Policy>, otherParticipants: readonly number[]): boolean {
    if (!report || isAnyOf(report, isChatThread, isTaskReport, isChatRoom, isSelfDM, isGroupChat)) {
        return false;
    }
    if (isDM(report)) {
        return otherParticipants.length === 1;
    }
    const isOwnExpenseChat = !!((isExpenseReport(report) && getParentReport(report)) || report).isOwnPolicyExpenseChat;
    if (hasIOUWaitingOnCurrentUserBankAccount(report) || (otherParticipants.length === 0 && !isOwnExpenseChat)) {
        return false;
    }
    if (isIOUReport(report) && !isReportManager(report) && !isReportOwner(report)) {
        return false;
    }
    return isMoneyRequestReport(report) ? canAddTransaction(report) : !isPolicyExpenseChat(report) || isOwnExpenseChat;
}

function listOrdinaryOptions(report: Report, policy: Maybe<Policy>, others: readonly number[]): IOUType[] {
    const options: IOUType[] = isSelfDM(report) ? [TRACK] : [];
    if (canRequestMoney(report, policy, others)) {
        if (!belongsToCharity(report)) {
            options.push(SUBMIT, REQUEST);
        }
        if (isAnyOf(report, isPolicyExpenseChat, isExpenseReport)) {
            options.push(TRACK);
        }
    }
    const isAmongPeople = others.length > 0 && isAnyOf(report, isChatRoom, isDM, isGroupChat) && !isAnnounceRoom(report);
    if (isAmongPeople || (isPolicyExpenseChat(report) && report.isOwnPolicyExpenseChat && belongsToCharity(report))) {
        options.push(SPLIT);
    }
    if (isDM(report) && others.length === 1) {
        options.push(PAY, SEND);
    }
    return options;
}

/**
 * The kinds of expense that can be started from a report, in the order of its menu.
 * @param filterDeprecatedTypes leaves out `REQUEST` and `SEND`, which only old links still name
 * @param isRestrictedToPreferredPolicy the user's company allows no money between people
 */
export function getMoneyRequestOptions(
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    participants: readonly number[],
    filterDeprecatedTypes = false,
    isReportArchived = false,
    isRestrictedToPreferredPolicy = false,
): IOUType[] {
    if (!report || isReportArchived || isAnyOf(report, isChatThread, isTaskReport, isInvoiceReport, isSystemChat, isTripRoom)) {
        return [];
    }
    if (isInvoiceRoom(report)) {
        return canSendInvoiceFromWorkspace(policy?.id) && isPolicyAdmin(getPolicy(report.policyID)) ? [INVOICE] : [];
    }
    const currentUserAccountID = getCurrentUserAccountID();
    const others = participants.filter((accountID) => accountID !== currentUserAccountID);
    if (participants.some(isSystemAccount) && !isSystemAccount(getPolicy(report.policyID)?.ownerAccountID)) {
        const isTestDrive = participants.includes(CONST.ACCOUNT_ID.PROBEWICK) && hasBeta(CONST.BETAS.NUVO_PROBEWICK);
        return isTestDrive && canRequestMoney(report, policy, others) ? [SUBMIT] : [];
    }
    const leftOut: IOUType[] = filterDeprecatedTypes ? [REQUEST, SEND] : [];
    if (isRestrictedToPreferredPolicy && isAnyOf(report, isDM, isGroupChat, isUserCreatedPolicyRoom, isIOUReport)) {
        leftOut.push(SUBMIT, REQUEST, SPLIT, PAY, SEND);
    }
    return listOrdinaryOptions(report, policy, others).filter((option) => !leftOut.includes(option));
}

/** The options that people are shown: each under its present name only. */
export function temporary_getMoneyRequestOptions(
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    participants: readonly number[],
    isReportArchived = false,
    isRestrictedToPreferredPolicy = false,
): IOUType[] {
    return getMoneyRequestOptions(report, policy, participants, true, isReportArchived, isRestrictedToPreferredPolicy);
}

export function canCreateRequest(
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    iouType: string,
    isReportArchived: boolean,
    isRestrictedToPreferredPolicy = false,
): boolean {
    if (!canUserPerformWriteAction(report, isReportArchived)) {
        return false;
    }
    const options = getMoneyRequestOptions(report, policy, getParticipantAccountIDs(report), false, isReportArchived, isRestrictedToPreferredPolicy);
    return [CREATE, ...options].some((option) => option === iouType);
}

/** Whether a new expense needs a report of its own. With immediate submission each scanned receipt gets one. */
export function shouldCreateNewMoneyRequestReport(
    existingReport: Maybe<Report>,
    chatReport: Maybe<Report>,
    isScanRequest: boolean,
    action?: ValueOf<typeof CONST.IOU.ACTION>,
): boolean {
    return (
        !!existingReport?.errorFields?.createChat ||
        !canAddTransaction(existingReport) ||
        hasIOUWaitingOnCurrentUserBankAccount(chatReport) ||
        (isScanRequest && action !== CONST.IOU.ACTION.SUBMIT && hasBeta(CONST.BETAS.ASAP_SUBMIT))
    );
}

export type MissingPaymentMethod = 'wallet' | 'bankAccount';

/** What the user still has to set up before a payment that waits for them can arrive. */
export function getIndicatedMissingPaymentMethod(
    walletTierName: string | undefined,
    reportID: string | undefined,
    reportAction: Maybe<ReportAction>,
    bankAccountList: Maybe<BankAccountList>,
): MissingPaymentMethod | undefined {
    const report = getReport(reportID);
    const hasArrived = isPaid(report) && !report?.isWaitingOnBankAccount;
    if (!isReportOwner(report) || hasArrived || !isReimbursementQueuedAction(reportAction)) {
        return undefined;
    }
    if (getOriginalMessageOfType(reportAction, CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_QUEUED)?.paymentType === CONST.IOU.PAYMENT_TYPE.LEDGERRA) {
        return !walletTierName || walletTierName === CONST.WALLET.TIER_NAME.SILVER ? 'wallet' : undefined;
    }
    return hasCreditBankAccount(bankAccountList) ? undefined : 'bankAccount';
}
