/*
 * Works out the text style of a node from the style handed down to it, the entry for its tag and
 * the font cut that it and its ancestors call for. A node that changes nothing gets the inherited
 * object itself, so callers must not mutate the result.
 */
import type {TextStyle} from 'react-native';
import {FontUtils, type ThemeStyles} from '@/styles';
import {findAncestor, hasFlag} from './HTMLNodeUtils';
import type {TagNode} from './types';

const font = FontUtils.fontFamily.platform;

const BOLD = ['strong', 'b', 'h1'];
const ITALIC = ['em', 'i'];
const CODE = ['code', 'pre'];
const CHANGES_FONT = new Set([...BOLD, ...ITALIC, ...CODE]);

/**
 * The order is what `getFont` counts on: bold adds 2 and italic adds 1, so `<i>` inside `<b>`
 * takes index 3.
 */
const TEXT_CUTS = [font.LEDGERRA_NEUE, font.LEDGERRA_NEUE_ITALIC, font.LEDGERRA_NEUE_BOLD, font.LEDGERRA_NEUE_BOLD_ITALIC];
const CODE_CUTS = [font.MONOSPACE, font.MONOSPACE_ITALIC, font.MONOSPACE_BOLD, font.MONOSPACE_BOLD_ITALIC];

/** On phones each cut is a family of its own, so bold inside italic does not add up by itself. */
function getFont(node: TagNode): TextStyle | undefined {
    const isIn = (tagNames: string[]) => tagNames.includes(node.tagName) || !!findAncestor(node, ...tagNames);
    return (isIn(CODE) ? CODE_CUTS : TEXT_CUTS)[(isIn(BOLD) ? 2 : 0) + (isIn(ITALIC) ? 1 : 0)];
}

export function getNodeStyle(node: TagNode, inherited: TextStyle, styles: ThemeStyles): TextStyle {
    const own = styles.webViewStyles.tagStyles[node.tagName];
    const changesFont = CHANGES_FONT.has(node.tagName);
    const isLarge = hasFlag(node, 'islarge');
    // Later spreads win, so the font cut goes over whatever font the tag's own style sets.
    return own || changesFont || isLarge
        ? {...inherited, ...own, ...(changesFont && getFont(node)), ...(isLarge && styles.onlyEmojisTextLineHeight)}
        : inherited;
}
