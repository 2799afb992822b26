/*
 * Gives a component, and what it renders, the dark theme and its styles in place of those around
 * it.
 */
import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {ThemeProvider} from '@/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@/components/providers/ThemeStylesProvider';

/** The sign-in page is dark, whatever the theme of the app. */
export function WithTheme<Props extends object>(WrappedComponent: ComponentType<Props>) {
    // Call WithTheme at module level: a call during a render makes a new component type, which
    // React would mount afresh.
    return function ComponentWithTheme(props: Props) {
        return (
            <ThemeProvider theme={CONST.THEME.DARK}>
                <ThemeStylesProvider>
                    <WrappedComponent {...props} />
                </ThemeStylesProvider>
            </ThemeProvider>
        );
    };
}
