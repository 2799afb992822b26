/*
 * Translates an edited workflow back into entries for the employee list, the reverse of grouping
 * members into workflows. Approvers are linked into a chain through their forwarding fields,
 * members are pointed at the first approver, and both are compared with the previous list so that
 * unchanged links are left out. People taken out of the workflow are handled last, so their values
 * win over those written before.
 */
import {CONST} from '@/CONST';
import type {ApprovalWorkflow, ApprovalWorkflowMember, Approver, PolicyEmployee, PolicyEmployeeList, ValueOf} from '@/types';

const {CREATE, REMOVE} = CONST.APPROVAL_WORKFLOW.TYPE;
const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type WorkflowChange = {
    approvalWorkflow: ApprovalWorkflow;
    previousEmployeeList: PolicyEmployeeList;
    type: ValueOf<typeof CONST.APPROVAL_WORKFLOW.TYPE>;
    membersToRemove?: readonly ApprovalWorkflowMember[];
    approversToRemove?: readonly Approver[];
    /** Gets the reports of the members who leave the workflow. */
    defaultApprover?: string;
};

/** What has to change in the members' entries, by login. Empty when nothing does. */
export function convertApprovalWorkflowToPolicyEmployees(input: WorkflowChange): PolicyEmployeeList {
    const {approvalWorkflow, previousEmployeeList, type, membersToRemove = [], approversToRemove = [], defaultApprover} = input;
    const {approvers, members} = approvalWorkflow;
    if (!approvers[0]) {
        throw new Error('Approval workflow must have at least one approver');
    }
    const pendingAction = type === CREATE ? ADD : UPDATE;
    const changes: PolicyEmployeeList = {};
    // A second call for the same login builds on the entry from the first, and a field given again
    // is overwritten.
    const change = (email: string, fields: PolicyEmployee) => {
        changes[email] = {...changes[email], email, ...fields, pendingAction};
    };

    for (const [index, {email}] of approvers.entries()) {
        // Approvers A, B, C give A to B, B to C, and an empty value for C, which ends the chain.
        const forwardsTo = type === REMOVE ? '' : (approvers[index + 1]?.email ?? '');
        const previous = previousEmployeeList[email];
        // An unset link equals an empty one, so a last approver who never forwarded yields no
        // change. Somebody missing from the previous list gets an entry in any case.
        if (!previous || (previous.forwardsTo ?? '') !== forwardsTo) {
            change(email, {forwardsTo, pendingFields: {forwardsTo: pendingAction}});
        }
    }
    const submitsTo = type === REMOVE ? '' : approvers[0].email;
    for (const {email} of members) {
        if (previousEmployeeList[email]?.submitsTo !== submitsTo) {
            change(email, {submitsTo, pendingFields: {submitsTo: pendingAction}});
        }
    }
    for (const {email} of membersToRemove) {
        change(email, {submitsTo: defaultApprover});
    }
    for (const {email} of approversToRemove) {
        change(email, {forwardsTo: ''});
    }
    return changes;
}
