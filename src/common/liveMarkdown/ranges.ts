/** Where two kinds colour the same letters, the later one wins. */
export const MARKDOWN_TYPES = [
    'blockquote',
    'h1',
    'bold',
    'italic',
    'strikethrough',
    'pre',
    'code',
    'inline-image',
    'link',
    'mention-user',
    'mention-report',
    'mention-here',
    'emoji',
    'syntax',
    // No parser gives this one: it is what an input method is still working on.
    'composition',
] as const;

export type MarkdownType = (typeof MARKDOWN_TYPES)[number];

/** The text between the marks. The marks have ranges of their own, of the type "syntax". */
export type MarkdownRange = {type: MarkdownType; start: number; length: number};

const getEnd = (range: MarkdownRange) => range.start + range.length;

/** From left to right, the outer before the inner. */
export const sortRanges = (ranges: readonly MarkdownRange[]): MarkdownRange[] => [...ranges].sort((a, b) => a.start - b.start || b.length - a.length);

/** An emoji is neither slanted nor struck through. */
export const getRangesToExcludeFormatting = (ranges: readonly MarkdownRange[]): MarkdownRange[] => ranges.filter(({type}) => type === 'emoji');

/** Cuts the excluded places out of the ranges of one type. Both lists are sorted. */
export function excludeRangeTypesFromFormatting(ranges: readonly MarkdownRange[], type: MarkdownType, excluded: readonly MarkdownRange[]): MarkdownRange[] {
    let next = 0;
    return ranges.flatMap((range) => {
        if (range.type !== type) {
            return range;
        }
        const pieces: MarkdownRange[] = [];
        let {start} = range;
        for (let gap = excluded[next]; gap && gap.start < getEnd(range); gap = excluded[++next]) {
            pieces.push({type, start, length: gap.start - start});
            start = Math.max(start, getEnd(gap));
        }
        pieces.push({type, start, length: getEnd(range) - start});
        return pieces.filter(({length}) => length > 0);
    });
}

/** Joins ranges of one type that touch or lie within each other. */
export function groupRanges(ranges: readonly MarkdownRange[]): MarkdownRange[] {
    const groups: MarkdownRange[] = [];
    const lastOfType = new Map<MarkdownType, MarkdownRange>();
    for (const range of sortRanges(ranges)) {
        const last = lastOfType.get(range.type);
        if (last && range.start <= getEnd(last)) {
            last.length = Math.max(getEnd(last), getEnd(range)) - last.start;
        } else {
            const group = {...range};
            groups.push(group);
            lastOfType.set(range.type, group);
        }
    }
    return groups;
}
