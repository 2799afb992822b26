import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {tellOfRefusal} from '@/libs/actions/settings/buildFieldUpdates';
import {getDefaultApprover} from '@/libs/model/PolicyUtils';
import {
    convertApprovalWorkflowToPolicyEmployees,
    convertPolicyEmployeesToApprovalWorkflows,
    getModeAfterWorkflowRemoval,
    getModeAfterWorkflowUpdate,
} from '@/libs/model/WorkflowUtils';
import {write} from '@/libs/network/API';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import type {ApprovalWorkflow, ApprovalWorkflowMember, Approver, Maybe, Policy, PolicyEmployeeList} from '@/types';

// A workflow is saved as what changes of its members. Only that is sent, so that another admin's work on other people stays.

const {CREATE, REMOVE, UPDATE} = CONST.APPROVAL_WORKFLOW.TYPE;

const SETTLED = {pendingAction: null, pendingFields: {submitsTo: null, forwardsTo: null}};

function buildLists(policyID: string, changes: PolicyEmployeeList, more: MergeInput<Policy>, isRemoval = false): UpdateLists {
    const merge = (value: MergeInput<Policy>) => mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), value);
    // Told once more: an earlier change of the same people may have been refused, and has brought back what was there before both.
    // After a removal the answer has told who approves now, and whether more than one person does.
    const settled = Object.entries(changes).map(([login, {submitsTo, forwardsTo}]) => [login, isRemoval ? SETTLED : {submitsTo, forwardsTo, ...SETTLED}]);
    return joinUpdateLists(
        {optimisticData: [setUpdate(KORUNDKEYS.APPROVAL_WORKFLOW, null)]},
        takenBack([merge({employeeList: changes, ...more})], [merge({employeeList: Object.fromEntries(settled), ...(!isRemoval && more)})]),
        // The page shows this above all workflows.
        tellOfRefusal((errors) => [merge({errorFields: {approvalMode: errors}})]),
    );
}

const withChanges = (employees: PolicyEmployeeList, changes: PolicyEmployeeList): PolicyEmployeeList => ({
    ...employees,
    ...Object.fromEntries(Object.entries(changes).map(([login, change]) => [login, {...employees[login], ...change}])),
});

const toJSON = (changes: PolicyEmployeeList) => JSON.stringify(Object.values(changes));

/** Sends nothing when everybody named has these approvers already. */
export function createApprovalWorkflow(approvalWorkflow: ApprovalWorkflow, policy: Maybe<Policy>): void {
    if (!policy) {
        return;
    }
    const changes = convertApprovalWorkflowToPolicyEmployees({approvalWorkflow, previousEmployeeList: policy.employeeList ?? {}, type: CREATE});
    if (Object.keys(changes).length === 0) {
        return;
    }
    const lists = buildLists(policy.id, changes, {approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED});
    write(WRITE_COMMANDS.CREATE_WORKSPACE_APPROVAL, {policyID: policy.id, employees: toJSON(changes)}, lists);
}

/** @param membersToRemove from now on the default approver gets their reports */
export function updateApprovalWorkflow(
    approvalWorkflow: ApprovalWorkflow,
    membersToRemove: readonly ApprovalWorkflowMember[],
    approversToRemove: readonly Approver[],
    policy: Maybe<Policy>,
): void {
    if (!policy) {
        return;
    }
    const previousEmployeeList = policy.employeeList ?? {};
    const newDefaultApprover = approvalWorkflow.isDefault ? approvalWorkflow.approvers[0]?.email : undefined;
    const defaultApprover = newDefaultApprover ?? getDefaultApprover(policy);
    const changes = convertApprovalWorkflowToPolicyEmployees({
        approvalWorkflow,
        previousEmployeeList,
        type: UPDATE,
        membersToRemove,
        approversToRemove,
        defaultApprover,
    });
    if (Object.keys(changes).length === 0 && !newDefaultApprover) {
        return;
    }
    const approvalMode = getModeAfterWorkflowUpdate(policy, withChanges(previousEmployeeList, changes), newDefaultApprover);
    const more = {...(newDefaultApprover && {approver: newDefaultApprover}), ...(approvalMode !== policy.approvalMode && {approvalMode})};
    write(
        WRITE_COMMANDS.UPDATE_WORKSPACE_APPROVAL,
        {policyID: policy.id, employees: toJSON(changes), defaultApprover: newDefaultApprover},
        buildLists(policy.id, changes, more),
    );
}

/** All who approve in the other workflows. A chain that they share with the one that goes is not cut. */
function listOtherApprovers(policy: Policy, {approvers: [first]}: ApprovalWorkflow): Set<string> {
    const {approvalWorkflows} = convertPolicyEmployeesToApprovalWorkflows({policy, personalDetails: undefined, localeCompare: () => 0});
    const others = approvalWorkflows.filter(({approvers}) => approvers[0]?.email !== first?.email);
    return new Set(others.flatMap(({approvers}) => approvers.map(({email}) => email)));
}

/** The workflow's members go back to the default approver, which the server sees to. */
export function removeApprovalWorkflow(approvalWorkflow: ApprovalWorkflow, policy: Maybe<Policy>): void {
    if (!policy) {
        return;
    }
    const previousEmployeeList = policy.employeeList ?? {};
    const members = new Set(approvalWorkflow.members.map(({email}) => email));
    const others = listOtherApprovers(policy, approvalWorkflow);
    const changes = Object.fromEntries(
        Object.entries(convertApprovalWorkflowToPolicyEmployees({approvalWorkflow, previousEmployeeList, type: REMOVE})).flatMap(([login, change]) => {
            const {forwardsTo: _kept, ...rest} = change;
            return others.has(login) ? (members.has(login) ? [[login, rest]] : []) : [[login, change]];
        }),
    );
    const approvalMode = getModeAfterWorkflowRemoval(withChanges(previousEmployeeList, changes), getDefaultApprover(policy));
    write(WRITE_COMMANDS.REMOVE_WORKSPACE_APPROVAL, {policyID: policy.id, employees: toJSON(changes)}, buildLists(policy.id, changes, {approvalMode}, true));
}
