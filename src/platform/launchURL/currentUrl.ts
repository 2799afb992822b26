/** The address of the page that the app runs in. Phones have none. */
export function getCurrentUrl(): string {
    return typeof document === 'undefined' ? '' : document.location.href;
}
