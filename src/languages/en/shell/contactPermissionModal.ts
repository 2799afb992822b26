/**
 * Explains why the app asks for the address book, before contacts are imported.
 */
export const contactPermissionModal = {
    title: 'Find people you know',
    prompt: 'Ledgerra can show the people in your address book when you look for somebody. Nobody is invited until you choose them.',
    allow: 'Import contacts',
    notNow: 'Not now',
};
