import {type ReactNode, type Ref, useMemo, useState} from 'react';
import type {StyleProp, ViewInstance, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {HeaderGap} from '@/components/kit/layout/HeaderGap';
import {FocusTrapForScreen, type FocusTrapSettings} from '@/components/kit/wrappers/FocusTrap';
import {OfflineLineContext} from '@/hooks/layout/OfflineLineContext';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSafeAreaPaddings} from '@/hooks/layout/useSafeAreaPaddings';
import {ScreenPaddingContext} from '@/hooks/layout/useScreenPadding';
import {type ScreenNavigation, useBeforeScreenRemoval, useScreenTransitionEnd} from '@/hooks/navigation/useScreenTransition';
import {useNetwork} from '@/hooks/store/useNetwork';
import {softKeyboard} from '@/platform/softKeyboard';
import type {SafeAreaInsets} from '@/styles';
import {ScreenWrapperContainer} from './ScreenWrapperContainer';
import {ScreenWrapperOfflineIndicators} from './ScreenWrapperOfflineIndicators';

export type ScreenWrapperChildrenProps = {
    insets: SafeAreaInsets;
    /** For the last element of a screen that does without the wrapper's own bottom padding. */
    safeAreaPaddingBottomStyle: {paddingBottom: number};
    /** Long lists wait for it, so that the screen slides in smoothly. */
    didScreenTransitionEnd: boolean;
};

export type ScreenWrapperProps = {
    /** The screen's name, by which tests find it. */
    testID: string;
    children: ReactNode | ((props: ScreenWrapperChildrenProps) => ReactNode);
    /** The screen's navigation object; without it that of the screen around the wrapper. */
    navigation?: ScreenNavigation;
    style?: StyleProp<ViewStyle>;
    bottomContent?: ReactNode;
    headerGapStyles?: Array<StyleProp<ViewStyle>>;

    shouldShowOfflineIndicator?: boolean;
    shouldShowOfflineIndicatorInWideScreen?: boolean;
    offlineIndicatorStyle?: StyleProp<ViewStyle>;
    /** The indicator lies over the end of the content when that reaches down to the edge of the screen. */
    shouldMobileOfflineIndicatorStickToBottom?: boolean;
    isOfflineIndicatorTranslucent?: boolean;
    disableOfflineIndicatorSafeAreaPadding?: boolean;

    includePaddingTop?: boolean;
    includeSafeAreaPaddingBottom?: boolean;
    /** The content is drawn under the system's bars and keeps its own end clear of them (`addBottomSafeAreaPadding`). */
    enableEdgeToEdgeBottomSafeAreaPadding?: boolean;
    /** The open keyboard covers the bottom bar, so its padding is not added to the keyboard's height. */
    shouldKeyboardOffsetBottomSafeAreaPadding?: boolean;

    shouldDismissKeyboardBeforeClose?: boolean;
    /** Called when the screen has opened; on slow transitions twice. */
    onEntryTransitionEnd?: () => void;
    focusTrapSettings?: FocusTrapSettings;

    /** No higher than what can be seen of the window. */
    shouldEnableMaxHeight?: boolean;
    /** Keeps its height when a keyboard makes the window shorter. */
    shouldEnableMinHeight?: boolean;
    shouldEnableKeyboardAvoidingView?: boolean;
    /** The screen has a list under which the keyboard can be dragged away, and the content goes along. */
    canDragKeyboard?: boolean;
    ref?: Ref<ViewInstance>;
};

/** The frame of every full screen. */
export function ScreenWrapper({
    testID,
    children,
    navigation,
    style,
    bottomContent,
    headerGapStyles,
    shouldShowOfflineIndicator = true,
    shouldShowOfflineIndicatorInWideScreen = false,
    offlineIndicatorStyle,
    shouldMobileOfflineIndicatorStickToBottom = true,
    isOfflineIndicatorTranslucent = false,
    disableOfflineIndicatorSafeAreaPadding = false,
    includePaddingTop = true,
    includeSafeAreaPaddingBottom = true,
    enableEdgeToEdgeBottomSafeAreaPadding = false,
    shouldKeyboardOffsetBottomSafeAreaPadding = enableEdgeToEdgeBottomSafeAreaPadding,
    shouldDismissKeyboardBeforeClose = false,
    onEntryTransitionEnd,
    focusTrapSettings,
    ref,
    ...containerProps
}: ScreenWrapperProps) {
    const {isOffline} = useNetwork();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {insets, paddingTop, paddingBottom} = useSafeAreaPaddings();
    const [didScreenTransitionEnd, setDidScreenTransitionEnd] = useState(false);
    const [isOfflineLineShown, setIsOfflineLineShown] = useState(true);

    useScreenTransitionEnd(
        () => {
            setDidScreenTransitionEnd(true);
            onEntryTransitionEnd?.();
        },
        CONST.SCREEN_TRANSITION_END_TIMEOUT,
        navigation,
    );
    useBeforeScreenRemoval(
        () => {
            if (softKeyboard.isVisible()) {
                softKeyboard.dismiss();
            }
        },
        shouldDismissKeyboardBeforeClose,
        navigation,
    );

    const hasIndicator = isSmallScreenWidth ? shouldShowOfflineIndicator : shouldShowOfflineIndicatorInWideScreen;
    const isIndicatorOverContent = hasIndicator && isSmallScreenWidth && enableEdgeToEdgeBottomSafeAreaPadding && shouldMobileOfflineIndicatorStickToBottom;
    const hasBottomPadding = includeSafeAreaPaddingBottom && !enableEdgeToEdgeBottomSafeAreaPadding;

    const screenPadding = useMemo(() => ({addSafeAreaPadding: isIndicatorOverContent}), [isIndicatorOverContent]);
    // An indicator below the content stands on the padding already; so does everything inside a padded wrapper.
    const isEndClear = hasBottomPadding || (hasIndicator && isOffline && !isIndicatorOverContent && !disableOfflineIndicatorSafeAreaPadding);
    const safeAreaPaddingBottomStyle = useMemo(() => ({paddingBottom: isEndClear ? 0 : paddingBottom}), [isEndClear, paddingBottom]);

    return (
        <FocusTrapForScreen settings={focusTrapSettings}>
            <ScreenWrapperContainer
                {...containerProps}
                ref={ref}
                testID={testID}
                style={[includePaddingTop && {paddingTop}, hasBottomPadding && {paddingBottom}, style]}
                keyboardOffset={shouldKeyboardOffsetBottomSafeAreaPadding && !hasBottomPadding ? -paddingBottom : 0}
                bottomContent={bottomContent}
            >
                <HeaderGap styles={headerGapStyles} />
                <ScreenPaddingContext value={screenPadding}>
                    <OfflineLineContext value={setIsOfflineLineShown}>
                        {typeof children === 'function' ? children({insets, safeAreaPaddingBottomStyle, didScreenTransitionEnd}) : children}
                    </OfflineLineContext>
                </ScreenPaddingContext>
                {hasIndicator && isOfflineLineShown && (
                    <ScreenWrapperOfflineIndicators
                        style={offlineIndicatorStyle}
                        isOverContent={isIndicatorOverContent}
                        isTranslucent={isOfflineIndicatorTranslucent}
                        addBottomSafeAreaPadding={!hasBottomPadding && !disableOfflineIndicatorSafeAreaPadding}
                    />
                )}
            </ScreenWrapperContainer>
        </FocusTrapForScreen>
    );
}
