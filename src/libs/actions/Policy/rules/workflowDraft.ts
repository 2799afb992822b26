/*
 * Holds one draft in Korund under a single key and lets several steps change parts of it. Errors
 * are kept beside the data under names such as `approver-0`, so the position of a level ties it to
 * its message. Choosing or emptying a level starts from the draft the caller hands in, not from
 * the stored one, and writes back the whole list of approvers, so the caller has to pass the
 * current draft.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {TranslationKey} from '@/languages';
import {calculateApprovers} from '@/libs/model/WorkflowUtils';
import type {ApprovalWorkflow, ApprovalWorkflowDraft, ApprovalWorkflowMember, Approver, Maybe, PersonalDetails, Policy} from '@/types';

// The workflow that is being made or changed. Its pages share it, and nothing is sent before it is saved.

const {APPROVAL_WORKFLOW} = KORUNDKEYS;

const REQUIRED: TranslationKey = 'common.error.fieldRequired';
const CIRCULAR: TranslationKey = 'workflowsPage.approverCircularReference';

/** What a new workflow starts from. */
export const INITIAL_APPROVAL_WORKFLOW: ApprovalWorkflowDraft = {
    members: [],
    approvers: [],
    availableMembers: [],
    usedApproverEmails: [],
    isDefault: false,
    action: CONST.APPROVAL_WORKFLOW.ACTION.CREATE,
};

export function setApprovalWorkflow(workflow: ApprovalWorkflowDraft): void {
    Korund.set(APPROVAL_WORKFLOW, workflow);
}

export function clearApprovalWorkflow(): void {
    Korund.set(APPROVAL_WORKFLOW, null);
}

export function setApprovalWorkflowMembers(members: ApprovalWorkflowMember[]): void {
    Korund.merge(APPROVAL_WORKFLOW, {members, errors: null});
}

export function clearApprovalWorkflowApprovers(): void {
    Korund.merge(APPROVAL_WORKFLOW, {approvers: []});
}

type ChosenApprover = {
    approver: Approver;
    /** The level, from 0. */
    approverIndex: number;
    currentApprovalWorkflow: Maybe<ApprovalWorkflowDraft>;
    policy: Maybe<Policy>;
    personalDetailsByEmail: Maybe<Readonly<Record<string, Maybe<PersonalDetails>>>>;
};

/** Whoever passes reports on already brings the approvers behind them along. */
export function setApprovalWorkflowApprover({approver, approverIndex, currentApprovalWorkflow, policy, personalDetailsByEmail}: ChosenApprover): void {
    const employees = policy?.employeeList;
    if (!currentApprovalWorkflow || !employees || !personalDetailsByEmail) {
        return;
    }
    const before = currentApprovalWorkflow.approvers;
    // Filled by length, so a level past the end leaves empty slots before it: with one approver
    // and index 2 the list becomes first, undefined, chosen.
    const approvers = Array.from({length: Math.max(before.length, approverIndex + 1)}, (_slot, index) => (index === approverIndex ? approver : before[index]));
    if (employees[approver.email]?.forwardsTo) {
        // The calculated chain begins with the chosen approver, so it replaces that slot and all
        // behind it. With A, B, C and index 1, only A remains of the old list.
        approvers.splice(approverIndex, approvers.length, ...calculateApprovers({employees, firstEmail: approver.email, personalDetailsByEmail}));
    }
    // Worked out anew for the whole list, as one choice can cause or end a repetition further
    // down. Only the later one is marked: in A, B, A that is the third.
    const checked = approvers.map(
        (slot, index) => slot && {...slot, isCircularReference: approvers.slice(0, index).some((earlier) => earlier?.email === slot.email)},
    );
    // Null is written where nothing is wrong, because a merge would keep the old message under a
    // name that is left out.
    const errors: Record<string, string | null> = {additionalApprover: null};
    for (const [index, slot] of checked.entries()) {
        if (slot) {
            errors[`approver-${index}`] = slot.isCircularReference ? CIRCULAR : null;
        }
    }
    // Levels that are gone take their errors along.
    for (let index = checked.length; index < before.length; index++) {
        errors[`approver-${index}`] = null;
    }
    Korund.merge(APPROVAL_WORKFLOW, {approvers: checked, errors});
}

export function clearApprovalWorkflowApprover({
    approverIndex,
    currentApprovalWorkflow,
}: Pick<ChosenApprover, 'approverIndex' | 'currentApprovalWorkflow'>): void {
    if (!currentApprovalWorkflow) {
        return;
    }
    // The slot is emptied rather than removed, so that later levels keep their index. Empty slots
    // at the end are then cut off: emptying the last of A, undefined, C leaves just A, and with no
    // approver left -1 + 1 gives an empty list.
    const approvers = currentApprovalWorkflow.approvers.map((slot, index) => (index === approverIndex ? undefined : slot));
    Korund.merge(APPROVAL_WORKFLOW, {approvers: approvers.slice(0, approvers.findLastIndex(Boolean) + 1), errors: null});
}

/** Notes what is missing or wrong, for the page to show. */
export function validateApprovalWorkflow(workflow: ApprovalWorkflowDraft): workflow is ApprovalWorkflowDraft & ApprovalWorkflow {
    const errors: Record<string, string> = {};
    // A list from disk has null where a level is empty, and one with holes has nothing: both count.
    for (const [index, slot] of Array.from(workflow.approvers).entries()) {
        if (!slot || slot.isCircularReference) {
            errors[`approver-${index}`] = slot ? CIRCULAR : REQUIRED;
        }
    }
    if (workflow.members.length === 0 && !workflow.isDefault) {
        errors.members = REQUIRED;
    }
    if (workflow.approvers.length === 0) {
        errors.additionalApprover = REQUIRED;
    }
    Korund.merge(APPROVAL_WORKFLOW, {errors});
    // Judged by what was found just now, not by what is stored.
    return Object.keys(errors).length === 0;
}
