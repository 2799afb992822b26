/** A setting that is missing or left empty has its default value. */
export function readText(value: string | undefined, defaultValue: string): string {
    return value?.trim() || defaultValue;
}

export function readFlag(value: string | undefined, defaultValue: boolean): boolean {
    return value?.trim() ? value.trim() === 'true' : defaultValue;
}

export function withTrailingSlash(url: string): string {
    return url.endsWith('/') ? url : `${url}/`;
}

/** The address of a service that the app can do without. Empty when there is none. */
export function readOptionalURL(value: string | undefined): string {
    const url = readText(value, '');
    return url && withTrailingSlash(url);
}

/** Only a browser has a document. On phones `location` can be the address of the development bundler. */
export function pageOrigin(): string | undefined {
    return typeof document !== 'undefined' && /^https?:/.test(document.location?.origin ?? '') ? document.location.origin : undefined;
}
