import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isInvoiceRoom, isMoneyRequestReport, isPolicyExpenseChat, isSelfDM} from '@/libs/model/ReportUtils/facts/kinds';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getMember} from '@/libs/records/getMember';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Policy, Report, Transaction, TransactionParticipant} from '@/types';

/** Where a draft is going. */
export type DraftPlace = {
    /** Everybody but the workspace that sends an invoice. */
    receivers: TransactionParticipant[];
    /** The workspace's chat, when the expense goes to one. */
    workspaceChat?: Report;
    /** The report that was chosen for it, else the one that the flow was started from. */
    report?: Report;
    /** The workspace that takes it, or that sends the invoice. */
    policy?: Policy;
    /** The workspace is made together with this expense. */
    isDraftPolicy: boolean;
    isOwnSpace: boolean;
    /** The expense will lie on no report. */
    isKeptBack: boolean;
};

export function getPolicyOrDraftPolicy(policyID: string | undefined): Policy | undefined {
    return getPolicy(policyID) ?? getMember(KORUNDKEYS.COLLECTION.POLICY_DRAFTS, policyID);
}

/** @param reportID of the flow's address */
export function findDraftPlace(draft: Maybe<Pick<Transaction, 'participants' | 'reportID'>>, reportID: string | undefined): DraftPlace {
    const participants = draft?.participants ?? [];
    const receivers = participants.filter(({isSender, selected}) => !isSender && selected !== false);
    const chat = getReportOrDraftReport(receivers[0]?.reportID);
    const workspaceChat = isPolicyExpenseChat(chat) ? chat : undefined;
    const policyID = participants.find(({isSender}) => isSender)?.policyID ?? (workspaceChat || isInvoiceRoom(chat) ? chat?.policyID : undefined);
    const policy = getPolicyOrDraftPolicy(policyID);
    const chosen = getReportOrDraftReport(draft?.reportID);
    const isOwnSpace = !!receivers[0]?.isSelfDM || isSelfDM(chat);
    return {
        receivers,
        workspaceChat,
        policy,
        isOwnSpace,
        report: isMoneyRequestReport(chosen) ? chosen : getReportOrDraftReport(reportID),
        isDraftPolicy: !!policy && !getPolicy(policyID),
        isKeptBack: isOwnSpace || (!!workspaceChat && draft?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID),
    };
}
