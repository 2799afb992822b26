import type {ApprovalWorkflow, ApprovalWorkflowDraft, ApprovalWorkflowMember, Policy} from '@/types';

// Another admin may change the workspace while a workflow is being made or edited. What they did stays.

type Person = Pick<ApprovalWorkflowMember, 'email'>;

const hasSamePeople = (people: ReadonlyArray<Person | undefined>, others: readonly Person[]) =>
    people.length === others.length && others.every(({email}, index) => people[index]?.email === email);

const isAmong = (people: readonly Person[]) => (person: Person) => people.some(({email}) => email === person.email);

/** Nobody submits to who is gone, so that level is open again. */
export function withoutLeavers(draft: ApprovalWorkflowDraft, {employeeList = {}}: Policy): ApprovalWorkflowDraft {
    return {
        ...draft,
        members: draft.members.filter(({email}) => employeeList[email]),
        approvers: Array.from(draft.approvers, (approver) => (approver && employeeList[approver.email] ? approver : undefined)),
    };
}

/** Nobody has touched the workflow since its page was opened, whatever others have made of it. */
export function isUnchanged(draft: ApprovalWorkflowDraft, initial: ApprovalWorkflow): boolean {
    return hasSamePeople(draft.approvers, initial.approvers) && hasSamePeople(draft.members, initial.members);
}

type Now = {
    policy: Policy;
    /** The edited workflow. Somebody else may have deleted it. */
    current: ApprovalWorkflow | undefined;
    defaultMembers: readonly ApprovalWorkflowMember[];
};

/**
 * An edited workflow as it is to be saved, and who has been taken out of it. Whom somebody else has moved to another workflow meanwhile
 * belongs there, newcomers belong to the default one, and approvers that were left alone here are as others have left them.
 *
 * @param initial as it was when editing began
 */
export function catchUp(draft: ApprovalWorkflowDraft, initial: ApprovalWorkflow, {policy, current, defaultMembers}: Now) {
    const isSameChain = hasSamePeople(draft.approvers, initial.approvers);
    const edited = withoutLeavers({...draft, approvers: (isSameChain && current?.approvers) || draft.approvers}, policy);
    if (draft.isDefault) {
        return {edited: {...edited, members: [...defaultMembers]}, membersToRemove: []};
    }
    const wasIn = isAmong(initial.members);
    const isStillIn = ({email}: Person) => policy.employeeList?.[email]?.submitsTo === initial.approvers[0]?.email;
    return {
        edited: {...edited, members: edited.members.filter((member) => !wasIn(member) || isStillIn(member))},
        membersToRemove: initial.members.filter((member) => isStillIn(member) && !isAmong(draft.members)(member)),
    };
}
