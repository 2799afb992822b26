import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {webStyle} from '../utils/webStyle';
import type {NamedStyles} from './types';

const font = FontUtils.fontFamily.platform;

/** Buttons, badges and the small controls: checkbox, switch, selection circle. */
export const buttons = (theme: ThemeColors) => {
    // High contrast takes backgrounds away. What they alone tell keeps its colours, and buttons get a frame: there no outline is transparent.
    const ownColors = webStyle({forcedColorAdjust: 'none'});
    const buttonBase = {
        ...webStyle({outlineColor: theme.transparent, outlineOffset: -1, outlineStyle: 'solid', outlineWidth: 1}),
        alignItems: 'center',
        borderRadius: StyleVariables.buttonBorderRadius,
        flexDirection: 'row',
        justifyContent: 'center',
    } as const;
    const badgeText = {...font.LEDGERRA_NEUE_MEDIUM, fontSize: StyleVariables.fontSizeSmall, lineHeight: StyleVariables.lineHeightNormal} as const;

    return {
        button: {
            ...buttonBase,
            backgroundColor: theme.buttonDefaultBG,
            minHeight: StyleVariables.componentSizeLarge,
            paddingHorizontal: 20,
            paddingVertical: 8,
        },
        buttonContainer: {borderRadius: StyleVariables.buttonBorderRadius},
        buttonExtraSmall: {...buttonBase, minHeight: StyleVariables.componentSizeXSmall, paddingHorizontal: 10, paddingVertical: 2},
        buttonSmall: {...buttonBase, minHeight: StyleVariables.componentSizeSmall, paddingHorizontal: 12, paddingVertical: 4},
        buttonMedium: {...buttonBase, minHeight: StyleVariables.componentSizeNormal, paddingHorizontal: 16, paddingVertical: 8},
        buttonLarge: {...buttonBase, minHeight: StyleVariables.componentSizeLarge, paddingHorizontal: 20, paddingVertical: 8},

        buttonText: {
            ...font.LEDGERRA_NEUE_BOLD,
            color: theme.text,
            fontSize: StyleVariables.fontSizeNormal,
            lineHeight: StyleVariables.fontSizeNormalHeight,
            textAlign: 'center',
        },
        buttonExtraSmallText: {...font.LEDGERRA_NEUE_BOLD, fontSize: StyleVariables.fontSizeSmall, lineHeight: StyleVariables.lineHeightNormal},
        buttonSmallText: {...font.LEDGERRA_NEUE_BOLD, fontSize: StyleVariables.fontSizeSmall, lineHeight: StyleVariables.lineHeightNormal},
        buttonMediumText: {...font.LEDGERRA_NEUE_BOLD, fontSize: StyleVariables.fontSizeLabel, lineHeight: StyleVariables.lineHeightLabel},
        buttonLargeText: {...font.LEDGERRA_NEUE_BOLD, fontSize: StyleVariables.fontSizeNormal, lineHeight: StyleVariables.fontSizeNormalHeight},

        buttonDefaultHovered: {backgroundColor: theme.buttonHoveredBG},
        buttonDefaultPressed: {backgroundColor: theme.buttonPressedBG},
        buttonSuccess: {backgroundColor: theme.buttonSuccessBG},
        buttonSuccessHovered: {backgroundColor: theme.buttonSuccessHoveredBG},
        buttonSuccessPressed: {backgroundColor: theme.buttonSuccessPressedBG},
        buttonSuccessText: {color: theme.buttonSuccessText},
        buttonDanger: {backgroundColor: theme.buttonDangerBG},
        buttonDangerHovered: {backgroundColor: theme.buttonDangerHoveredBG},
        buttonDangerPressed: {backgroundColor: theme.buttonDangerPressedBG},
        buttonDangerText: {color: theme.buttonDangerText},
        buttonLink: {backgroundColor: theme.transparent, paddingHorizontal: 8},
        buttonLinkText: {color: theme.link},
        buttonOpacityDisabled: {opacity: 0.5},
        buttonShadow: {boxShadow: `0px 2px 10px ${theme.shadow}`},
        buttonShadowContainer: {borderRadius: StyleVariables.buttonBorderRadius, boxShadow: `0px 2px 10px ${theme.shadow}`},
        buttonSplitLeft: {borderBottomRightRadius: 0, borderTopRightRadius: 0},
        buttonSplitRight: {borderBottomLeftRadius: 0, borderTopLeftRadius: 0},
        buttonDivider: {alignSelf: 'stretch', backgroundColor: theme.appBG, width: 1},

        /** Ring around the control that has the keyboard. It lies outside, so that nothing moves. */
        avatarEditBadge: {
            alignItems: 'center',
            backgroundColor: theme.buttonDefaultBG,
            borderColor: theme.appBG,
            borderRadius: StyleVariables.buttonBorderRadius,
            borderWidth: 3,
            bottom: -4,
            height: 32,
            justifyContent: 'center',
            position: 'absolute',
            right: -4,
            width: 32,
        },
        dropdownButton: {
            backgroundColor: theme.buttonDefaultBG,
            borderRadius: StyleVariables.buttonBorderRadius,
            height: StyleVariables.componentSizeSmall + 4,
            justifyContent: 'center',
            maxWidth: 260,
            paddingHorizontal: 12,
        },
        focusRing: {outlineColor: theme.borderFocus, outlineOffset: 2, outlineStyle: 'solid', outlineWidth: 2},
        focusRingInset: {outlineColor: theme.borderFocus, outlineOffset: -2, outlineStyle: 'solid', outlineWidth: 2},
        // The browser's own kind of ring ignores its width.
        noOutline: {outlineStyle: 'solid', outlineWidth: 0},

        receiptsSubmitButton: {marginLeft: 8},
        signInIconButton: {
            alignItems: 'center',
            borderColor: theme.border,
            borderRadius: StyleVariables.buttonBorderRadius,
            borderWidth: 1,
            height: StyleVariables.componentSizeLarge,
            justifyContent: 'center',
            width: StyleVariables.componentSizeLarge,
        },
        touchableButtonImage: {
            alignItems: 'center',
            height: StyleVariables.componentSizeNormal,
            justifyContent: 'center',
            width: StyleVariables.componentSizeNormal,
        },
        addToWalletButtonStyles: {height: 48, width: '100%'},

        badge: {
            alignItems: 'center',
            backgroundColor: theme.buttonDefaultBG,
            borderRadius: StyleVariables.componentBorderRadiusNormal,
            flexDirection: 'row',
            gap: 4,
            justifyContent: 'center',
            minHeight: 20,
            paddingHorizontal: 8,
            paddingVertical: 2,
        },
        badgeText: {...badgeText, color: theme.text},
        badgeSuccess: {backgroundColor: theme.reportStatusBadge.paid.backgroundColor},
        badgeSuccessPressed: {backgroundColor: theme.reactionActiveBackground},
        badgeSuccessText: {color: theme.reportStatusBadge.paid.textColor},
        badgeAdHocSuccess: {backgroundColor: theme.reportStatusBadge.approved.backgroundColor},
        badgeAdHocSuccessPressed: {backgroundColor: theme.reportStatusBadge.draft.backgroundColor},
        badgeAdHocSuccessText: {color: theme.reportStatusBadge.approved.textColor},
        badgeDanger: {backgroundColor: theme.buttonDangerBG},
        badgeDangerPressed: {backgroundColor: theme.buttonDangerPressedBG},
        badgeDangerText: {color: theme.buttonDangerText},
        environmentBadge: {borderRadius: StyleVariables.componentBorderRadiusSmall, minHeight: 16, paddingHorizontal: 5, paddingVertical: 0},
        headerEnvBadge: {borderRadius: StyleVariables.componentBorderRadiusSmall, marginLeft: 4, minHeight: 14, paddingHorizontal: 4, paddingVertical: 0},
        headerEnvBadgeText: {...font.LEDGERRA_NEUE_BOLD, fontSize: StyleVariables.fontSizeExtraSmall, lineHeight: StyleVariables.lineHeightExtraSmall},

        checkbox: {
            alignItems: 'center',
            backgroundColor: theme.componentBG,
            borderColor: theme.icon,
            borderWidth: 2,
            justifyContent: 'center',
        },
        checkboxChecked: {...ownColors, backgroundColor: theme.iconSuccessFill, borderColor: theme.iconSuccessFill},
        checkboxHovered: {borderColor: theme.iconSuccessFill},
        selectCircle: {
            alignItems: 'center',
            backgroundColor: theme.componentBG,
            borderColor: theme.icon,
            borderRadius: 10,
            borderWidth: 2,
            height: 20,
            justifyContent: 'center',
            marginLeft: 8,
            width: 20,
        },
        optionSelectCircle: {borderRadius: 10, height: 20, marginLeft: 8, width: 20},
        singleOptionSelectorRow: {alignItems: 'center', flexDirection: 'row', marginBottom: 20},
        singleOptionSelectorCircle: {borderColor: theme.icon},
        radioButtonContainer: {
            ...ownColors,
            alignItems: 'center',
            borderColor: theme.icon,
            borderRadius: 10,
            borderWidth: 2,
            height: 20,
            justifyContent: 'center',
            width: 20,
        },

        switchTrack: {...ownColors, borderRadius: 14, height: 28, justifyContent: 'center', width: 48},
        switchThumb: {
            alignItems: 'center',
            backgroundColor: theme.textLight,
            borderRadius: 11,
            boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.25)',
            height: 22,
            justifyContent: 'center',
            left: 3,
            position: 'absolute',
            width: 22,
        },
        switchInactive: {backgroundColor: theme.icon},
        switchDisabled: {opacity: 0.5},
    } as const satisfies NamedStyles;
};
