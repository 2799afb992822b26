/*
 * Maps a theme to the text styles: colours, sizes, line heights, weights, headings, links and
 * emojis. A few local bases hold what the larger groups share, and the entries spread a base and
 * then add or replace properties. Some entries set a single property, such as textBold or
 * themeTextColor, and are there to be laid over others; fuller ones, such as textHeadline, bring
 * font, colour, size and line height together.
 */
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {layout} from '../utils/layout';
import {webStyle} from '../utils/webStyle';
import type {NamedStyles} from './types';

const font = FontUtils.fontFamily.platform;

/**
 * Runs once per theme and returns a new object each time. The local bases come first because the
 * returned entries spread them; since a spread copies properties, an entry can change its copy
 * without touching the base or the other entries.
 */
export const typography = (theme: ThemeColors) => {
    // The full body text. Its colour is the default one, which textSupportingNormal replaces by
    // naming its own after the spread.
    const normal = {...font.LEDGERRA_NEUE, color: theme.text, fontSize: StyleVariables.fontSizeNormal, lineHeight: StyleVariables.fontSizeNormalHeight};
    // Size and line height alone, with neither font nor colour. Text that uses it bare keeps the
    // font and colour it already has, and each variant below adds just what it needs. It is also
    // returned as an entry of its own, so a new property here would reach all of its users.
    const label = {fontSize: StyleVariables.fontSizeLabel, lineHeight: StyleVariables.lineHeightLabel};
    // Brings the regular font with it. The bold variants must therefore spread the bold font after
    // this base; the other way round, the regular font would win and the text would not be bold.
    const micro = {...font.LEDGERRA_NEUE, fontSize: StyleVariables.fontSizeSmall, lineHeight: StyleVariables.lineHeightSmall};
    // Font and heading colour without a size, because each headline entry sets its own size and
    // line height. h3 and h4 do not use it: they take the bold text font with the same heading
    // colour.
    const headline = {...font.LEDGERRA_NEW_KANSAS_MEDIUM, color: theme.heading};
    // Sets the colour an underline would have but draws none. The line itself comes from
    // linkHovered, or from another style laid on top.
    const link = {color: theme.link, textDecorationColor: theme.link} as const;

    // lineHeightUndefined holds its key with the value undefined: spread over another style it
    // overwrites that style's lineHeight, which an empty object would not do. textTabular gives
    // all digits the same width, so numbers line up in columns and do not shift as they change.
    // `pre-wrap` keeps spaces and line breaks yet still wraps, while `nowrap` holds text on one
    // line. emojiDefaultStyles resets slant, weight and decoration, so an emoji within bold or
    // struck text can drop them. The emoji-only size comes with its own line height, also offered
    // alone, because the larger glyphs need a taller line.
    return {
        textNormal: {fontSize: StyleVariables.fontSizeNormal},
        textNormalThemeText: {color: theme.text, fontSize: StyleVariables.fontSizeNormal},
        textLineHeightNormal: {lineHeight: StyleVariables.fontSizeNormalHeight},
        themeTextColor: {color: theme.text},
        textSupporting: {color: theme.textSupporting},
        textSupportingNormal: {...normal, color: theme.textSupporting},
        colorMuted: {color: theme.textSupporting},
        mutedTextLabel: {...label, color: theme.textSupporting},
        mutedNormalTextLabel: {...label, color: theme.textSupporting},
        textDanger: {color: theme.danger},
        textSuccess: {color: theme.success},
        textBlue: {color: theme.link},
        textWhite: {color: theme.textLight},
        textBold: {...font.LEDGERRA_NEUE_BOLD},
        textItalic: {...font.LEDGERRA_NEUE_ITALIC},
        textStrong: {...font.LEDGERRA_NEUE_BOLD},
        fontWeightNormal: {...font.LEDGERRA_NEUE},
        textUnderline: {textDecorationLine: 'underline'},
        textWrap: webStyle({whiteSpace: 'pre-wrap'}),
        textNoWrap: webStyle({whiteSpace: 'nowrap'}),
        textTabular: {fontVariant: ['tabular-nums']},

        textMicro: {...micro, color: theme.text},
        textMicroBold: {...micro, ...font.LEDGERRA_NEUE_BOLD, color: theme.text},
        textMicroSupporting: {...micro, color: theme.textSupporting},
        textMicroBoldSupporting: {...micro, ...font.LEDGERRA_NEUE_BOLD, color: theme.textSupporting},
        textExtraSmallSupporting: {
            ...font.LEDGERRA_NEUE,
            color: theme.textSupporting,
            fontSize: StyleVariables.fontSizeExtraSmall,
            lineHeight: StyleVariables.lineHeightExtraSmall,
        },
        textSmall: {fontSize: StyleVariables.fontSizeSmall, lineHeight: StyleVariables.lineHeightSmall},
        fontSizeLabel: {fontSize: StyleVariables.fontSizeLabel},
        label,
        labelStrong: {...label, ...font.LEDGERRA_NEUE_BOLD, color: theme.text},
        textLabel: {...label, color: theme.text},
        textLabelSupporting: {...label, color: theme.textSupporting},
        textLabelSupportingNormal: {...label, ...font.LEDGERRA_NEUE, color: theme.textSupporting},
        textLabelError: {...label, color: theme.danger},
        formError: {...label, color: theme.danger},
        formHelp: {...label, color: theme.textSupporting},
        inlineSystemMessage: {...label, color: theme.textSupporting, marginLeft: 6},

        textLarge: {fontSize: StyleVariables.fontSizeLarge, lineHeight: StyleVariables.lineHeightHeadline},
        textXLarge: {fontSize: StyleVariables.fontSizeXLarge, lineHeight: StyleVariables.lineHeightXXLarge},
        textXXLarge: {...headline, fontSize: StyleVariables.fontSizeXXLarge, lineHeight: 36},
        textXXXLarge: {...headline, fontSize: StyleVariables.fontSizeXXXLarge, lineHeight: StyleVariables.lineHeightHero},
        textHeadline: {...headline, fontSize: StyleVariables.fontSizeHeadline, lineHeight: StyleVariables.lineHeightHeadline},
        textHeadlineH1: {...headline, fontSize: StyleVariables.fontSizeXLarge, lineHeight: StyleVariables.lineHeightXXLarge, letterSpacing: -0.3},
        textHeadlineH2: {...headline, fontSize: StyleVariables.fontSizeLarge, lineHeight: StyleVariables.lineHeightHeadline, letterSpacing: -0.1},
        textHeadlineLineHeightXXL: {...headline, fontSize: StyleVariables.fontSizeXLarge, lineHeight: StyleVariables.lineHeightXXLarge},
        textHero: {...headline, fontSize: StyleVariables.fontSizeXXLarge, lineHeight: 36, letterSpacing: -0.6},
        h1: {...headline, fontSize: StyleVariables.fontSizeH1, lineHeight: StyleVariables.lineHeightHeadline},
        h3: {...font.LEDGERRA_NEUE_BOLD, color: theme.heading, fontSize: StyleVariables.fontSizeNormal},
        h4: {...font.LEDGERRA_NEUE_BOLD, color: theme.heading, fontSize: StyleVariables.fontSizeLabel, lineHeight: StyleVariables.lineHeightLabel},
        headerText: {
            ...font.LEDGERRA_NEUE_BOLD,
            color: theme.heading,
            fontSize: StyleVariables.fontSizeNormal,
            lineHeight: StyleVariables.fontSizeNormalHeight,
        },
        notFoundTextHeader: {
            ...headline,
            fontSize: StyleVariables.fontSizeXLarge,
            lineHeight: StyleVariables.lineHeightXXLarge,
            marginTop: 20,
            textAlign: 'center',
        },
        lineHeightLarge: {lineHeight: StyleVariables.lineHeightLarge},
        lineHeightXLarge: {lineHeight: StyleVariables.lineHeightXLarge},
        lineHeightUndefined: {lineHeight: undefined},

        link,
        linkMuted: {color: theme.textSupporting, textDecorationLine: 'underline'},
        linkHovered: {color: theme.link, textDecorationLine: 'underline'},
        emailLink: {...link, ...layout.flexShrink1},
        locationErrorLinkText: {...label, ...link},

        // Emojis keep the system's own pictures, whatever the text around them.
        emojisFontFamily: {fontFamily: font.LEDGERRA_NEUE.fontFamily},
        emojisWithTextFontFamily: {fontFamily: font.LEDGERRA_NEUE.fontFamily},
        emojisWithTextFontSize: {fontSize: StyleVariables.fontSizeEmojisWithinText},
        emojiDefaultStyles: {fontStyle: 'normal', fontWeight: 'normal', textDecorationLine: 'none'},
        customEmojiFont: {fontFamily: font.LEDGERRA_NEUE.fontFamily, fontSize: StyleVariables.fontSizeEmojisWithinText, fontWeight: 'normal'},
        onlyEmojisText: {fontSize: StyleVariables.fontSizeOnlyEmojis, lineHeight: StyleVariables.fontSizeOnlyEmojisHeight},
        onlyEmojisTextLineHeight: {lineHeight: StyleVariables.fontSizeOnlyEmojisHeight},
    } as const satisfies NamedStyles;
};
