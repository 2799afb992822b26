import {StringUtils} from '@/common/StringUtils';

export type StyledText = {text: string; isColored: boolean};

/** A text in runs, with the first place marked that matches what was typed. Capitals and accents don't count. */
export function getStyledTextArray(text: string, prefix: string): StyledText[] {
    // Each letter stays one
    const fold = (one: string) => StringUtils.normalizeAccents(one).toLowerCase();
    const start = fold(text).indexOf(fold(prefix));
    if (start < 0 || !prefix) {
        return [{text, isColored: false}];
    }
    const end = start + prefix.length;
    return [
        {text: text.slice(0, start), isColored: false},
        {text: text.slice(start, end), isColored: true},
        {text: text.slice(end), isColored: false},
    ].filter((run) => run.text);
}
