export {getCurrentUrl} from './currentUrl';

/** Taken before the app's own navigation writes to the address. */
const pageURL = typeof document === 'undefined' ? null : document.location;
const launchURL = pageURL && (pageURL.pathname !== '/' || pageURL.search) ? pageURL.href : null;

let askForURL = (): Promise<string | null> => Promise.resolve(launchURL);

/** Inside another app, that app knows the address that this one was opened with. */
export function replaceLaunchURLSource(ask: () => Promise<string | null>): void {
    askForURL = ask;
}

/** The address that the app was opened with. The bare site names no page. */
export function getLaunchURL(): Promise<string | null> {
    return askForURL();
}

/** A browser opens an address by loading the page anew, so the running app never hears of one. */
export function addURLListener(_listener: (url: string) => void): () => void {
    return () => {};
}
