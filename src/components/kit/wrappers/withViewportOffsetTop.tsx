import {type ComponentType, useSyncExternalStore} from 'react';

type ViewportOffsetTopProps = {viewportOffsetTop: number};

const getViewport = () => (typeof visualViewport === 'undefined' ? null : visualViewport);
const getOffsetTop = () => getViewport()?.offsetTop ?? 0;

function subscribe(listener: () => void): () => void {
    const viewport = getViewport();
    viewport?.addEventListener('resize', listener);
    viewport?.addEventListener('scroll', listener);
    return () => {
        viewport?.removeEventListener('resize', listener);
        viewport?.removeEventListener('scroll', listener);
    };
}

/**
 * Tells a component how far a browser has pushed the page up for its keyboard. In the phone app that is always 0.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function withViewportOffsetTop<Props extends object>(Component: ComponentType<Props & ViewportOffsetTopProps>) {
    return function WithViewportOffsetTop(props: Omit<Props, keyof ViewportOffsetTopProps>) {
        const viewportOffsetTop = useSyncExternalStore(subscribe, getOffsetTop, getOffsetTop);
        // With the offset the props are whole again, which the compiler cannot see.
        return <Component {...(props as Props)} viewportOffsetTop={viewportOffsetTop} />;
    };
}
