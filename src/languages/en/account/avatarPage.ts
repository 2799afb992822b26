export const avatarPage = {
    uploadPhoto: 'Upload photo',
};
