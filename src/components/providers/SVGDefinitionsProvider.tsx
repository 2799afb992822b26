import type {ReactNode} from 'react';

/** The app's drawings carry their own definitions, so there are none to share. */
export function SVGDefinitionsProvider({children}: {children: ReactNode}) {
    return children;
}
