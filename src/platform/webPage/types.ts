import type {ReactNode} from 'react';

export type WebPageProps = {
    url: string;
    /** What the page is for, for people who can't see it. */
    title?: string;
    /** Hears of each address that the page comes to. In a browser only of those on the app's own site: the others are none of our business. */
    onNavigate?: (url: string) => void;
    /** Hears what the page itself posts as JSON. What other sites post, that it may hold or lead to, is left out. */
    onMessage?: (message: unknown) => void;
    /** Stands in for a page that is loading. */
    loading: ReactNode;
    userAgent?: string;
    /** Goes with the first request, where `canSendHeaders` says so. */
    headers?: Readonly<Record<string, string>>;
    /** Where the page may lead inside the app. Any site with encryption unless they are named. A browser sees to that by itself. */
    allowedOrigins?: readonly string[];
    onLoad?: () => void;
};
