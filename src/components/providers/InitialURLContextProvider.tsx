/*
 * Asks once after mounting for the URL that launched the app, and shares it beside a flag about
 * authentication at startup. Both setters are handed out, and the flag changes only through its
 * setter.
 */
import {type ReactNode, useEffect, useMemo, useState} from 'react';
import {InitialURLContext} from '@/hooks/navigation/useInitialURL';
import {getLaunchURL} from '@/platform/launchURL';

export function InitialURLContextProvider({children}: {children: ReactNode}) {
    const [initialURL, setInitialURL] = useState<string | null>(null);
    const [isAuthenticatedAtStartup, setIsAuthenticatedAtStartup] = useState(false);

    useEffect(() => {
        getLaunchURL()
            .then((url) => {
                // An empty answer leaves alone what a reader may have set in the meantime; a real
                // URL replaces it.
                if (url) {
                    setInitialURL(url);
                }
            })
            .catch(() => {
                // Without an answer the app opens as if it had been opened by hand.
            });
    }, []);

    const value = useMemo(() => ({initialURL, setInitialURL, isAuthenticatedAtStartup, setIsAuthenticatedAtStartup}), [initialURL, isAuthenticatedAtStartup]);
    return <InitialURLContext value={value}>{children}</InitialURLContext>;
}
