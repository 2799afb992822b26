import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getFlowDrafts, type IOUType, navigateToParticipantPage, setMultipleMoneyRequestParticipantsFromReport} from '@/libs/actions/IOU';
import {isExpenseReport, isPolicyExpenseChat, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {ROUTES} from '@/ROUTES';
import {leaveStep} from './saveStep';
import type {Step} from './types';

const {ACTION, TYPE} = CONST.IOU;

const NEWER_NAMES: Partial<Record<IOUType, IOUType>> = {[TYPE.REQUEST]: TYPE.SUBMIT, [TYPE.SEND]: TYPE.PAY};

/** The drafts of the expense that is being made: one, or one for each receipt of a scan. */
export function getDraftIDs(transactionID: string = CONST.IOU.OPTIMISTIC_TRANSACTION_ID): string[] {
    return getFlowDrafts(transactionID).map((draft) => draft.transactionID);
}

/** Whether the chat in which the expense was begun says whom it is for. */
export function hasParticipantsFromReport({report, iouType}: Pick<Step, 'iouType' | 'report'>): boolean {
    return !!report && iouType !== TYPE.CREATE && !isReportIDArchived(report.reportID);
}

/**
 * Whether the first step makes the expense, as the quick action asks. Not where the confirmation has questions of its own: the shares of a
 * split, a workspace's required category or tag, and the merchant that a workspace wants of a typed amount.
 */
export function shouldSkipConfirmation(step: Pick<Step, 'backTo' | 'iouType' | 'policy' | 'report' | 'transaction'>): boolean {
    const {backTo, iouType, policy, report, transaction} = step;
    const isAsked = !!transaction && !!Korund.get(memberKey(KORUNDKEYS.COLLECTION.SKIP_CONFIRMATION, transaction.transactionID));
    const isTyped = transaction?.iouRequestType === CONST.IOU.REQUEST_TYPE.MANUAL;
    const hasQuestions = (isPolicyExpenseChat(report) || isExpenseReport(report)) && (isTyped || !!policy?.requiresCategory || !!policy?.requiresTag);
    return isAsked && !backTo && iouType !== TYPE.SPLIT && !hasQuestions && hasParticipantsFromReport(step);
}

/** The drafts are for those of the chat in which they were begun. */
export function takeParticipantsFromReport({report, transactionID}: Pick<Step, 'report' | 'transactionID'>): void {
    setMultipleMoneyRequestParticipantsFromReport(getDraftIDs(transactionID), report, getCurrentUserAccountID());
}

export function navigateToConfirmationPage({
    iouType,
    transactionID,
    reportID,
    backToReport,
}: Pick<Step, 'backToReport' | 'iouType' | 'reportID' | 'transactionID'>): void {
    const type = NEWER_NAMES[iouType] ?? iouType;
    Navigation.navigate(
        ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(ACTION.CREATE, type, transactionID, reportID, iouType === TYPE.SEND ? undefined : backToReport),
    );
}

/** After the first step of a new expense: back to the page that asked, else to the confirmation, by way of the participants where they are open. */
export function goOnFromFirstStep(step: Step): void {
    if (step.backTo) {
        leaveStep(step);
    } else if (hasParticipantsFromReport(step)) {
        takeParticipantsFromReport(step);
        navigateToConfirmationPage(step);
    } else {
        navigateToParticipantPage(step.iouType, step.transactionID, step.reportID);
    }
}
