/** Of the pages and dialogs in front, the last one on top. */
let titles: ReadonlyArray<{title: string}> = [];
let unreadCount = 0;
let appName: string | undefined;

function write(): void {
    appName ??= document.title;
    const pageTitle = titles.at(-1)?.title;
    const title = pageTitle ? `${pageTitle} – ${appName}` : appName;
    document.title = unreadCount > 0 ? `(${unreadCount}) ${title}` : title;
}

/** Tells the browser's tabs and its history apart. Gives back how the title ends. */
export function showPageTitle(title: string): () => void {
    const entry = {title};
    titles = [...titles, entry];
    write();
    return () => {
        titles = titles.filter((other) => other !== entry);
        write();
    };
}

export function showUnreadCount(count: number): void {
    unreadCount = count;
    write();
}
