import {MARKDOWN_TYPES, type MarkdownRange, type MarkdownType} from './ranges';

/** A piece of text that looks the same throughout. `formats` has a bit for each type. */
export type Run = {text: string; formats: number};

export const getFormats = (type: MarkdownType): number => 1 << MARKDOWN_TYPES.indexOf(type);

export const getRunTypes = (formats: number): MarkdownType[] => MARKDOWN_TYPES.filter((_type, bit) => formats & (1 << bit));

/** The runs always add up to the text, whatever the ranges say. */
export function splitIntoRuns(text: string, ranges: readonly MarkdownRange[]): Run[] {
    if (!ranges.length) {
        return [{text, formats: 0}];
    }
    const formatsByCharacter = new Int32Array(text.length);
    for (const {type, start, length} of ranges) {
        const bit = getFormats(type);
        for (let index = Math.max(start, 0); index < Math.min(start + length, text.length); index++) {
            formatsByCharacter[index] = (formatsByCharacter[index] ?? 0) | bit;
        }
    }
    const runs: Run[] = [];
    let start = 0;
    for (let index = 1; index <= text.length; index++) {
        if (formatsByCharacter[index] !== formatsByCharacter[start]) {
            runs.push({text: text.slice(start, index), formats: formatsByCharacter[start] ?? 0});
            start = index;
        }
    }
    return runs;
}
