import type {ReactNode} from 'react';

/** Only Safari wants a form around the fields of a sign-in. */
export const SafariFormWrapper = ({children}: {children: ReactNode}): ReactNode => children;
