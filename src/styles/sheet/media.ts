import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import type {NamedStyles} from './types';

const font = FontUtils.fontFamily.platform;
/** Light signs can be read on it, whatever the picture below shows. */
const VEIL_ON_PICTURE = 'rgba(0, 0, 0, 0.64)';
const ABSOLUTE_FILL = {bottom: 0, left: 0, position: 'absolute', right: 0, top: 0} as const;

/** Attachments, receipts, maps, videos, illustrations, wallet and cards. */
export const media = (theme: ThemeColors) =>
    ({
        attachmentArrow: {alignItems: 'center', height: 52, justifyContent: 'center', position: 'absolute', zIndex: 23},
        imageModalPDF: {backgroundColor: theme.appBG, flex: 1},
        pdfErrorPlaceholder: {alignItems: 'center', height: '100%', justifyContent: 'center', maxWidth: 400, overflow: 'hidden', width: '100%'},
        deletedIndicatorOverlay: {...ABSOLUTE_FILL, alignItems: 'center', backgroundColor: theme.highlightBG, justifyContent: 'center', opacity: 0.85},
        deletedAttachmentIndicator: {zIndex: 20},
        videoIconButton: {alignItems: 'center', borderRadius: StyleVariables.buttonBorderRadius, height: 36, justifyContent: 'center', padding: 4, width: 36},
        videoThumbnailPlayButton: {alignItems: 'center', backgroundColor: VEIL_ON_PICTURE, borderRadius: 26, height: 52, justifyContent: 'center', width: 52},
        videoThumbnailDuration: {
            backgroundColor: VEIL_ON_PICTURE,
            borderRadius: StyleVariables.componentBorderRadiusSmall,
            bottom: 8,
            color: theme.textLight,
            overflow: 'hidden',
            paddingHorizontal: 6,
            paddingVertical: 2,
            position: 'absolute',
            right: 8,
        },
        videoIconButtonSmall: {height: 28, width: 28},
        videoFrame: {borderRadius: StyleVariables.componentBorderRadiusNormal},
        videoBackground: {backgroundColor: 'black'},
        videoExpandButton: {backgroundColor: VEIL_ON_PICTURE, borderRadius: 14, left: 8, position: 'absolute', top: 8},
        videoControls: {left: 8, position: 'absolute', right: 8},
        videoControlsBar: {backgroundColor: VEIL_ON_PICTURE, borderRadius: StyleVariables.componentBorderRadiusNormal, paddingHorizontal: 4, paddingTop: 2},
        videoTime: {color: theme.textLight, flex: 1, marginLeft: 4},
        videoProgressArea: {height: 24, justifyContent: 'center', marginHorizontal: 8},
        videoProgressTrack: {backgroundColor: 'rgba(255, 255, 255, 0.32)', borderRadius: 2, height: 4, overflow: 'hidden', pointerEvents: 'none'},
        videoProgressFill: {backgroundColor: theme.textLight, height: '100%'},
        volumeSliderContainer: {
            alignItems: 'center',
            backgroundColor: VEIL_ON_PICTURE,
            borderRadius: 14,
            bottom: '100%',
            height: 100,
            left: 0,
            paddingVertical: 12,
            position: 'absolute',
            right: 0,
        },
        volumeSliderContainerSmall: {height: 64},
        videoIconButtonHovered: {backgroundColor: 'rgba(255, 255, 255, 0.2)'},
        onboardingVideoPlayer: {borderRadius: StyleVariables.componentBorderRadiusMedium, overflow: 'hidden'},
        moneyRequestImage: {borderRadius: StyleVariables.componentBorderRadiusLarge, height: 200, margin: 10, overflow: 'hidden'},
        expenseViewImage: {maxHeight: 288, minHeight: 200},
        expenseViewImageSmall: {
            backgroundColor: theme.highlightBG,
            borderRadius: StyleVariables.componentBorderRadiusNormal,
            height: 180,
            maxWidth: '100%',
            overflow: 'hidden',
        },
        mapPendingView: {
            alignItems: 'center',
            backgroundColor: theme.hoverComponentBG,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            flex: 1,
            justifyContent: 'center',
        },
        mapViewOverlay: {borderRadius: StyleVariables.componentBorderRadiusLarge, flex: 1, overflow: 'hidden'},
        featureTrainingModalImage: {
            alignItems: 'center',
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            justifyContent: 'center',
            overflow: 'hidden',
            width: '100%',
        },
        exampleCheckImage: {
            borderColor: theme.border,
            borderRadius: StyleVariables.componentBorderRadiusNormal,
            borderWidth: 1,
            height: 158,
            marginBottom: 20,
            width: '100%',
        },
        cardSectionIllustrationContainer: {height: StyleVariables.sectionIllustrationHeight},
        emptyStateCardIllustrationContainer: {alignItems: 'center', height: StyleVariables.sectionIllustrationHeight, justifyContent: 'center'},
        emptyWorkspaceListLottieIllustrationStyle: {backgroundColor: theme.transparent, height: StyleVariables.sectionIllustrationHeight, width: '100%'},
        travelCardIllustration: {height: 180, right: 20, top: 14, width: 178},
        eReceiptAmount: {...font.LEDGERRA_NEW_KANSAS_MEDIUM, color: theme.heading, fontSize: 44},

        walletCard: {borderRadius: StyleVariables.componentBorderRadiusLarge, overflow: 'hidden', position: 'relative'},
        walletCardHolder: {bottom: 16, left: 20, maxWidth: 180, position: 'absolute'},
        walletLottieIllustration: {height: StyleVariables.sectionIllustrationHeight, width: '100%'},
        walletRedDotSectionTitle: {
            ...font.LEDGERRA_NEUE_BOLD,
            color: theme.text,
            fontSize: StyleVariables.fontSizeNormal,
            lineHeight: StyleVariables.fontSizeNormalHeight,
        },
        walletRedDotSectionText: {color: theme.textSupporting, fontSize: StyleVariables.fontSizeLabel, lineHeight: StyleVariables.lineHeightLabel},
        transferBalance: {marginVertical: 12},
        subscriptionCardIcon: {
            alignItems: 'center',
            backgroundColor: theme.border,
            borderRadius: StyleVariables.componentBorderRadiusNormal,
            height: StyleVariables.componentSizeNormal,
            justifyContent: 'center',
            padding: 10,
            width: StyleVariables.componentSizeNormal,
        },
        cardIcon: {borderRadius: StyleVariables.componentBorderRadiusSmall, overflow: 'hidden'},
        bankIconContainer: {
            alignItems: 'center',
            backgroundColor: theme.activeComponentBG,
            borderRadius: StyleVariables.componentBorderRadiusNormal,
            height: StyleVariables.iconSizeExtraLarge,
            justifyContent: 'center',
            overflow: 'hidden',
            width: StyleVariables.iconSizeExtraLarge,
        },
    }) as const satisfies NamedStyles;
