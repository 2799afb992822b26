/**
 * Sends users of the desktop app to the browser or phone.
 */
export const desktopAppRetiredPage = {
    title: 'The desktop app is retired',
    body: 'Ledgerra no longer comes as a desktop app. Please use it in your browser or on your phone.',
    goToWeb: 'Go to web',
};
