import {CONST} from '@/CONST';

export type TextRun = {text: string; isEmoji: boolean};

/** The app's own emojis lie where the character set has left room for such things. */
const CUSTOM_EMOJI = /[\uE000-\uF8FF]/;
const ONLY_CUSTOM_EMOJIS = /^[\uE000-\uF8FF\s]+$/;

export const containsCustomEmoji = (text: string): boolean => CUSTOM_EMOJI.test(text);
export const containsOnlyCustomEmoji = (text: string): boolean => containsCustomEmoji(text) && ONLY_CUSTOM_EMOJIS.test(text);

/** Cuts a text into emojis and what lies between them. A text without emojis gives no runs: it is shown as it is. */
export function splitTextWithEmojis(text = ''): TextRun[] {
    const runs: TextRun[] = [];
    let end = 0;
    for (const {0: emojis, index} of text.matchAll(CONST.REGEX.EMOJIS)) {
        if (index > end) {
            runs.push({text: text.slice(end, index), isEmoji: false});
        }
        runs.push({text: emojis, isEmoji: true});
        end = index + emojis.length;
    }
    if (runs.length > 0 && end < text.length) {
        runs.push({text: text.slice(end), isEmoji: false});
    }
    return runs;
}

const UNSEEN = new RegExp(`[ \\r\\n]|${CONST.INVISIBLE_CODEPOINTS.join('|')}`, 'g');

/** Such a message is shown large. */
export function containsOnlyEmojis(text: string): boolean {
    const rest = text.replace(CONST.REGEX.ALL_EMOJIS, '');
    return rest.length < text.length && rest.replace(UNSEEN, '') === '';
}
