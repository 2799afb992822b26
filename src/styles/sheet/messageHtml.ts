/*
 * Turns a theme into the styles with which a message's HTML is drawn. Two maps are keyed by tag
 * name: one for the text a tag affects, one for the box of a block tag; a tag such as h1 has an
 * entry in both, its letters in the first and its bottom margin in the second. Both maps are
 * Partial, so a tag without an entry gives undefined and the type makes the reader of the map
 * allow for that. Fixed slots beside them cover list markers, code, media and the base font.
 */
import type {TextStyle, ViewStyle} from 'react-native';
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {layout} from '../utils/layout';
import {webStyle} from '../utils/webStyle';

const font = FontUtils.fontFamily.platform;

/** The look of a message's HTML, per tag. */
export const messageHtml = (theme: ThemeColors) => {
    // Shared by del and s. Without `as const` the two values would widen to string and no longer
    // fit TextStyle.
    const struck = {textDecorationLine: 'line-through', textDecorationStyle: 'solid'} as const;
    const label = {fontSize: StyleVariables.fontSizeLabel, lineHeight: StyleVariables.lineHeightLabel};
    // Spread into pre, inlineCode and mediaFrame. What follows the spread wins: inlineCode puts
    // its small radius after it, and would get the normal radius if the order were turned round.
    const frame = {backgroundColor: theme.highlightBG, borderColor: theme.border, borderRadius: StyleVariables.componentBorderRadiusNormal, borderWidth: 1};

    /** What a tag does to the text inside it, however deep that lies. Bold, italic and code get their fonts from the engine. */
    const tagStyles: Partial<Record<string, TextStyle>> = {
        del: struck,
        s: struck,
        u: {textDecorationLine: 'underline'},
        h1: {color: theme.heading, fontSize: StyleVariables.fontSizeH1, lineHeight: StyleVariables.lineHeightXXLarge},
        'muted-text': {color: theme.textSupporting},
        'muted-text-label': {color: theme.textSupporting, ...label},
        'muted-text-micro': {color: theme.textSupporting, fontSize: StyleVariables.fontSizeSmall, lineHeight: StyleVariables.lineHeightSmall},
        'centered-text': {textAlign: 'center'},
        'next-step': {color: theme.textSupporting, ...label},
        tooltip: {...label, color: theme.tooltipText},
    };

    /** The box of a tag that is a block. */
    const boxStyles: Partial<Record<string, ViewStyle>> = {
        blockquote: {borderLeftColor: theme.buttonHoveredBG, borderLeftWidth: 3, marginVertical: 4, paddingLeft: 12},
        h1: {marginBottom: 4},
        ul: {gap: 2, marginVertical: 4},
        ol: {gap: 2, marginVertical: 4},
        li: {flexDirection: 'row', gap: 8},
        pre: {...frame, ...layout.overflowHidden},
    };

    // A list marker is at least 16 wide and right-aligned, so "9." and "10." end at the same edge
    // as long as both fit; a wider one pushes its text along. With `clone`, inline code that wraps
    // gets its border and padding on each line piece, not just at the two ends.
    return {
        webViewStyles: {
            tagStyles,
            boxStyles,
            listMarker: {color: theme.textSupporting, minWidth: 16, textAlign: 'right'},
            inlineCode: {...frame, borderRadius: StyleVariables.componentBorderRadiusSmall, paddingHorizontal: 4, ...webStyle({boxDecorationBreak: 'clone'})},
            codeLines: {paddingHorizontal: 12, paddingVertical: 8},
            /** Around a picture, a video or a file. */
            media: {alignSelf: 'flex-start', borderRadius: StyleVariables.componentBorderRadiusNormal, marginVertical: 4, maxWidth: '100%'},
            mediaFrame: {...frame, ...layout.overflowHidden, maxWidth: '100%'},
            baseFontStyle: {
                color: theme.text,
                fontSize: StyleVariables.fontSizeNormal,
                ...font.LEDGERRA_NEUE,
                lineHeight: StyleVariables.fontSizeNormalHeight,
                ...layout.ltr,
            },
        },
    } as const;
};
