/*
 * Maps a theme to small styles that each set one aspect of a surface: a background, a border or a
 * shadow. They are meant to be combined, so the colour-only border entries show nothing until
 * another style gives a width. popoverSurface is the ready-made combination of shadow, background,
 * border and radius.
 */
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import type {NamedStyles} from './types';

/** Colours, borders and shadows. */
export const surfaces = (theme: ThemeColors) => {
    // Published under its own name and also spread into popoverSurface, so a change here alters
    // both.
    const floatingShadow = {boxShadow: `0px 8px 28px ${theme.shadow}`};

    // translucentNavigationBarBG appends two hex digits of alpha, 1A or 26 of 255, about 10%. This
    // needs theme.overlay to be a six-digit hex colour: '#000000' becomes '#0000001A'. borderNone
    // also clears borderBottomWidth, because the width of a single side wins over borderWidth.
    return {
        appBG: {backgroundColor: theme.appBG},
        highlightBG: {backgroundColor: theme.highlightBG},
        cardBG: {backgroundColor: theme.cardBG},
        componentBG: {backgroundColor: theme.componentBG},
        hoveredComponentBG: {backgroundColor: theme.hoverComponentBG},
        activeComponentBG: {backgroundColor: theme.activeComponentBG},
        messageHighlightBG: {backgroundColor: theme.messageHighlightBG},
        buttonDefaultBG: {backgroundColor: theme.buttonDefaultBG},
        buttonHoveredBG: {backgroundColor: theme.buttonHoveredBG},
        translucentNavigationBarBG: {backgroundColor: `${theme.overlay}1A`},

        border: {borderWidth: 1, borderRadius: StyleVariables.componentBorderRadiusNormal, borderColor: theme.border},
        borderNone: {borderWidth: 0, borderBottomWidth: 0},
        borderTop: {borderTopWidth: 1, borderColor: theme.border},
        borderBottom: {borderBottomWidth: 1, borderColor: theme.border},
        borderRight: {borderRightWidth: 1, borderColor: theme.border},
        borderLeft: {borderLeftWidth: 1, borderColor: theme.border},
        borderColorDefault: {borderColor: theme.border},
        borderColorFocus: {borderColor: theme.borderFocus},
        borderColorDanger: {borderColor: theme.danger},
        borderColorSuccess: {borderColor: theme.iconSuccessFill},
        borderRadiusComponentSmall: {borderRadius: StyleVariables.componentBorderRadiusSmall},
        borderRadiusComponentNormal: {borderRadius: StyleVariables.componentBorderRadiusNormal},
        borderRadiusComponentLarge: {borderRadius: StyleVariables.componentBorderRadiusLarge},

        floatingShadow,
        cardShadow: {boxShadow: `0px 1px 3px ${theme.shadow}`},
        popoverSurface: {
            ...floatingShadow,
            backgroundColor: theme.componentBG,
            borderColor: theme.border,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            borderWidth: 1,
        },
    } as const satisfies NamedStyles;
};
