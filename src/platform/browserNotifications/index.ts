import type {BrowserNotification} from './types';

// On a phone, news come as push notifications.

export async function showBrowserNotification(_describe: () => BrowserNotification): Promise<void> {}

export function closeBrowserNotification(_tag: string): void {}
