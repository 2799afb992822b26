import type {ApprovalWorkflowDraft, Policy} from '@/types';

/** Another admin may have removed somebody since. Nobody submits to who is gone, so that level is open again. */
export function withoutLeavers(draft: ApprovalWorkflowDraft, {employeeList = {}}: Policy): ApprovalWorkflowDraft {
    return {
        ...draft,
        members: draft.members.filter(({email}) => employeeList[email]),
        approvers: Array.from(draft.approvers, (approver) => (approver && employeeList[approver.email] ? approver : undefined)),
    };
}
