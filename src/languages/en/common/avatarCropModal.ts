export const avatarCropModal = {
    description: 'Move, zoom and turn the picture until the frame holds what you want to keep.',
    rotate: 'Turn left',
    title: 'Edit photo',
};
