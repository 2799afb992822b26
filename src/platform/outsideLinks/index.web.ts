import {checkAddress} from './safeAddress';

/** Opens an address outside the app. The other page learns nothing of this one. */
export function openOutside(url: string): void {
    checkAddress(url);
    if (/^https?:/i.test(url.trim())) {
        window.open(url, '_blank', 'noopener,noreferrer');
    } else {
        // Another program takes it, and an empty tab would stay behind.
        document.location.assign(url);
    }
}

/**
 * Opens a window for an address that is still being found. Browsers allow windows only while a press is handled, so it opens first.
 *
 * @returns false when the browser has blocked it
 */
export function openWindow(address: Promise<string>): boolean {
    // Whoever presses twice gets the same window.
    const opened = window.open('', 'outside', 'popup,width=600,height=760');
    if (!opened) {
        return false;
    }
    // One that is open already may lie behind this one.
    opened.focus();
    // The other page learns nothing of this one.
    opened.opener = null;
    address.then(
        (url) => {
            checkAddress(url);
            opened.location.replace(url);
        },
        () => opened.close(),
    );
    return true;
}

/** Opens a tab for an address that is still being found, for a site that people stay on. */
export async function openTab(address: Promise<string>): Promise<void> {
    const tab = window.open('', '_blank');
    if (!tab) {
        openOutside(await address);
        return;
    }
    tab.opener = null;
    try {
        const url = await address;
        checkAddress(url);
        tab.location.replace(url);
    } catch (error) {
        tab.close();
        throw error;
    }
}

/** A browser asks for permissions itself. */
export function openSystemSettings(): void {}
