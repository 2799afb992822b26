const FOCUSABLE = 'a[href], button, iframe, input, select, textarea, [tabindex], [contenteditable="true"]';

/** What the Tab key visits within elements of the page, in its order. */
export function getTabStops(containers: readonly Element[]): HTMLElement[] {
    return containers
        .flatMap((container) => [...container.querySelectorAll<HTMLElement>(FOCUSABLE)])
        .filter((element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.getClientRects().length > 0);
}

/** The stop after a control, or the one before it. The control itself may have been disabled by its own press. */
export function findStopBeside(stops: readonly HTMLElement[], control: Node, isBackwards = false): HTMLElement | undefined {
    const side = isBackwards ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
    const isBeside = (stop: HTMLElement) => (control.compareDocumentPosition(stop) & side) > 0;
    return isBackwards ? stops.findLast(isBeside) : stops.find(isBeside);
}
