import {isShareLink} from '../incomingShares/shareLink';

const RETURN_FROM_SIGN_IN = /^(ledgerra:\/\/|com\.ledgerra\.app:\/)identity\b/;

/** Android also tells the app of the address at which an outside service's sign-in ends. That one names no page, and holds a token. Nor does that of a share. */
export function isPageLink(url: string): boolean {
    return !RETURN_FROM_SIGN_IN.test(url) && !isShareLink(url);
}
