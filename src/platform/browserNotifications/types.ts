export type BrowserNotification = {
    title: string;
    body: string;
    onClick: () => void;
};
