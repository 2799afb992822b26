import type {BrowserNotification} from './types';

// On a phone, news come as push notifications.

export function showBrowserNotification(_tag: string, _describe: () => BrowserNotification): void {}

export function closeBrowserNotification(_tag: string): void {}
