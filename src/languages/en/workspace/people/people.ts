type Member = {memberName: string};

export const people = {
    genericFailureMessage: 'An error occurred removing a member from the workspace, please try again',
    removeMembersPrompt: ({memberName}: Member) => ({
        one: `Are you sure you want to remove ${memberName}?`,
        other: 'Are you sure you want to remove these members?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}: Member & {ownerName: string}) =>
        `${memberName} is an approver in this workspace. When you unshare this workspace with them, we’ll replace them in the approval workflow with the workspace owner, ${ownerName}`,
    removeApproversPrompt: ({names, ownerName}: {names: string; ownerName: string}) =>
        `${names} approve reports here. ${ownerName}, the workspace owner, will take their place.`,
    removeMembersTitle: () => ({one: 'Remove member', other: 'Remove members'}),
    findMember: 'Find member',
    removeWorkspaceMemberButtonTitle: 'Remove from workspace',
    removeGroupMemberButtonTitle: 'Remove from group',
    removeRoomMemberButtonTitle: 'Remove from chat',
    removeMemberPrompt: ({memberName}: Member) => `Are you sure you want to remove ${memberName}?`,
    removeCardsPrompt: 'Their Ledgerra Cards will be deactivated, and their other company cards unassigned. Please have the bank block those.',
    removeWithOpenReportsPrompt: ({count, amount}: {count: number; amount: string}) => ({
        one: `One report with ${amount} hasn't been approved or paid yet.`,
        other: `${count} reports with ${amount} in total haven't been approved or paid yet.`,
    }),
    removeMemberTitle: 'Remove member',
    transferOwner: 'Transfer owner',
    makeMember: () => ({one: 'Make member', other: 'Make members'}),
    makeAdmin: () => ({one: 'Make admin', other: 'Make admins'}),
    makeAuditor: () => ({one: 'Make auditor', other: 'Make auditors'}),
    selectAll: 'Select all',
    error: {
        genericAdd: 'There was a problem adding this workspace member',
        cannotRemove: "You can't remove yourself or the workspace owner",
        join: "You couldn't join that workspace. Ask one of its members to invite you.",
        genericRemove: 'There was a problem removing that workspace member',
    },
    addedWithPrimary: 'Some members were added with their primary logins.',
    invitedBySecondaryLogin: ({secondaryLogin}: {secondaryLogin: string}) => `Added by secondary login ${secondaryLogin}.`,
    workspaceMembersCount: ({count}: {count: number}) => `Total workspace members: ${count}`,
    importMembers: 'Import members',
    removeMemberPromptApprover: ({approver, workspaceOwner}: {approver: string; workspaceOwner: string}) =>
        `If you remove ${approver} from this workspace, we'll replace them in the approval workflow with ${workspaceOwner}, the workspace owner.`,
    removeMemberPromptPendingApproval: ({memberName}: Member) =>
        `${memberName} has outstanding expense reports to approve. Please ask them to approve, or take control of their reports before removing them from the workspace.`,
    removeMemberPromptReimburser: ({memberName}: Member) =>
        `You can't remove ${memberName} from this workspace. Please set a new reimburser in Workflows > Make or track payments, then try again.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}: Member & {workspaceOwner: string}) =>
        `If you remove ${memberName} from this workspace, we'll replace them as the preferred exporter with ${workspaceOwner}, the workspace owner.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}: Member & {workspaceOwner: string}) =>
        `If you remove ${memberName} from this workspace, we'll replace them as the technical contact with ${workspaceOwner}, the workspace owner.`,
    /** Why somebody can be neither ticked nor removed. */
    staying: {
        self: 'You',
        payer: 'Pays the reports',
    },
    cards: 'Cards',
    noMembers: 'No members yet',
    noMembersDescription: 'Invite the people whose expenses this workspace is for.',
    roleDescription: {
        admin: 'Changes the workspace and invites people, and sees all reports.',
        auditor: 'Reads all reports without changing anything.',
        user: 'Hands in expenses, and approves where a workflow says so.',
    },
    cannotRemoveUserDueToReport: ({memberName}: Member) =>
        `${memberName} has an outstanding processing report to take action on. Please ask them to complete the required action before removing them from the workspace.`,
};
