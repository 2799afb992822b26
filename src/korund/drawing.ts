import * as React from 'react';
import {isSanctioned} from './tracking';

type ReactInternals = {A?: {getOwner?: () => unknown} | null};

/** React has no public way to ask whether it is drawing. A test of `useComputed` fails when this one stops working. */
function isDrawing(): boolean {
    const internals: ReactInternals | undefined = Reflect.get(React, '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE');
    return !!internals?.A?.getOwner?.();
}

const IS_CHECKING = process.env.NODE_ENV !== 'production';

/** A component that reads the store by itself is not drawn again when the record changes. */
export function checkNotDrawing(key: string, id = ''): void {
    if (IS_CHECKING && !isSanctioned() && isDrawing()) {
        console.error(new Error(`Korund: "${key}${id}" was read while drawing, so the screen would go stale. Put the call into useComputed(() => ..., deps).`));
    }
}
