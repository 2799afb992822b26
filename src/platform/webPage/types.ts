import type {ReactNode} from 'react';

export type WebPageProps = {
    url: string;
    /** Hears of each address that the page comes to. In a browser only of those on the app's own site: the others are none of our business. */
    onNavigate: (url: string) => void;
    /** Stands in for a page that is loading. */
    loading: ReactNode;
    userAgent?: string;
};
