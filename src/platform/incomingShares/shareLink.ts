const SHARE_LINK = /^ledgerra:\/\/expo-sharing\b/;

/** The address with which the system opens the app when something is shared into it. It names no page. */
export const isShareLink = (url: string): boolean => SHARE_LINK.test(url);
