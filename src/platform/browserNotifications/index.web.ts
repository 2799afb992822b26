import type {BrowserNotification} from './types';

const shown = new Map<string, Notification>();
let answer: Promise<NotificationPermission> | undefined;

/** Asks when there is something to tell for the first time, and once in a visit at most. */
async function isAllowed(): Promise<boolean> {
    if (typeof Notification === 'undefined') {
        return false;
    }
    if (Notification.permission === 'default') {
        answer ??= Notification.requestPermission();
        await answer;
    }
    return Notification.permission === 'granted';
}

/** @param describe called only when the notification will be shown */
export async function showBrowserNotification(describe: () => BrowserNotification): Promise<void> {
    if (!(await isAllowed())) {
        return;
    }
    const {tag, title, body, onClick} = describe();
    try {
        // The app plays its own sound.
        const notification = new Notification(title, {body, tag, silent: true});
        notification.onclick = () => {
            window.focus();
            closeBrowserNotification(tag);
            onClick();
        };
        shown.set(tag, notification);
    } catch {
        // Browsers on phones show notifications only for a service worker.
    }
}

export function closeBrowserNotification(tag: string): void {
    shown.get(tag)?.close();
    shown.delete(tag);
}
