/** The two functions of the browser's renderer that the app calls itself. The toolkit brings the package without types. */
declare module 'react-dom' {
    import type {ReactNode, ReactPortal} from 'react';

    export function createPortal(children: ReactNode, container: Element, key?: string | null): ReactPortal;
    export function flushSync(update: () => void): void;
}
