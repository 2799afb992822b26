/*
 * Shares the role of the focused element through context, renewed whenever `focusedElementRole`
 * reports a change.
 */
import {type ReactNode, useSyncExternalStore} from 'react';
import {ActiveElementRoleContext} from '@/hooks/input/useActiveElementRole';
import {focusedElementRole} from '@/platform/focusedElement';

export function ActiveElementRoleProvider({children}: {children: ReactNode}) {
    // The last argument serves server rendering, where no element has focus.
    const role = useSyncExternalStore(focusedElementRole.subscribe, focusedElementRole.get, () => undefined);
    return <ActiveElementRoleContext value={role}>{children}</ActiveElementRoleContext>;
}
