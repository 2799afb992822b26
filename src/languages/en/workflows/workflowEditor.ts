/** The pages on which an approval workflow is made and changed. */
export const workflowEditor = {
    createTitle: 'New approval workflow',
    createSubtitle: 'Check who approves, and in which order.',
    editTitle: 'Edit approval workflow',
    editSubtitle: 'Change who approves, and in which order.',
    create: 'Add workflow',
    delete: 'Delete workflow',
    deletePrompt: 'Its members go back to the default workflow. Reports that they have submitted stay with who has them.',
    expensesFromSubtitle: 'Whose expenses shall go this way?',
    noMembers: 'Everybody has a workflow of their own',
    noMembersSubtitle: 'Open the workflow of the people you are looking for, and change it there.',
    approverSubtitle: 'Who shall approve their reports?',
    noApprovers: 'Nobody left to approve',
    noApproversSubtitle: 'Invite more people to the workspace to choose an approver among them.',
};
