import {CONST} from '@/CONST';
import type {ApprovalMode, AutoReportingFrequency, Maybe, Policy} from '@/types';
import {isPersonalPolicy} from './plans';

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES: FREQUENCIES} = CONST.POLICY;

/** Whether expenses are submitted as soon as they are made. */
export function isInstantSubmitEnabled(policy: Maybe<Policy>): boolean {
    return !!policy?.autoReporting && policy.autoReportingFrequency === FREQUENCIES.INSTANT;
}

/** Whether expenses gather on a report that is submitted later. */
export function isDelayedSubmissionEnabled(policy: Maybe<Policy>): boolean {
    return !!policy?.autoReporting && policy.autoReportingFrequency !== FREQUENCIES.INSTANT;
}

/** Whether the workspace submits reports by itself. While it doesn't, its frequency stays for when it does again. */
export function isSubmissionAutomatic(policy: Maybe<Policy>): boolean {
    return isInstantSubmitEnabled(policy) || (!!policy?.autoReporting && !!policy.harvesting?.enabled);
}

/** Submission by hand is stored as the daily frequency with the schedule switched off. */
export function getCorrectedAutoReportingFrequency(policy: Maybe<Policy>): AutoReportingFrequency | undefined {
    const frequency = policy?.autoReportingFrequency;
    return frequency === FREQUENCIES.IMMEDIATE && !policy?.harvesting?.enabled ? FREQUENCIES.MANUAL : frequency;
}

/** Without a stored mode, what each member's entry says counts. */
export function getApprovalWorkflow(policy: Maybe<Policy>): ApprovalMode {
    return isPersonalPolicy(policy) ? APPROVAL_MODE.OPTIONAL : (policy?.approvalMode ?? APPROVAL_MODE.ADVANCED);
}

/** Whether reports are closed on submission, without approval. */
export function isSubmitAndClose(policy: Maybe<Policy>): boolean {
    return policy?.approvalMode === APPROVAL_MODE.OPTIONAL;
}

export function hasDynamicExternalWorkflow(policy: Maybe<Policy>): boolean {
    return policy?.approvalMode === APPROVAL_MODE.DYNAMIC_EXTERNAL;
}

/** Whether reports are paid, through the app or by being marked so. Only an explicit choice switches that off. */
export function arePaymentsEnabled(policy: Maybe<Policy>): boolean {
    return policy?.reimbursementChoice !== CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
}

/** Who pays for a workspace through the app. Until somebody is chosen that is its owner. */
export function getPayer({achAccount, owner, reimburser}: Pick<Policy, 'achAccount' | 'owner' | 'reimburser'>): string {
    return achAccount?.reimburser || reimburser || owner || '';
}

/** Who approves for the members who belong to no other workflow. */
export function getDefaultApprover(policy: Maybe<Pick<Policy, 'approver' | 'owner'>>): string {
    return policy?.approver || policy?.owner || '';
}
