type Pixels = {minHeightInPx: number; minWidthInPx: number; maxHeightInPx: number; maxWidthInPx: number};

export const avatarWithImagePicker = {
    deleteWorkspaceError: 'Sorry, there was an unexpected problem deleting your workspace avatar.',
    editImage: 'Edit photo',
    notAllowedExtension: ({allowedExtensions}: {allowedExtensions: readonly string[]}) =>
        `The profile picture must be one of the following types: ${allowedExtensions.join(', ')}.`,
    removePhoto: 'Remove photo',
    resolutionConstraints: ({minHeightInPx, minWidthInPx, maxHeightInPx, maxWidthInPx}: Pixels) =>
        `Please upload an image larger than ${minHeightInPx}x${minWidthInPx} pixels and smaller than ${maxHeightInPx}x${maxWidthInPx} pixels.`,
    sizeExceeded: ({maxUploadSizeInMB}: {maxUploadSizeInMB: number}) => `The selected image is larger than the maximum size of ${maxUploadSizeInMB} MB.`,
    uploadPhoto: 'Upload photo',
    viewPhoto: 'View photo',
};
