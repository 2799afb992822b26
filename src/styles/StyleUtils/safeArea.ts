/*
 * Turns the device's safe-area insets into paddings, margins and sizes for screens and modals.
 * Insets are first scaled in getPlatformSafeAreaPadding, and getCombinedSpacing then adds the
 * result to the spacing a container already has, if the caller asks for it. The modal and training
 * styles go through both steps, while the plain bottom margin needs only the scale. No insets are
 * remembered between calls, so changed insets need a new call.
 */
import {Platform, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {NavBarManager} from '@/platform/navigationBar';
import {StyleVariables} from '../StyleVariables';
import {spacing} from '../utils/spacing';
import {isMobileChrome} from '../utils/userAgent';

export type SafeAreaInsets = {top: number; bottom: number; left: number; right: number};

type ModalPadding = {
    shouldAddBottomSafeAreaMargin: boolean;
    shouldAddTopSafeAreaMargin: boolean;
    shouldAddBottomSafeAreaPadding: boolean;
    shouldAddTopSafeAreaPadding: boolean;
    modalContainerStyle: Pick<ViewStyle, 'marginTop' | 'marginBottom' | 'paddingTop' | 'paddingBottom'>;
    insets: SafeAreaInsets;
};

/**
 * Shared by all calls that get null, so they return the same reference. Nobody may write to it.
 */
const NO_INSETS: SafeAreaInsets = {top: 0, bottom: 0, left: 0, right: 0};

function getInsetsPercentage(): number {
    if (Platform.OS === 'ios') {
        return StyleVariables.iosSafeAreaInsetsPercentage;
    }
    return Platform.OS === 'android' ? StyleVariables.androidSafeAreaInsetsPercentage : 1;
}

/**
 * On iOS, at 0.7, a bottom inset of 30 becomes 21, while a top inset of 50 stays 50. A caller that
 * passes 1 keeps the bottom and the sides whole.
 */
function getPlatformSafeAreaPadding(insets?: Partial<SafeAreaInsets>, insetsPercentage = getInsetsPercentage()) {
    return {
        // The top inset is the camera's and the clock's: no part of it may be used.
        paddingTop: insets?.top ?? 0,
        paddingBottom: (insets?.bottom ?? 0) * insetsPercentage,
        paddingLeft: (insets?.left ?? 0) * insetsPercentage,
        paddingRight: (insets?.right ?? 0) * insetsPercentage,
    };
}

/** A length that is no number of pixels ("10%", "auto") cannot be added to, so the safe area takes its place. */
function getCombinedSpacing(containerValue: ViewStyle['padding'], safeAreaValue: number, shouldAdd: boolean): ViewStyle['padding'] {
    // Here a text such as "10%" passes through untouched, and only a missing value becomes 0.
    if (!shouldAdd) {
        return containerValue ?? 0;
    }
    // 16 with a safe area of 21 makes 37. A missing container value gives 21 alone.
    return typeof containerValue === 'number' ? containerValue + safeAreaValue : safeAreaValue;
}

export const safeAreaUtils = {
    getPlatformSafeAreaPadding,
    getCombinedSpacing,
    getSafeAreaInsets: (insets: SafeAreaInsets | null): SafeAreaInsets => insets ?? NO_INSETS,
    getSafeAreaMargins: (insets?: Partial<SafeAreaInsets>) => ({marginBottom: (insets?.bottom ?? 0) * getInsetsPercentage()}),

    getModalPaddingStyles: ({
        shouldAddBottomSafeAreaMargin,
        shouldAddTopSafeAreaMargin,
        shouldAddBottomSafeAreaPadding,
        shouldAddTopSafeAreaPadding,
        modalContainerStyle,
        insets,
    }: ModalPadding) => {
        // The left and right paddings are taken from here as they are: no flag turns them off, and
        // the container's own are not asked for.
        const safeArea = getPlatformSafeAreaPadding(insets);
        const containerPaddingTop = modalContainerStyle.paddingTop;
        // Without a bottom inset there would be nothing to add, so the container's top padding
        // takes its place: a top padding of 20 and a bottom margin of 8 give 28. If that padding
        // is no number, the 0 stays.
        const bottomMargin = insets.bottom === 0 && typeof containerPaddingTop === 'number' ? containerPaddingTop : safeArea.paddingBottom;
        return {
            marginTop: getCombinedSpacing(modalContainerStyle.marginTop, safeArea.paddingTop, shouldAddTopSafeAreaMargin),
            marginBottom: getCombinedSpacing(modalContainerStyle.marginBottom, bottomMargin, shouldAddBottomSafeAreaMargin),
            paddingTop: getCombinedSpacing(containerPaddingTop, safeArea.paddingTop, shouldAddTopSafeAreaPadding),
            paddingBottom: getCombinedSpacing(modalContainerStyle.paddingBottom, safeArea.paddingBottom, shouldAddBottomSafeAreaPadding),
            paddingLeft: safeArea.paddingLeft,
            paddingRight: safeArea.paddingRight,
        };
    },

    // An open keyboard leaves only the fixed bottom padding, without the inset.
    getScrollableFeatureTrainingModalStyles: (insets: SafeAreaInsets, isKeyboardOpen = false): {style: ViewStyle; containerStyle: ViewStyle} => ({
        // Chrome on phones counts the space behind its own bars, unless it is told to measure what can be seen.
        style: isMobileChrome() ? {maxHeight: '100dvh'} : {},
        containerStyle: {paddingBottom: getCombinedSpacing(spacing.pb5.paddingBottom, getPlatformSafeAreaPadding(insets).paddingBottom, !isKeyboardOpen)},
    }),

    // A bottom inset that is 0 or missing means NONE, and NavBarManager is not asked.
    getNavigationBarType: (insets?: Partial<SafeAreaInsets>) => (insets?.bottom ? NavBarManager.getType() : CONST.NAVIGATION_BAR_TYPE.NONE),
};
