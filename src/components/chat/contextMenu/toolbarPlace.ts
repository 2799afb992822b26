import {findScroller, ROWS} from '@/components/chat/rows/rowFocus';

const CONTROLS = 'a, button, [role="link"], [role="button"], [role="checkbox"]';
/** The pointer must reach the bar without leaving the row. */
const OVERLAP = 2;

type Box = Pick<DOMRect, 'top' | 'bottom' | 'left' | 'right'>;

const areApart = (one: Box, other: Box) => one.bottom <= other.top || one.top >= other.bottom || one.right <= other.left || one.left >= other.right;

/** Where the bar of a message covers no control: at the top of its row, else above or beneath the row. Counted from the top of the row. */
export function findFreeTop(bar: HTMLElement): number | undefined {
    const row = bar.closest<HTMLElement>(ROWS);
    if (!row) {
        return undefined;
    }
    const scroller = findScroller(row);
    const view = scroller.getBoundingClientRect();
    const rowBox = row.getBoundingClientRect();
    const {left, right, height} = bar.getBoundingClientRect();
    // A link that goes over several lines has a box for each.
    const controls = [...scroller.querySelectorAll(CONTROLS)].filter((control) => !bar.contains(control)).flatMap((control) => [...control.getClientRects()]);
    const usualTop = bar.offsetTop;
    const isFree = (top: number) => {
        const box = {left, right, top: rowBox.top + top, bottom: rowBox.top + top + height};
        return (top === usualTop || (box.top >= view.top && box.bottom <= view.bottom)) && controls.every((control) => areApart(control, box));
    };
    return [usualTop, OVERLAP - height, rowBox.height - OVERLAP].find(isFree) ?? OVERLAP - height;
}

/** A list cuts off whatever reaches beyond the cell of a row. Returns what makes it do so again. */
export function letOutOfCell(element: HTMLElement): () => void {
    const cell = element.closest<HTMLElement>('[style*="contain:"]');
    if (!cell) {
        return () => {};
    }
    const {contain, zIndex} = cell.style;
    Object.assign(cell.style, {contain: 'layout style', zIndex: '1'});
    return () => Object.assign(cell.style, {contain, zIndex});
}
