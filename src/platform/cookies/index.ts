/*
 * Reads and writes the page's cookies through document.cookie, and picks a help page when the
 * browser doesn't keep them. Values are percent-encoded on the way in and decoded on the way out.
 * Without a document, writes do nothing and reads find no cookie.
 */
import {addDays} from 'date-fns';
import {CONST} from '@/CONST';
import {type BrowserName, BrowserUtils} from '@/platform/browser';

const HELP_PAGES: Partial<Record<BrowserName, string>> = {
    [CONST.BROWSER.CHROME]: 'https://support.google.com/chrome/answer/95647',
    [CONST.BROWSER.EDGE]: 'https://support.microsoft.com/microsoft-edge',
    [CONST.BROWSER.FIREFOX]: 'https://support.mozilla.org/kb/websites-say-cookies-are-blocked-unblock-them',
    [CONST.BROWSER.OPERA]: 'https://help.opera.com/latest/web-preferences/#cookies',
    [CONST.BROWSER.SAFARI]: 'https://support.apple.com/guide/safari/sfri11471',
};
const HELP_SEARCH = 'https://duckduckgo.com/?q=enable+cookies';

const hasCookieStore = () => typeof document !== 'undefined';

function write(cookie: string): void {
    if (hasCookieStore()) {
        // biome-ignore lint/suspicious/noDocumentCookie: the newer interface answers later, and not in every browser
        document.cookie = cookie;
    }
}

/** The cookies of the page. On a phone there are none. */
export const BrowserCookies = {
    NAME_LAST_PAGE: 'lastPage',
    NAME_LAST_REPORTS_PAGE: 'lastReportsPage',
    NAME_STASHED_SUPPORT: '_stashedSupportLogin',
    NAME_WEB_COOKIE: 'ledgerraWeb',
    NAME_EXPENSES_VIEW_MODE: 'expensesPageViewMode',
    MOBILE_APP_VERSION: 'appversion',
    TWO_FACTOR_DEVICE_TOKEN: 'stashedTwoFactorLogin',

    /** Without days it lasts until the browser is closed. */
    set(name: string, value: string, days: number | null): void {
        // Encoding keeps a semicolon in the value from ending the cookie: "b;c" is stored as
        // "b%3Bc". The name is written as it stands.
        write(`${name}=${encodeURIComponent(value)}${days === null ? '' : `;expires=${addDays(new Date(), days).toUTCString()}`}`);
    },

    // A cookie goes away when its expiry has been reached; toUTCString drops the milliseconds, so
    // this time is never in the future.
    remove: (name: string): void => write(`${name}=; expires=${new Date().toUTCString()}`),

    get(name: string): string | null {
        const cookies = name && hasCookieStore() ? document.cookie.split(/;\s*/) : [];
        // The equals sign belongs to the search, so "my" doesn't match "myPage=1".
        const cookie = cookies.find((one) => one.startsWith(`${name}=`));
        return cookie === undefined ? null : decodeURIComponent(cookie.slice(name.length + 1));
    },

    getJSON(name: string, fallback: unknown = null): unknown {
        try {
            return JSON.parse(BrowserCookies.get(name) ?? '');
        } catch {
            // Badly encoded values end here too, as the decoding in get runs inside the try.
            return fallback;
        }
    },

    has: (name: string): boolean => BrowserCookies.get(name) !== null,

    enabled(): boolean {
        const name = `cookieTest_${Math.floor(Math.random() * 1000)}`;
        BrowserCookies.set(name, 'enabled', 1);
        // A browser that blocks cookies can drop the write without an error, so only reading it
        // back tells.
        const isEnabled = BrowserCookies.has(name);
        if (isEnabled) {
            BrowserCookies.remove(name);
        }
        return isEnabled;
    },

    /** Where to read how cookies are turned on; null when they are. */
    getHelpLink: (): string | null => (BrowserCookies.enabled() ? null : (HELP_PAGES[BrowserUtils.getBrowser()] ?? HELP_SEARCH)),
};
