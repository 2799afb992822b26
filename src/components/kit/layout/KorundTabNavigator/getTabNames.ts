import {Children, isValidElement, type ReactNode} from 'react';

/** The names of the pages among a navigator's children. */
export function getTabNames(children: ReactNode): string[] {
    return Children.toArray(children).flatMap((child) => {
        if (!isValidElement<{name?: unknown}>(child)) {
            return [];
        }
        const {name} = child.props;
        return typeof name === 'string' ? [name] : [];
    });
}
