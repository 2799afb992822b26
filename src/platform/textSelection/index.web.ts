import {CONST} from '@/CONST';

export function clearSelectedText(): void {
    getSelection()?.removeAllRanges();
}

/** While a row is held with a finger, the browser would begin to select its text. Without an element it is the whole page that is held. */
export function setTextSelectionBlocked(isBlocked: boolean, element: unknown = document.body): void {
    if (element instanceof HTMLElement) {
        element.style.userSelect = isBlocked ? 'none' : '';
    }
}

/** The markup of what is marked on the page, without the buttons and lines that say they are not to be copied. */
export function getCurrentSelection(): string {
    const selection = getSelection();
    if (!selection || selection.isCollapsed) {
        return '';
    }
    const holder = document.createElement('div');
    holder.append(selection.getRangeAt(0).cloneContents());
    for (const element of holder.querySelectorAll(`[data-${CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT}]`)) {
        element.remove();
    }
    return holder.innerHTML;
}
