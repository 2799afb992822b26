import type {ComponentType, JSXElementConstructor} from 'react';
import {NarrowPaneContext} from '@/hooks/layout/useResponsiveLayout';

/** The page as it stands in the panel above an expense. @param name of its screen there */
export function aboveExpense(Page: JSXElementConstructor<never>, name: string) {
    const ShownPage = Page as ComponentType<{route: object}>;
    return ({route}: {route: object}) => (
        <NarrowPaneContext value>
            <ShownPage route={{...route, name}} />
        </NarrowPaneContext>
    );
}
