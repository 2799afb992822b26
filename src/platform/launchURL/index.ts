export {getCurrentUrl} from './currentUrl';

import {Linking} from 'react-native';
import {ROUTES} from '@/ROUTES';
import {isShareLink} from '../incomingShares/shareLink';
import {isPageLink} from './isPageLink';

function toPageLink(url: string | null | undefined): string | null {
    if (url && isShareLink(url)) {
        return `ledgerra://${ROUTES.SHARE_ROOT}`;
    }
    return url && isPageLink(url) ? url : null;
}

let askForURL = (): Promise<string | null> => Linking.getInitialURL().then(toPageLink);

/** Inside another app, that app knows the address that this one was opened with. */
export function replaceLaunchURLSource(ask: () => Promise<string | null>): void {
    askForURL = ask;
}

/** The address that the app was opened with, when it was opened by one. */
export function getLaunchURL(): Promise<string | null> {
    return askForURL();
}

/** Calls back with each address that opens the app while it runs. Returns what ends that. */
export function addURLListener(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({url}) => isPageLink(url) && listener(url));
    return () => subscription.remove();
}
