/**
 * Ends the hovering of a control once the pointer is elsewhere. A browser doesn't do that for a row that was put to another place in its list while the
 * pointer lay on it.
 */
export function watchHover(event: unknown): void {
    const control = event instanceof Event ? event.currentTarget : undefined;
    if (!(control instanceof Element)) {
        return;
    }
    const notePlace = ({target}: PointerEvent) => {
        if (!(target instanceof Node) || !control.contains(target)) {
            document.removeEventListener('pointerover', notePlace, {capture: true});
            control.dispatchEvent(new Event('pointerleave'));
        }
    };
    document.addEventListener('pointerover', notePlace, {capture: true});
}
