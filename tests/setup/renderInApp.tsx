import {type RenderResult, render} from '@testing-library/react';
import type {ReactElement, ReactNode} from 'react';
import {FullScreenLoaderContextProvider} from '@/components/providers/FullScreenLoaderContextProvider';
import {LocaleContextProvider} from '@/components/providers/LocaleContextProvider';
import {ThemeProvider} from '@/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@/components/providers/ThemeStylesProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {settle} from './settle';

// Every test file has a store of its own, in memory.
Korund.init({keys: KORUNDKEYS});

/** Empties the store and loads the English texts: for `beforeEach`. */
export async function startTestApp(): Promise<void> {
    await Korund.clear();
    await IntlStore.load('en');
}

/** What stands around every component of the app. */
function AppFrame({children}: {children: ReactNode}) {
    return (
        <LocaleContextProvider>
            <ThemeProvider theme="light">
                <ThemeStylesProvider>
                    <FullScreenLoaderContextProvider>{children}</FullScreenLoaderContextProvider>
                </ThemeStylesProvider>
            </ThemeProvider>
        </LocaleContextProvider>
    );
}

/** Draws a component as it stands in the app, with everything read that it reads at first. */
export async function renderInApp(element: ReactElement): Promise<RenderResult> {
    const result = render(element, {wrapper: AppFrame});
    await settle();
    return result;
}
