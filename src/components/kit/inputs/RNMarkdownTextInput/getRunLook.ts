/*
 * Turns the types of one run of markdown into the colours and flags it is drawn with. The paints
 * are merged into one, while bold, italic and code come out as flags for the caller to draw.
 */
import type {MarkdownType} from '@/common/liveMarkdown';
import type {ThemeColors} from '@/styles';

type Paint = {color?: string; backgroundColor?: string; textDecorationLine?: 'line-through' | 'underline'};

export type RunLook = {paint: Paint; isBold: boolean; isItalic: boolean; isCode: boolean};

/** How a run of these types looks. Each platform has its own way to make letters bold and slanted. */
export function getRunLook(types: readonly MarkdownType[], theme: ThemeColors): RunLook {
    const mention = {color: theme.mentionText, backgroundColor: theme.mentionBG};
    const code = {backgroundColor: theme.hoverComponentBG};
    const paints: Partial<Record<MarkdownType, Paint>> = {
        blockquote: {color: theme.textSupporting},
        strikethrough: {textDecorationLine: 'line-through'},
        pre: code,
        code,
        link: {color: theme.link},
        'mention-user': mention,
        'mention-report': mention,
        'mention-here': {color: theme.ownMentionText, backgroundColor: theme.ownMentionBG},
        syntax: {color: theme.textSupporting},
        composition: {textDecorationLine: 'underline'},
    };
    // The paints merge in the order of the types, and a later one wins: 'link' then 'syntax' ends
    // in textSupporting. Types without a paint, such as 'bold', give undefined, which
    // Object.assign skips.
    return {
        paint: Object.assign({}, ...types.map((type) => paints[type])),
        isBold: (types.includes('bold') || types.includes('h1')) && !types.includes('emoji'),
        isItalic: types.includes('italic'),
        isCode: types.includes('code') || types.includes('pre'),
    };
}
