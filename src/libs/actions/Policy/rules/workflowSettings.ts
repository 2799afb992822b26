/*
 * Changes how a workspace submits, approves and pays reports. The setters follow one path:
 * `buildFieldUpdates` turns the changed fields into update lists for the workspace, and `write`
 * takes these along with the command. Where several fields change together, `marks` names the one
 * under which the change is shown. Turning workflows off sends two commands, and there the order
 * of the steps matters.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {goBackWhenEnableFeature} from '@/libs/actions/Policy/categories';
import {buildFieldUpdates, closeFieldErrors} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {Log} from '@/libs/base/Log';
import {getFrequencySettings, SETTINGS_WITHOUT_WORKFLOWS} from '@/libs/model/PolicyUtils';
import {read, write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import type {ApprovalMode, AutoReportingFrequency, LastPaymentMethod, Policy, ReimbursementChoice} from '@/types';

/**
 * For flags such as loading, which are no settings and so go into the lists directly, without a
 * mark or an error.
 */
const inPolicy = (policyID: string, value: MergeInput<Policy>) => mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), value);

/** Without workflows reports are submitted at once, and neither approved nor paid. */
export function enablePolicyWorkflows(policyID: string, enabled: boolean): void {
    // Spreading `false` adds nothing, so turning workflows on changes the one flag alone, while
    // turning them off also brings the settings that go with it.
    const change = {areWorkflowsEnabled: enabled, ...(!enabled && SETTINGS_WITHOUT_WORKFLOWS)};
    // Before the frequency changes, as a refusal brings back all that there was.
    const lists = buildFieldUpdates(inWorkspace(policyID), change, {marks: ['areWorkflowsEnabled']});
    if (!enabled) {
        // This sends a command of its own, with its own lists and error message, ahead of the one
        // below.
        setWorkspaceAutoReportingFrequency(policyID, CONST.POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT);
    }
    write(WRITE_COMMANDS.ENABLE_POLICY_WORKFLOWS, {policyID, enabled}, lists);
    // Goes back only after turning workflows on, and only in the narrow layout.
    if (enabled && getIsNarrowLayout()) {
        goBackWhenEnableFeature(policyID);
    }
}

export function openPolicyWorkflowsPage(policyID: string): void {
    if (!policyID) {
        Log.warn('openPolicyWorkflowsPage invalid params', {policyID});
        return;
    }
    // Success and failure both end the loading, as otherwise a failed read would leave the page
    // waiting.
    const setLoading = (isLoading: boolean) => [inPolicy(policyID, {isLoading})];
    read(
        READ_COMMANDS.OPEN_POLICY_WORKFLOWS_PAGE,
        {policyID},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}

export function setWorkspaceAutoReportingFrequency(policyID: string, frequency: AutoReportingFrequency): void {
    // The fields to change are worked out from the stored policy as well as the frequency, so they
    // are read at the moment of the call. The command itself carries just the frequency that was
    // asked for.
    const lists = buildFieldUpdates(inWorkspace(policyID), getFrequencySettings(getPolicy(policyID), frequency), {
        marks: ['autoReportingFrequency'],
        error: 'workflowsDelayedSubmissionPage.autoReportingFrequencyErrorMessage',
    });
    write(WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_FREQUENCY, {policyID, frequency}, lists);
}

/** @param autoReportingOffset a day of the month, or one of `AUTO_REPORTING_OFFSET` */
export function setWorkspaceAutoReportingMonthlyOffset(policyID: string, autoReportingOffset: number | string): void {
    if (!policyID) {
        return;
    }
    const lists = buildFieldUpdates(inWorkspace(policyID), {autoReportingOffset}, {error: 'workflowsDelayedSubmissionPage.monthlyOffsetErrorMessage'});
    // The command takes the offset as JSON text under `value`: day 15 goes out as
    // {"autoReportingOffset":15}, and an offset given as a string keeps its quotes.
    write(WRITE_COMMANDS.SET_WORKSPACE_AUTO_REPORTING_MONTHLY_OFFSET, {policyID, value: JSON.stringify({autoReportingOffset})}, lists);
}

/** Whether reports are submitted by themselves. */
export function setWorkspaceAutoHarvesting({id: policyID}: Policy, enabled: boolean): void {
    // Two fields hold the same answer and have to change together; the mark stands under
    // `autoReporting` for both.
    const lists = buildFieldUpdates(
        inWorkspace(policyID),
        {autoReporting: enabled, harvesting: {enabled}},
        {marks: ['autoReporting'], error: 'workflowsDelayedSubmissionPage.autoReportingFrequencyErrorMessage'},
    );
    write(WRITE_COMMANDS.SET_WORKSPACE_AUTO_HARVESTING, {policyID, enabled}, lists);
}

/** @param approver of all who belong to no other workflow */
export function setWorkspaceApprovalMode(policyID: string, approver: string, approvalMode: ApprovalMode): void {
    const lists = buildFieldUpdates(
        inWorkspace(policyID),
        {approver, approvalMode},
        {marks: ['approvalMode'], error: 'workflowsApproverPage.genericErrorMessage'},
    );
    // Each change of the mode also tells the server that automatic approval is off, whereas the
    // local lists hold only the approver and the mode.
    write(WRITE_COMMANDS.SET_WORKSPACE_APPROVAL_MODE, {policyID, value: JSON.stringify({approver, approvalMode, isAutoApprovalEnabled: false})}, lists);
}

export function setWorkspacePayer(policyID: string, reimburserEmail: string): void {
    // The payer is kept both on the workspace and within its account, so both places get the same
    // email in one change.
    const lists = buildFieldUpdates(
        inWorkspace(policyID),
        {reimburser: reimburserEmail, achAccount: {reimburser: reimburserEmail}},
        {marks: ['reimburser'], error: 'workflowsPayerPage.genericErrorMessage'},
    );
    write(WRITE_COMMANDS.SET_WORKSPACE_PAYER, {policyID, reimburserEmail}, lists);
}

type Reimbursement = {
    policyID: string;
    reimbursementChoice: ReimbursementChoice;
    /** From which the app pays. */
    bankAccountID?: number;
    reimburserEmail: string;
    /** How the person has paid in this workspace before. */
    lastPaymentMethod?: string | {expense?: LastPaymentMethod | string | null};
    /** Whether the account becomes what the button for paying offers first, where nothing else is known. */
    shouldUpdateLastPaymentMethod?: boolean;
};

export function setWorkspaceReimbursement(reimbursement: Reimbursement): void {
    const {policyID, reimbursementChoice, bankAccountID, reimburserEmail, lastPaymentMethod, shouldUpdateLastPaymentMethod} = reimbursement;
    const payer = {reimburser: reimburserEmail, achAccount: {reimburser: reimburserEmail, bankAccountID}};
    const lists = buildFieldUpdates(inWorkspace(policyID), {reimbursementChoice, ...payer}, {marks: ['reimbursementChoice']});
    // Added to the lists of the same write, so the loading begins with the change and ends with
    // its answer, whether it is accepted or refused.
    const setLoading = (isLoadingWorkspaceReimbursement: boolean) => inPolicy(policyID, {isLoadingWorkspaceReimbursement});
    lists.optimisticData.push(setLoading(true));
    lists.successData.push(setLoading(false));
    lists.failureData.push(setLoading(false));

    // The earlier method comes in several shapes: a plain name, an object whose `expense` is a
    // name, or one whose `expense` has a `name`. These two lines bring them all down to the name,
    // and a missing or null value ends as undefined.
    const known = typeof lastPaymentMethod === 'string' ? lastPaymentMethod : lastPaymentMethod?.expense;
    const knownName = typeof known === 'string' ? known : known?.name;
    // A method that is already known is left as it is; an empty name counts as unknown.
    if (!knownName && shouldUpdateLastPaymentMethod) {
        const method = {name: CONST.IOU.PAYMENT_TYPE.VBBA, bankAccountID};
        // Stands only among the updates for success, so a refused change has no payment method to
        // take back. The entry is keyed by the workspace, and the same method serves as the one
        // for expenses and as the last used.
        lists.successData.push(mergeUpdate(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD, {[policyID]: {expense: method, lastUsed: method}}));
    }
    write(WRITE_COMMANDS.SET_WORKSPACE_REIMBURSEMENT, {policyID, reimbursementChoice, bankAccountID}, lists);
}

/**
 * Closes what is wrong with some settings of a workspace, by the names under which their marks stand.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function clearPolicyErrorField(policyID: string, ...fields: readonly string[]): void {
    closeFieldErrors(inWorkspace(policyID), ...fields);
}
