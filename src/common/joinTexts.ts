/** Signs of Japanese and Chinese, which bring their own blank along: 、。「」・（）： */
const WIDE_SIGN = /[\u3000-\u303F\u30FB\uFF00-\uFF65]/;
const WIDE_CHARACTER = /[\u3000-\u30FF\u3400-\u9FFF\uF900-\uFAFF\uFF00-\uFF9F]/;
const SENTENCE_END = /[.!?…。！？]$/;

/** What stands between two texts that are drawn one after the other: a blank, but none where Japanese and Chinese have none. */
export function getGap(before: string, after: string): '' | ' ' {
    const [end, start] = [before.at(-1) ?? '', after.charAt(0)];
    const isTight = !end || !start || WIDE_SIGN.test(end) || WIDE_SIGN.test(start) || (WIDE_CHARACTER.test(end) && WIDE_CHARACTER.test(start));
    return isTight ? '' : ' ';
}

/** Texts in a row, with the gaps that their languages set. Empty ones are left out. */
export function joinTexts(...texts: ReadonlyArray<string | false | null | undefined>): string {
    return texts.reduce<string>((joined, text) => (text ? joined + getGap(joined, text) + text : joined), '');
}

/** A text with the full stop of its language, unless it ends already. */
export function endSentence(text: string): string {
    if (!text || SENTENCE_END.test(text)) {
        return text;
    }
    return text + (WIDE_CHARACTER.test(text.at(-1) ?? '') ? '。' : '.');
}

/** Whole clauses, each of which holds commas already. A clause may end with a value in any script, so its beginning tells the language. */
export const joinClauses = (clauses: readonly string[]): string =>
    clauses.filter(Boolean).reduce((joined, clause) => (joined ? joined + (WIDE_CHARACTER.test(clause.charAt(0)) ? '；' : '; ') + clause : clause), '');

/** Texts with commas between them, as their language writes commas. */
export function joinByCommas(texts: readonly string[]): string {
    return texts.reduce((joined, text) => (joined ? joined + (WIDE_CHARACTER.test(joined.at(-1) ?? '') ? '、' : ', ') + text : text), '');
}
