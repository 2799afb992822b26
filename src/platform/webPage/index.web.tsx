import {type SyntheticEvent, useState} from 'react';
import type {WebPageProps} from './types';

export type {WebPageProps} from './types';

const PAGE = {border: 0, flex: 1, width: '100%', height: '100%', backgroundColor: 'white'} as const;
const HIDDEN = {...PAGE, position: 'absolute', opacity: 0, pointerEvents: 'none'} as const;

/** The address of a frame's page, which only pages of the same site tell. */
function readAddress(frame: HTMLIFrameElement): string | undefined {
    try {
        return frame.contentWindow?.location.href;
    } catch {
        return undefined;
    }
}

/** Shows a page of the web inside the app. */
export function WebPage({url, onNavigate, loading}: WebPageProps) {
    const [isLoading, setIsLoading] = useState(true);

    const onLoad = (event: SyntheticEvent<HTMLIFrameElement>) => {
        setIsLoading(false);
        const address = readAddress(event.currentTarget);
        if (address) {
            onNavigate(address);
        }
    };

    return (
        <>
            {isLoading && loading}
            <iframe title="Sign in" src={url} style={isLoading ? HIDDEN : PAGE} onLoad={onLoad} referrerPolicy="no-referrer" />
        </>
    );
}
