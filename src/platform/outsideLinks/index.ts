import {Linking} from 'react-native';
import {checkAddress} from './safeAddress';

/** Opens an address outside the app. */
export function openOutside(url: string): void {
    checkAddress(url);
    Linking.openURL(url).catch(() => {
        // No app for this kind of address: the system has told so.
    });
}

/** Opens an address that is still being found. */
export function openWindow(address: Promise<string>): boolean {
    address.then(openOutside, () => {});
    return true;
}

export async function openTab(address: Promise<string>): Promise<void> {
    openOutside(await address);
}

/** The app's own page in the system's settings, where its permissions are. */
export function openSystemSettings(): void {
    Linking.openSettings();
}
