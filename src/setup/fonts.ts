import {useEffect, useState} from 'react';
import {Log} from '@/libs/base/Log';
import {areFontsSwappedIn} from '@/platform/fonts';
import {loadAppFonts} from '@/styles';

let loading = Promise.resolve();

export function startLoadingFonts(): void {
    loading = loadAppFonts().catch((error: unknown) => Log.hmmm('[Fonts] Could not be loaded', {error}));
}

/** Whether texts may be drawn. Without its fonts the app starts all the same. */
export function useAreFontsReady(): boolean {
    const [isReady, setIsReady] = useState(areFontsSwappedIn);
    useEffect(() => {
        loading.then(() => setIsReady(true));
    }, []);
    return isReady;
}
