/*
 * Saves up to which amounts a workspace approves and pays without a person, and whether people may
 * approve their own reports. Each function turns its input into the form in which it is stored,
 * compares that with the stored policy and returns without a write when they are equal. Otherwise
 * it hands `write` a command together with lists from `buildFieldUpdates`, placed at the workspace
 * itself or at its `autoApproval` or `autoReimbursement` part. A limit or rate that isn't stored
 * is compared as its default from `CONST.POLICY`.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {convertToBackendAmount} from '@/common/currency';
import {parseFloatAnyLocale} from '@/common/NumberUtils';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace, inWorkspacePart} from '@/libs/actions/settings/workspacePlaces';
import {getAutoApprovalSettings, getAutoReimbursementSettings} from '@/libs/model/PolicyUtils';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';

// Up to which amounts a workspace approves and pays by itself. Who chooses what is stored already sends nothing.

const {AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS, AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS, RANDOM_AUDIT_DEFAULT_PERCENTAGE} = CONST.POLICY;

/**
 * Empty text counts as '0', so a cleared box means a limit of zero. '50' becomes 5000, the unit in
 * which limits are stored and compared.
 */
const toAmount = (text: string) => convertToBackendAmount(parseFloatAnyLocale(text || '0'));

export function enableAutoApprovalOptions(policyID: string, enabled: boolean): void {
    // A switch that was never set is undefined and equals neither true nor false, so the first
    // choice is sent even when it is false.
    if (getPolicy(policyID)?.shouldShowAutoApprovalOptions === enabled) {
        return;
    }
    const {autoApproval, shouldShowAutoApprovalOptions} = getAutoApprovalSettings(enabled);
    // The switch also changes the settings of the part it governs. They go along as `alsoShownBy`,
    // while the switch is the field being saved and the command carries only `enabled`.
    const alsoShownBy = inWorkspacePart(policyID, 'autoApproval')(autoApproval);
    const lists = buildFieldUpdates(inWorkspace(policyID), {shouldShowAutoApprovalOptions}, {alsoShownBy});
    write(WRITE_COMMANDS.ENABLE_POLICY_AUTO_APPROVAL_OPTIONS, {policyID, enabled}, lists);
}

/** @param amount as typed, under which reports are approved by themselves */
export function setPolicyAutomaticApprovalLimit(policyID: string, amount: string): void {
    const limit = toAmount(amount);
    // With `??` a stored limit of 0 is compared as 0. Only a missing one is replaced by the
    // default.
    if (limit !== (getPolicy(policyID)?.autoApproval?.limit ?? AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS)) {
        write(WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_LIMIT, {policyID, limit}, buildFieldUpdates(inWorkspacePart(policyID, 'autoApproval'), {limit}));
    }
}

/** @param percentage as typed, of the reports that somebody looks at all the same */
export function setPolicyAutomaticApprovalRate(policyID: string, percentage: string): void {
    // Only the whole number counts, and it is stored as a fraction: '7.9' gives 7 and then 0.07,
    // and empty text gives 0.
    const auditRate = Number.parseInt(percentage || '0', 10) / 100;
    if (auditRate !== (getPolicy(policyID)?.autoApproval?.auditRate ?? RANDOM_AUDIT_DEFAULT_PERCENTAGE)) {
        const lists = buildFieldUpdates(inWorkspacePart(policyID, 'autoApproval'), {auditRate});
        write(WRITE_COMMANDS.SET_POLICY_AUTOMATIC_APPROVAL_RATE, {policyID, auditRate}, lists);
    }
}

export function enablePolicyAutoReimbursementLimit(policyID: string, enabled: boolean): void {
    if (getPolicy(policyID)?.shouldShowAutoReimbursementLimitOption === enabled) {
        return;
    }
    const {autoReimbursement, shouldShowAutoReimbursementLimitOption} = getAutoReimbursementSettings(enabled);
    const alsoShownBy = inWorkspacePart(policyID, 'autoReimbursement')(autoReimbursement);
    const lists = buildFieldUpdates(inWorkspace(policyID), {shouldShowAutoReimbursementLimitOption}, {alsoShownBy});
    write(WRITE_COMMANDS.ENABLE_POLICY_AUTO_REIMBURSEMENT_LIMIT, {policyID, enabled}, lists);
}

/** @param amount as typed, up to which approved reports are paid by themselves */
export function setPolicyAutoReimbursementLimit(policyID: string, amount: string): void {
    const limit = toAmount(amount);
    if (limit !== (getPolicy(policyID)?.autoReimbursement?.limit ?? AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS)) {
        const lists = buildFieldUpdates(inWorkspacePart(policyID, 'autoReimbursement'), {limit});
        write(WRITE_COMMANDS.SET_POLICY_AUTO_REIMBURSEMENT_LIMIT, {policyID, limit}, lists);
    }
}

/** @param preventSelfApproval whether people may not approve their own reports */
export function setPolicyPreventSelfApproval(policyID: string, preventSelfApproval: boolean): void {
    // There is no default here, so false is also sent as long as nothing is stored.
    if (getPolicy(policyID)?.preventSelfApproval !== preventSelfApproval) {
        const lists = buildFieldUpdates(inWorkspace(policyID), {preventSelfApproval});
        write(WRITE_COMMANDS.SET_POLICY_PREVENT_SELF_APPROVAL, {policyID, preventSelfApproval}, lists);
    }
}
