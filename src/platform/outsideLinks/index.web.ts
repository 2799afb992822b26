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

/** A browser asks for permissions itself. */
export function openSystemSettings(): void {}
