import {CONFIG} from '@/CONFIG';

declare global {
    interface Window {
        /** The tag manager of the page takes its events from this list, whenever it comes. */
        dataLayer?: unknown[];
    }
}

/** Counts what the maker wants to know of its customers. Quiet where no tag manager belongs to the build. */
export function recordEvent(event: string, parameters: Readonly<Record<string, string | number>>): void {
    if (!CONFIG.GTM_CONTAINER_ID || typeof document === 'undefined') {
        return;
    }
    window.dataLayer ??= [];
    window.dataLayer.push({event, ...parameters});
}
