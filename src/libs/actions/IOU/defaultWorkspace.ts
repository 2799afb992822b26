import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDefaultExpensePolicy, getPersonalPolicy} from '@/libs/model/PolicyUtils';
import {getPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy, Report} from '@/types';
import {setMoneyRequestReportID, setMultipleMoneyRequestParticipantsFromReport} from './draftFields';

type WorkspacePlace = {policy: Policy; chat: Report};

/** Where an expense that was begun in no chat can go without asking. */
export function findDefaultWorkspace(): WorkspacePlace | undefined {
    const policy = getDefaultExpensePolicy(getAllPolicies(), Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID), getCurrentUserEmail());
    const chat = policy?.isPolicyExpenseChatEnabled ? getPolicyExpenseChat(getCurrentUserAccountID(), policy.id) : undefined;
    return policy && chat && {policy, chat};
}

/** Where expenses don't go on reports by themselves, the user puts them there. */
export function sendDraftsToWorkspace(transactionIDs: readonly string[], {policy, chat}: WorkspacePlace): void {
    const isReported = policy.autoReporting || getPersonalPolicy()?.autoReporting;
    for (const transactionID of transactionIDs) {
        setMoneyRequestReportID(transactionID, isReported ? chat.reportID : CONST.REPORT.UNREPORTED_REPORT_ID);
    }
    setMultipleMoneyRequestParticipantsFromReport(transactionIDs, chat, getCurrentUserAccountID());
}
