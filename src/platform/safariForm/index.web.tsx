import type {ReactNode} from 'react';
import {BrowserUtils} from '@/platform/browser';

/** Safari offers codes and saved logins only for fields that stand in a form. The app itself sends what was typed, so the form does nothing. */
export function SafariFormWrapper({children}: {children: ReactNode}): ReactNode {
    return BrowserUtils.isSafari() ? <form onSubmit={(event) => event.preventDefault()}>{children}</form> : children;
}
