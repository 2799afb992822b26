import type {ReactNode} from 'react';
import {HTMLEngineProvider} from '@/components/messages/HTMLEngineProvider';
import {ActiveElementRoleProvider} from '@/components/providers/ActiveElementRoleProvider';
import {FullScreenLoaderContextProvider} from '@/components/providers/FullScreenLoaderContextProvider';
import {LocaleContextProvider} from '@/components/providers/LocaleContextProvider';
import {ThemeIllustrationsProvider} from '@/components/providers/ThemeIllustrationsProvider';
import {ThemeProvider} from '@/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@/components/providers/ThemeStylesProvider';
import {VideoProviders} from '../tests/setup/VideoProviders';

/** What the controls need around them outside the app. */
export function GalleryProviders({theme, children}: {theme: string; children: ReactNode}) {
    return (
        <ThemeProvider theme={theme}>
            <ThemeStylesProvider>
                <ThemeIllustrationsProvider>
                    <LocaleContextProvider>
                        <ActiveElementRoleProvider>
                            <HTMLEngineProvider>
                                <FullScreenLoaderContextProvider>
                                    <VideoProviders>{children}</VideoProviders>
                                </FullScreenLoaderContextProvider>
                            </HTMLEngineProvider>
                        </ActiveElementRoleProvider>
                    </LocaleContextProvider>
                </ThemeIllustrationsProvider>
            </ThemeStylesProvider>
        </ThemeProvider>
    );
}
