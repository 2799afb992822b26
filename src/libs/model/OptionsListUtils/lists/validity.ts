/*
 * Decides whether a picker may offer a chat, and which login it has to withhold. isValidReport
 * asks first what the entry and its policy can answer, then fetches the report behind it and puts
 * the dearer questions to that, so a chat of an unwanted kind costs no lookup of its report. The
 * marks from getRestrictedLogins come back in as loginsToExclude once the caller has merged them
 * with its own. Nothing is kept between calls: betas, policies and the current user are asked for
 * anew.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {canSendInvoiceFromWorkspace, isCurrentUserMemberOfAnyPolicy} from '@/libs/model/PolicyUtils/relations/lookups';
import {isReportParticipant} from '@/libs/model/ReportUtils/facts/members';
import {isOneOnOneChat} from '@/libs/model/ReportUtils/relations/chatKinds';
import {hasIOUWaitingOnCurrentUserBankAccount} from '@/libs/model/ReportUtils/relations/expenses';
import {getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils/relations/participants';
import {isHiddenForCurrentUser} from '@/libs/model/ReportUtils/relations/people';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils/rights/chats';
import {shouldDisplayViolationsRBRInLHN} from '@/libs/model/ReportUtils/verdicts/attributes';
import {shouldReportBeInOptionList} from '@/libs/model/ReportUtils/verdicts/listReason';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getMember} from '@/libs/records/getMember';
import {Permissions} from '@/libs/records/Permissions';
import {getTopmostReportID} from '@/libs/records/place';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfParticipants} from '@/libs/records/reports';
import type {Maybe, OptionData, Report} from '@/types';
import {getReportOfOption} from './entries';
import type {LoginMarks, ValidReportConfig} from './types';

/**
 * An empty list counts as given; the stored betas step in only for null or undefined.
 */
const getBetas = (config: Pick<ValidReportConfig, 'betas'>) => config.betas ?? Korund.get(KORUNDKEYS.BETAS);

function isKindIncluded(option: OptionData, config: ValidReportConfig): boolean {
    // Expense chats hang on one setting and all other chats on includeP2P, which is on unless it
    // is false. When restricted to policy A, an expense chat of policy B is out, while a chat with
    // a person is not affected.
    const isSideIncluded = option.isPolicyExpenseChat
        ? config.includeOwnedWorkspaceChats && (!config.isRestrictedToPreferredPolicy || option.policyID === config.preferredPolicyID)
        : config.includeP2P !== false;
    // A chat can be of several kinds and must pass for each: a task that is also a thread needs
    // both includeTasks and includeThreads.
    return (
        !!isSideIncluded &&
        !(option.isSelfDM && !config.includeSelfDM) &&
        !(option.isThread && (!config.includeThreads || (config.excludeHiddenThreads && isHiddenForCurrentUser(option.notificationPreference)))) &&
        !(option.isTaskReport && !config.includeTasks) &&
        !(option.isMoneyRequestReport && !config.includeMoneyRequests)
    );
}

/** A picker that takes no groups and rooms still takes a person, the user's own expense chat, and a room in which they send invoices. */
function hasFittingAudience(option: OptionData, config: ValidReportConfig): boolean {
    // This comes before the check for archived chats, so an archived chat with a login is not
    // turned away here.
    if (config.includeMultipleParticipantReports || option.login) {
        return true;
    }
    if (option.private_isArchived) {
        return false;
    }
    if (option.isPolicyExpenseChat) {
        return option.ownerAccountID === getCurrentUserAccountID();
    }
    return !!config.includeInvoiceRooms && !!option.isInvoiceRoom && isPolicyAdmin(getPolicy(option.policyID)) && canSendInvoiceFromWorkspace(option.policyID);
}

/** The rules for which the entry is enough. */
function isWantedKindOfReport(option: OptionData, config: ValidReportConfig): boolean {
    const {login, reportID, policyID} = option;
    const {loginsToExclude} = config;
    // The marks may name a login or a report's ID, and they count only where threads are not
    // included. The notifications login is tested apart, so it is out in both cases. A missing
    // policy fails the test for categories.
    return (
        isKindIncluded(option, config) &&
        login !== CONST.EMAIL.NOTIFICATIONS &&
        !(!config.includeThreads && (loginsToExclude?.[reportID] === true || (login && loginsToExclude?.[login] === true))) &&
        hasFittingAudience(option, config) &&
        (!config.excludeNonAdminWorkspaces || isPolicyAdmin(getPolicy(policyID))) &&
        (config.action !== CONST.IOU.ACTION.CATEGORIZE || !!getPolicy(policyID)?.areCategoriesEnabled)
    );
}

/** Whether a picker may offer a report. */
export function isValidReport(option: OptionData, config: ValidReportConfig, draftComment?: string): boolean {
    const report = isWantedKindOfReport(option, config) ? getReportOfOption(option) : undefined;
    const isReportArchived = !!option.private_isArchived;
    // A room passes even without participants to show; other chats need at least one. A draft that
    // is passed in wins over the stored one, even if it is empty.
    return (
        !!report &&
        (config.includeReadOnly !== false || canUserPerformWriteAction(report, isReportArchived)) &&
        !(config.includeOwnedWorkspaceChats && hasIOUWaitingOnCurrentUserBankAccount(report)) &&
        (!!option.isChatRoom || getParticipantsAccountIDsForDisplay(report).length > 0) &&
        shouldReportBeInOptionList({
            report,
            chatReport: getReport(report.chatReportID),
            currentReportId: getTopmostReportID(),
            betas: getBetas(config),
            doesReportHaveViolations: shouldDisplayViolationsRBRInLHN(report),
            isInFocusMode: false,
            excludeEmptyChats: false,
            includeSelfDM: config.includeSelfDM,
            login: option.login ?? undefined,
            includeDomainEmail: config.includeDomainEmail,
            isReportArchived,
            draftComment: draftComment ?? getMember(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT, report.reportID),
        })
    );
}

/** The chat with the made-up manager to whom newcomers send a test receipt. */
export function isProbewickReport(report: Maybe<Report>): boolean {
    return isOneOnOneChat(report) && isReportParticipant(CONST.ACCOUNT_ID.PROBEWICK, report);
}

function hasDeclinedTestReceipt(): boolean {
    // Closing the tooltip counts as declining only while there is no one-on-one chat with the
    // manager; having one outweighs it.
    const isDismissed = !!Korund.getField(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING, CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.SCAN_TEST_TOOLTIP);
    return isDismissed && !getReportsOfParticipants([CONST.ACCOUNT_ID.PROBEWICK, getCurrentUserAccountID()]).some(isProbewickReport);
}

/** The made-up manager is offered only to those who are trying the app out. */
export function getRestrictedLogins(config: Pick<ValidReportConfig, 'betas'>, canShowProbewick = false): LoginMarks {
    const isOffered =
        canShowProbewick &&
        !hasDeclinedTestReceipt() &&
        Permissions.isBetaEnabled(CONST.BETAS.NUVO_PROBEWICK, getBetas(config), Korund.get(KORUNDKEYS.BETA_CONFIGURATION)) &&
        !isCurrentUserMemberOfAnyPolicy();
    // The mark says what is withheld, hence the negation: one unmet condition gives true, and all
    // four met give false.
    return {[CONST.EMAIL.PROBEWICK]: !isOffered};
}
