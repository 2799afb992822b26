/**
 * Texts for moving a report, finding another approver and adding expenses to a report. Empty lists
 * have a title and mostly a subtitle. The offline title speaks of this device alone, because
 * expenses that haven't been loaded may still exist.
 */
export const reportChores = {
    chooseOtherWorkspace: 'Choose the workspace to move this report to.',
    noWorkspaceTitle: 'No workspace takes reports',
    noWorkspaceSubtitle: 'You can create a report once you belong to a workspace.',
    chooseOption: 'Please choose an option.',
    noApproverTitle: 'Nobody else can approve',
    noApproverSubtitle: 'This workspace has no other member who may approve this report.',
    addToReport: 'Add to report',
    noUnreportedTitle: 'No unreported expenses',
    noUnreportedSubtitle: 'None of your expenses is waiting for a report.',
    noUnreportedOfflineTitle: 'No unreported expenses on this device',
    moreWhenOnline: "There may be some once you're back online.",
};
