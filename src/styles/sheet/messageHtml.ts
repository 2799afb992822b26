import {CONST} from '@/CONST';
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {layout} from '../utils/layout';

const font = FontUtils.fontFamily.platform;

/** The look of a message's HTML, per tag. */
export const messageHtml = (theme: ThemeColors) => {
    const baseCodeTag = {
        backgroundColor: theme.highlightBG,
        borderColor: theme.border,
        borderRadius: StyleVariables.componentBorderRadiusSmall,
        borderWidth: 1,
        fontSize: StyleVariables.fontSizeLabel,
    } as const;
    const media = {...layout.overflowHidden, marginVertical: 4, maxWidth: '100%'} as const;

    return {
        webViewStyles: {
            tagStyles: {
                del: {textDecorationLine: 'line-through', textDecorationStyle: 'solid'},
                a: {color: theme.link, textDecorationColor: theme.link},
                ul: {maxWidth: '100%', whiteSpace: 'normal'},
                ol: {maxWidth: '100%', whiteSpace: 'normal'},
                li: {flexShrink: 1, whiteSpace: 'pre'},
                pre: {...baseCodeTag, paddingVertical: 8, paddingHorizontal: 12, fontSize: undefined, ...font.MONOSPACE, marginTop: 0, marginBottom: 0},
                code: {...baseCodeTag, paddingLeft: 5, paddingRight: 5, fontFamily: font.MONOSPACE.fontFamily},
                img: {borderColor: theme.border, borderRadius: StyleVariables.componentBorderRadiusNormal, borderWidth: 1, ...media},
                video: {
                    minWidth: CONST.VIDEO_PLAYER.MIN_WIDTH,
                    minHeight: CONST.VIDEO_PLAYER.MIN_HEIGHT,
                    borderRadius: StyleVariables.componentBorderRadiusNormal,
                    backgroundColor: theme.highlightBG,
                    ...media,
                },
                p: {marginTop: 0, marginBottom: 0},
                h1: {marginBottom: 8},
            },
            baseFontStyle: {
                color: theme.text,
                fontSize: StyleVariables.fontSizeNormal,
                ...font.LEDGERRA_NEUE,
                flex: 1,
                lineHeight: StyleVariables.fontSizeNormalHeight,
                ...layout.ltr,
            },
        },
    } as const;
};
