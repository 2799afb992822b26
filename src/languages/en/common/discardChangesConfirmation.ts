export const discardChangesConfirmation = {
    title: 'Discard changes?',
    body: 'Are you sure you want to discard the changes you made?',
    confirmText: 'Discard changes',
};
