import type {ReactNode} from 'react';

/** Phones know no files that are dragged over a page. */
export function NoDropZone({children}: {children: ReactNode}) {
    return children;
}
