export const ROW_MARK = {chatRow: true};
export const ROWS = '[data-chat-row]';

export function findScroller(row: HTMLElement): HTMLElement {
    let holder = row.parentElement;
    while (holder && !/auto|scroll/.test(getComputedStyle(holder).overflowY)) {
        holder = holder.parentElement;
    }
    return holder ?? document.body;
}

/** Moves the browser's focus to another drawn row of the same list. False for a key that moves nothing. */
export function focusNeighbourRow(row: unknown, key: string): boolean {
    // A phone's views are elements too, but there is no document.
    if (typeof document === 'undefined' || !(row instanceof HTMLElement) || !['ArrowUp', 'ArrowDown', 'Home', 'End'].includes(key)) {
        return false;
    }
    // The list keeps its elements in any order, and parks those that it doesn't need far above its top.
    const scroller = findScroller(row);
    const listTop = scroller.getBoundingClientRect().top - scroller.scrollTop;
    const rows = [...scroller.querySelectorAll<HTMLElement>(ROWS)]
        .map((element) => ({element, box: element.getBoundingClientRect()}))
        .filter(({box}) => box.bottom >= listTop)
        .sort((first, second) => first.box.top - second.box.top)
        .map(({element}) => element);
    const index = rows.indexOf(row);
    const target = rows[{ArrowUp: index - 1, ArrowDown: index + 1, Home: 0}[key] ?? rows.length - 1];
    target?.focus({preventScroll: true});
    target?.scrollIntoView({block: 'nearest'});
    return true;
}
