/**
 * Confirms that a link was sent or a login unlinked.
 */
export const unlinkLoginForm = {
    linkSent: 'Link sent!',
    successfullyUnlinkedLogin: 'Secondary login successfully unlinked!',
};
