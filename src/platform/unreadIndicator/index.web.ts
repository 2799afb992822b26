import {showUnreadCount} from '../windowTitle';

/** Shows in the page's title, and on the icon of an installed app, how many chats are unread. */
export function updateUnread(count: number): void {
    if (typeof document === 'undefined') {
        return;
    }
    showUnreadCount(count);
    // Browsers refuse it for pages that are not installed.
    navigator.setAppBadge?.(count).catch(() => {});
}
