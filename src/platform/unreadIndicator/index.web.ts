const COUNT_BEFORE_TITLE = /^\(\d+\) /;

/** Shows in the page's title, and on the icon of an installed app, how many chats are unread. */
export function updateUnread(count: number): void {
    if (typeof document === 'undefined') {
        return;
    }
    const title = document.title.replace(COUNT_BEFORE_TITLE, '');
    document.title = count > 0 ? `(${count}) ${title}` : title;
    // Browsers refuse it for pages that are not installed.
    navigator.setAppBadge?.(count).catch(() => {});
}
