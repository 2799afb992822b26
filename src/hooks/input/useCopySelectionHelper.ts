import {CONST} from '@/CONST';
import {Parser} from '@/libs/text/Parser';
import {Clipboard} from '@/platform/clipboard';
import {getCurrentSelection} from '@/platform/textSelection';
import {useKeyboardShortcut} from './useKeyboardShortcut';

function copySelectionToClipboard(): void {
    const html = getCurrentSelection();
    if (!html) {
        return;
    }
    if (Clipboard.canSetHtml()) {
        Clipboard.setHtml(html, Parser.htmlToText(html));
    } else {
        Clipboard.setString(Parser.htmlToMarkdown(html));
    }
}

/** What is marked in a report is copied with its formatting. Fields keep their own way of copying. */
export function useCopySelectionHelper(): void {
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.COPY, copySelectionToClipboard, {captureOnInputs: false, isAlwaysInFront: true});
}
