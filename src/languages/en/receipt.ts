/**
 * Labels receipt actions and words their failures. When sending can't be repeated, the text
 * advises downloading the receipt first, since it has to be added again.
 */
export const receipt = {
    cameraErrorMessage: 'An error occurred while taking a photo. Please try again.',
    cameraErrorTitle: 'Camera error',
    cannotRetry: "It can't be sent again from here. Download it if you still can, and add it to the expense anew.",
    cannotRotate: "The receipt couldn't be turned. Please try again.",
    card: 'Card',
    deleteConfirmation: 'Are you sure you want to delete this receipt?',
    electronic: 'Electronic receipt',
    rotate: 'Rotate',
    deleteReceipt: 'Delete receipt',
    gallery: 'Gallery',
};
