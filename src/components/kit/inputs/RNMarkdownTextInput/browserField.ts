import {toggleSelectionFormat} from '@/common/liveMarkdown';
import type {CaretRect, TextSelection} from './types';

export type Field = HTMLTextAreaElement | HTMLInputElement;

export const isField = (element: unknown): element is Field => element instanceof HTMLTextAreaElement || element instanceof HTMLInputElement;

export const getSelection = (field: Field): TextSelection => ({start: field.selectionStart ?? 0, end: field.selectionEnd ?? 0});

export function insertText(field: Field, text: string, range = getSelection(field), selectionAfter?: TextSelection): void {
    if (field.readOnly || field.disabled || (!text && range.start === range.end)) {
        return;
    }
    field.focus();
    field.setSelectionRange(range.start, range.end);
    // The old command is the only way into the browser's undo history. It fails where the field can't take the keyboard.
    const isInserted = document.activeElement === field && document.execCommand?.(text ? 'insertText' : 'delete', false, text);
    if (!isInserted) {
        field.setRangeText(text, range.start, range.end, 'end');
        field.dispatchEvent(new Event('input', {bubbles: true}));
    }
    if (selectionAfter) {
        field.setSelectionRange(selectionAfter.start, selectionAfter.end);
    }
}

/** The same words stay selected, so that the same keys take the format away again. */
export function toggleFormat(field: Field, command: string): void {
    const {start, end} = getSelection(field);
    const {updatedText, cursorOffset} = toggleSelectionFormat(field.value, start, end, command);
    if (!cursorOffset || (field.maxLength >= 0 && updatedText.length > field.maxLength)) {
        return;
    }
    if (cursorOffset > 0) {
        insertText(field, updatedText.slice(start, end + 2), {start, end}, {start: start + 1, end: end + 1});
        return;
    }
    const marked = cursorOffset === -1 ? {start: start - 1, end: end + 1} : {start, end};
    insertText(field, updatedText.slice(marked.start, marked.end - 2), marked, {start: marked.start, end: marked.end - 2});
}

/** A field doesn't tell where its letters are, but its mirror does. */
export function getCaretRect(mirror: Element, text: string, position: number): CaretRect | undefined {
    const linesBefore = text.slice(0, position).split('\n');
    let offset = linesBefore.at(-1)?.length ?? 0;
    for (const run of mirror.children[linesBefore.length - 1]?.children ?? []) {
        const {length} = run.textContent ?? '';
        if (run.firstChild && offset <= length) {
            const range = document.createRange();
            range.setStart(run.firstChild, offset);
            const rect = range.getClientRects?.()[0];
            return rect && {x: rect.x, y: rect.y, height: rect.height};
        }
        offset -= length;
    }
    return undefined;
}

/** Room for the rest of the caret's line. */
const CARET_MARGIN = 4;

/** The browser scrolls to the caret before the mirror has made room for a new line. */
export function revealCaret(box: Element, caret: CaretRect | undefined): void {
    if (!caret) {
        return;
    }
    const {top, bottom, left, right} = box.getBoundingClientRect();
    box.scrollTop += Math.max(0, caret.y + caret.height + CARET_MARGIN - bottom) + Math.min(0, caret.y - CARET_MARGIN - top);
    box.scrollLeft += Math.max(0, caret.x + CARET_MARGIN - right) + Math.min(0, caret.x - CARET_MARGIN - left);
}
