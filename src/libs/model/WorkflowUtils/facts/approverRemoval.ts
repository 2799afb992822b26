/*
 * Works out what becomes of each approval workflow when one approver leaves. It first finds out
 * whether the default workflow leads to the owner, now or after the change, since that decides
 * whether another workflow becomes superfluous. Then each workflow is kept, marked for removal,
 * handed to the owner or cut short at the leaver's place. The input is not modified.
 */
import type {ApprovalWorkflow, Approver, PersonalDetails} from '@/types';

type Person = Pick<PersonalDetails, 'avatar' | 'displayName' | 'login'>;

/** The workflows after an approver has left the workspace, one for each that is given. The owner steps in. */
export function updateWorkflowDataOnApproverRemoval(input: {
    approvalWorkflows: readonly ApprovalWorkflow[];
    removedApprover: Person;
    ownerDetails: Person;
}): ApprovalWorkflow[] {
    const {approvalWorkflows, removedApprover, ownerDetails} = input;
    const leaving = removedApprover.login;
    const owner = {email: ownerDetails.login ?? '', avatar: ownerDetails.avatar ?? '', displayName: ownerDetails.displayName ?? ''};
    const hasOwner = (approvers: readonly Approver[]) => approvers.some(({email}) => email === owner.email);
    const isOnly = (approvers: readonly Approver[], login: string | undefined) => approvers.length === 1 && approvers[0]?.email === login;

    const defaultApprovers = approvalWorkflows.find(({isDefault}) => isDefault)?.approvers ?? [];
    const isOwnerDefaultApprover = hasOwner(defaultApprovers);
    // If the leaver is the sole default approver, the owner takes that place in the same run, and
    // other workflows must be judged by that outcome.
    const willOwnerBeDefaultApprover = isOwnerDefaultApprover || isOnly(defaultApprovers, leaving);

    return approvalWorkflows.map((workflow) => {
        const {approvers, isDefault} = workflow;
        const removed = {...workflow, removeApprovalWorkflow: true};
        if (isOnly(approvers, leaving) && leaving !== owner.email) {
            // Spreading the owner last replaces who the approver is but keeps the approver's other
            // fields.
            return !isDefault && isOwnerDefaultApprover ? removed : {...workflow, approvers: approvers.map((approver) => ({...approver, ...owner}))};
        }
        // A default workflow with a longer chain is returned as it is.
        if (isDefault) {
            return workflow;
        }
        if (isOnly(approvers, owner.email)) {
            // The workflow's members lose nothing only where the default workflow leads to the owner too.
            return willOwnerBeDefaultApprover ? removed : workflow;
        }
        const position = approvers.findIndex(({email}) => email === leaving);
        // A position of -1 means the leaver is not in this chain; 0 means the chain loses its
        // first approver and is marked for removal.
        if (position <= 0) {
            return position === 0 ? removed : workflow;
        }
        const staying = approvers.slice(0, position);
        // With the owner already earlier in the chain, adding them again would make a circle: "own
        // r y" becomes "own".
        if (hasOwner(staying)) {
            return {...workflow, approvers: staying};
        }
        // Approvers after the leaver are dropped: "x r y" becomes "x own", with x now forwarding
        // to the owner.
        const rerouted = staying.map((approver) => (approver.forwardsTo === leaving ? {...approver, forwardsTo: owner.email} : approver));
        return {...workflow, approvers: [...rerouted, {...owner, isCircularReference: approvers[position]?.isCircularReference}]};
    });
}
