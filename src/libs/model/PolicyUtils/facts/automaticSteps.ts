import {CONST} from '@/CONST';
import type {Policy} from '@/types';

// What a workspace begins and ends its automatic approval and payment with, on the device and on the server.

const {
    AUTO_APPROVE_REPORTS_UNDER_SUGGESTED_CENTS,
    AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS,
    AUTO_REIMBURSEMENT_LIMIT_SUGGESTED_CENTS,
    RANDOM_AUDIT_SUGGESTED_PERCENTAGE,
} = CONST.POLICY;

export function getAutoApprovalSettings(enabled: boolean) {
    return {
        shouldShowAutoApprovalOptions: enabled,
        autoApproval: enabled ? {limit: AUTO_APPROVE_REPORTS_UNDER_SUGGESTED_CENTS, auditRate: RANDOM_AUDIT_SUGGESTED_PERCENTAGE} : {limit: 0, auditRate: 0},
    } satisfies Partial<Policy>;
}

export function getAutoReimbursementSettings(enabled: boolean) {
    return {
        shouldShowAutoReimbursementLimitOption: enabled,
        autoReimbursement: {limit: enabled ? AUTO_REIMBURSEMENT_LIMIT_SUGGESTED_CENTS : AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS},
    } satisfies Partial<Policy>;
}
