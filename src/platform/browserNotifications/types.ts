export type BrowserNotification = {
    /** A newer notification with the same tag takes the place of the older. */
    tag: string;
    title: string;
    body: string;
    onClick: () => void;
};
