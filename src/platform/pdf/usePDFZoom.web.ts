/*
 * Keeps the zoom factor of a scrolling element and changes it by pinch, by wheel or through the
 * returned `zoomBy`. Each change first notes which spot of the content lies under the pointer,
 * then sets the scale. Once the content has been laid out at its new size, a layout effect scrolls
 * that spot back to the same place.
 */
import {type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {MAX_PDF_SCALE} from './types';

type Point = {clientX: number; clientY: number};

const WHEEL_PER_DOUBLING = 200;

function readPinch({touches: [one, other]}: {touches: ArrayLike<Touch> & Iterable<Touch>}) {
    if (!one || !other) {
        return undefined;
    }
    const distance = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY);
    return {distance, clientX: (one.clientX + other.clientX) / 2, clientY: (one.clientY + other.clientY) / 2};
}

/** The zoom of a scrolling element whose only child grows with it. The point that is zoomed at stays where it is. */
export function usePDFZoom(scroller: RefObject<HTMLDivElement | null>) {
    const [scale, setScale] = useState(1);
    // `x` and `y` are pixels from the element's corner. The shares are fractions of the whole
    // content, so they still hold after it has grown.
    const anchor = useRef<{x: number; y: number; shareX: number; shareY: number}>(undefined);

    const zoomBy = (factor: number, point?: Point) => {
        const element = scroller.current;
        if (!element) {
            return;
        }
        const {left, top, width, height} = element.getBoundingClientRect();
        const x = point ? point.clientX - left : width / 2;
        const y = point ? point.clientY - top : height / 2;
        // In an element 400 wide, not scrolled and with content as wide, the middle has share 0.5.
        // At double size the content is 800 wide, and 0.5 * 800 - 200 scrolls to 200, which puts
        // the same spot in the middle again.
        anchor.current = {x, y, shareX: (element.scrollLeft + x) / element.scrollWidth, shareY: (element.scrollTop + y) / element.scrollHeight};
        // Several events can come before the next render, so each builds on the last scale. From
        // 5, a factor of 2 is held at the maximum of 6.
        setScale((last) => Math.round(Math.min(MAX_PDF_SCALE, Math.max(1, last * factor)) * 100) / 100);
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the content has got its new size
    useLayoutEffect(() => {
        if (scroller.current && anchor.current) {
            const {x, y, shareX, shareY} = anchor.current;
            scroller.current.scrollTo(shareX * scroller.current.scrollWidth - x, shareY * scroller.current.scrollHeight - y);
        }
    }, [scale, scroller]);

    const zoom = useEffectEvent(zoomBy);
    useEffect(() => {
        const listening = new AbortController();
        // `preventDefault` has an effect only in listeners that are not passive. The one signal
        // removes all three.
        const options = {passive: false, signal: listening.signal};
        let lastDistance: number | undefined;
        const onTouch = (event: TouchEvent) => {
            const pinch = readPinch(event);
            if (pinch && lastDistance && event.type === 'touchmove') {
                event.preventDefault();
                zoom(pinch.distance / lastDistance, pinch);
            }
            // A touchstart only records the distance, so a new pinch isn't measured against an old
            // one. Fingers that go from 100 to 110 pixels apart zoom by 1.1.
            lastDistance = pinch?.distance;
        };
        // A pinch on a touchpad arrives as a wheel with the Control key.
        const onWheel = (event: WheelEvent) => {
            if (event.ctrlKey) {
                event.preventDefault();
                // Scrolling up by 200 doubles the scale, and down by 200 halves it.
                zoom(2 ** (-event.deltaY / WHEEL_PER_DOUBLING), event);
            }
        };
        scroller.current?.addEventListener('touchstart', onTouch, options);
        scroller.current?.addEventListener('touchmove', onTouch, options);
        scroller.current?.addEventListener('wheel', onWheel, options);
        return () => listening.abort();
    }, [scroller]);

    return {scale, zoomBy};
}
