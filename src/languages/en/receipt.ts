export const receipt = {
    cameraErrorMessage: 'An error occurred while taking a photo. Please try again.',
    cameraErrorTitle: 'Camera error',
    deleteReceipt: 'Delete receipt',
    gallery: 'Gallery',
};
