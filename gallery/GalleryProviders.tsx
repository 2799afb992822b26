import type {ReactNode} from 'react';
import {ActiveElementRoleProvider} from '@/components/ActiveElementRoleProvider';
import {LocaleContextProvider} from '@/components/LocaleContextProvider';
import {ThemeIllustrationsProvider} from '@/components/ThemeIllustrationsProvider';
import {ThemeProvider} from '@/components/ThemeProvider';
import {ThemeStylesProvider} from '@/components/ThemeStylesProvider';

/** What the controls need around them outside the app. */
export function GalleryProviders({theme, children}: {theme: string; children: ReactNode}) {
    return (
        <ThemeProvider theme={theme}>
            <ThemeStylesProvider>
                <ThemeIllustrationsProvider>
                    <LocaleContextProvider>
                        <ActiveElementRoleProvider>{children}</ActiveElementRoleProvider>
                    </LocaleContextProvider>
                </ThemeIllustrationsProvider>
            </ThemeStylesProvider>
        </ThemeProvider>
    );
}
