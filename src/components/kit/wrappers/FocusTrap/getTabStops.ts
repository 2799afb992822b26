const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex], [contenteditable="true"]';

/** What the Tab key visits within elements of the page, in its order. */
export function getTabStops(containers: readonly Element[]): HTMLElement[] {
    return containers
        .flatMap((container) => [...container.querySelectorAll<HTMLElement>(FOCUSABLE)])
        .filter((element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.getClientRects().length > 0);
}
