/*
 * Shows a web page in an iframe and passes on two things from it: its address after a load, and
 * the JSON messages it posts. The frame is mounted at once but stays invisible until its first
 * load event, while the caller's placeholder shows. Messages arrive at the app's window, so they
 * are matched to the frame before readMessage checks their origin.
 */
import {type SyntheticEvent, useEffect, useEffectEvent, useRef, useState} from 'react';
import {readMessage} from './readMessage';
import type {WebPageProps} from './types';

export type {WebPageProps} from './types';

export const canSendHeaders = false;

const PAGE = {border: 0, flex: 1, width: '100%', height: '100%', backgroundColor: 'white'} as const;
/**
 * Hidden rather than left out, because a frame has to be in the document for its page to load.
 */
const HIDDEN = {...PAGE, position: 'absolute', opacity: 0, pointerEvents: 'none'} as const;

/** The address of a frame's page, which only pages of the same site tell. */
function readAddress(frame: HTMLIFrameElement): string | undefined {
    try {
        // The browser throws here when the page belongs to another origin.
        return frame.contentWindow?.location.href;
    } catch {
        return undefined;
    }
}

/** Shows a page of the web inside the app. */
export function WebPage({url, title = 'Sign in', onNavigate, onMessage, loading, onLoad: onPageLoad}: WebPageProps) {
    const [isLoading, setIsLoading] = useState(true);
    const frameRef = useRef<HTMLIFrameElement>(null);

    const hear = useEffectEvent(({data, origin, source}: MessageEvent<unknown>) => {
        // Posted JSON null gets through as a message, since only undefined means that there is
        // none.
        const message = source === frameRef.current?.contentWindow ? readMessage(data, origin, url) : undefined;
        if (message !== undefined) {
            onMessage?.(message);
        }
    });
    useEffect(() => {
        const listener = (event: MessageEvent<unknown>) => hear(event);
        window.addEventListener('message', listener);
        return () => window.removeEventListener('message', listener);
    }, []);

    const onLoad = (event: SyntheticEvent<HTMLIFrameElement>) => {
        setIsLoading(false);
        onPageLoad?.();
        const address = readAddress(event.currentTarget);
        if (address) {
            onNavigate?.(address);
        }
    };

    return (
        <>
            {isLoading && loading}
            <iframe ref={frameRef} title={title} src={url} style={isLoading ? HIDDEN : PAGE} onLoad={onLoad} referrerPolicy="no-referrer" />
        </>
    );
}
