export const addTrailingForwardSlash = (url: string): string => (url.endsWith('/') ? url : `${url}/`);

export const addLeadingForwardSlash = (path: string): string => (path.startsWith('/') ? path : `/${path}`);

function parse(url: string): URL | undefined {
    try {
        return new URL(url);
    } catch {
        return undefined;
    }
}

/** Whether an address lies on a site. The "www." at the front makes no difference. */
export function hasSameLedgerraOrigin(url: string, siteURL: string): boolean {
    const site = parse(siteURL);
    const withoutWww = (address: URL | undefined) => address?.origin.replace('://www.', '://');
    return !!site && withoutWww(parse(url)) === withoutWww(site);
}

/** The path of an address with its query and fragment, without the "/" at its front. */
export function getPathFromURL(url: string): string {
    const address = parse(url);
    return address ? `${address.pathname}${address.search}${address.hash}`.slice(1) : '';
}

/** The host of an address that has its scheme. */
export function extractUrlDomain(url: string): string | undefined {
    return /^[a-z]+:\/\/([^/?#:@\s]+)(?::\d+)?(?:[/?#]|$)/i.exec(url)?.[1]?.toLowerCase();
}
