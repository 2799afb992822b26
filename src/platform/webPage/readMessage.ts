/** What a page has posted, if it comes from the site that was opened. */
export function readMessage(data: unknown, sender: string, url: string): unknown {
    if (typeof data !== 'string' || !URL.canParse(sender) || new URL(sender).origin !== new URL(url).origin) {
        return undefined;
    }
    try {
        return JSON.parse(data);
    } catch {
        return undefined;
    }
}
