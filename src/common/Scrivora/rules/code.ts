/*
 * Turns fenced lines and pairs of backticks into code elements. Both rules find their marks
 * through a Draft and replace each piece from the opening mark to the closing one. For raw input
 * the marks stay beside the element, so that the typed text remains complete.
 */
import {Draft} from '../Draft';
import type {Rule} from '../types';

export const FENCE = '```';

/** The lines between two fences. They become one line of HTML, so that the rules for lines pass them by. */
export const codeFence: Rule = {
    name: 'codeFence',
    mayMatch: (text) => text.includes(FENCE),
    process(html, {shouldKeepRawInput}) {
        const draft = new Draft(html);
        let opening = -1;
        draft.forEachLine((start, end) => {
            if (draft.slice(start, end) !== FENCE) {
                return;
            }
            // Leaves out the line break after the opening fence and the one before the closing
            // fence.
            const code = opening < 0 ? '' : draft.slice(opening + FENCE.length + 1, start - 1);
            // With only blanks since the last fence, this one becomes the new opening. A fence
            // that is never closed stays text.
            if (!code.trim()) {
                opening = start;
                return;
            }
            const block = `<pre>${code}</pre>`;
            draft.replace(opening, end, shouldKeepRawInput ? `${FENCE}\n${block}\n${FENCE}`.replaceAll('\n', '&#10;') : block.replaceAll('\n', '<br />'));
            opening = -1;
        });
        return draft.finish();
    },
};

export const inlineCodeBlock: Rule = {
    name: 'inlineCodeBlock',
    mayMatch: (text) => text.includes('`'),
    process(html, {shouldKeepRawInput}) {
        const draft = new Draft(html);
        const mark = shouldKeepRawInput ? '`' : '';
        draft.forEach('`', (start) => {
            const end = draft.text.indexOf('`', start + 1);
            const code = end < 0 ? '' : draft.text.slice(start + 1, end);
            // The encoded line break is refused too, since codeFence writes it between the fences
            // and the block in raw input, where backticks would otherwise pair up across it.
            if (code.trim() && !/[\n\f<>]|&#10;/.test(code)) {
                draft.replace(start, end + 1, `${mark}<code>${draft.slice(start + 1, end)}</code>${mark}`);
            }
        });
        return draft.finish();
    },
};
