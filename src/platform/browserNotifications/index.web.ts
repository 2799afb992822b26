import type {BrowserNotification} from './types';

const CHANNEL = 'browserNotifications';
/** Time for another window, in which the chat stands open, to say that it has been read. */
const WAIT_MS = 1000;

const shown = new Map<string, Notification>();
/** What is about to be shown. Newer news of the same chat take the place of older ones. */
const waiting = new Map<string, () => BrowserNotification>();
let isAsking = false;
let otherWindows: BroadcastChannel | undefined;

/** Only one window tells of news, and the chat may be read in any. */
function listenToOthers(): void {
    otherWindows ??= new BroadcastChannel(CHANNEL);
    otherWindows.onmessage = ({data}) => remove(String(data));
}

function remove(tag: string): void {
    waiting.delete(tag);
    shown.get(tag)?.close();
    shown.delete(tag);
}

/** Browsers ask the person only after a press, so the first one after there was something to tell begins it. Once in a visit is enough. */
function askAtNextPress(): void {
    if (!isAsking) {
        isAsking = true;
        document.addEventListener('click', () => void Notification.requestPermission(), {capture: true, once: true});
    }
}

function show(tag: string, {title, body, onClick}: BrowserNotification): void {
    try {
        // The app plays its own sound.
        const notification = new Notification(title, {body, tag, silent: true});
        notification.onclick = () => {
            window.focus();
            remove(tag);
            onClick();
        };
        shown.set(tag, notification);
    } catch {
        // Browsers on phones show notifications only for a service worker.
    }
}

/**
 * @param tag a newer notification with the same tag takes the place of the older
 * @param describe called only when the notification will be shown
 */
export function showBrowserNotification(tag: string, describe: () => BrowserNotification): void {
    if (typeof Notification === 'undefined') {
        return;
    }
    if (Notification.permission !== 'granted') {
        if (Notification.permission === 'default') {
            askAtNextPress();
        }
        return;
    }
    listenToOthers();
    if (!waiting.has(tag)) {
        setTimeout(() => {
            const latest = waiting.get(tag);
            waiting.delete(tag);
            if (latest) {
                show(tag, latest());
            }
        }, WAIT_MS);
    }
    waiting.set(tag, describe);
}

export function closeBrowserNotification(tag: string): void {
    if (typeof Notification !== 'undefined' && Notification.permission === 'granted') {
        remove(tag);
        listenToOthers();
        otherWindows?.postMessage(tag);
    }
}
