import {memo, type ReactNode, useEffect, useId, useMemo, useState} from 'react';
import {KeyboardAvoidingView} from 'react-native';
import Animated, {useReducedMotion} from 'react-native-reanimated';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {CONST} from '@/CONST';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {NarrowPaneContext, useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSafeAreaInsets} from '@/hooks/layout/useSafeAreaInsets';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {DialogContext} from '@/hooks/overlays/DialogContext';
import {OwnModalContext} from '@/hooks/overlays/useIsCoveredByModal';
import {addModalLayer} from '@/libs/ui/modalLayers';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {Backdrop} from './Backdrop';
import {getPresentation} from './getPresentation';
import {ModalLayer} from './ModalLayer';
import {getModalInAnimation, getModalOutAnimation} from './modalAnimations';
import {SheetDragArea} from './SheetDragArea';
import type {ModalProps} from './types';
import {useModalProtocol} from './useModalProtocol';

const {MODAL_TYPE, ANIMATION_TIMING} = CONST.MODAL;
/** Kinds that ask or tell one thing. Others hold a page, or a menu. */
const DIALOGS: ReadonlySet<string> = new Set([MODAL_TYPE.CONFIRM, MODAL_TYPE.CENTERED_SMALL, MODAL_TYPE.BOTTOM_DOCKED]);

/** A modal that leaves keeps its last look: its texts must not change on the way out. */
const Picture = memo(
    ({children}: {isFrozen: boolean; children: ReactNode}) => children,
    (_previous, next) => next.isFrozen,
);

export function BaseModal({
    children,
    isVisible,
    type = MODAL_TYPE.BOTTOM_DOCKED,
    onClose,
    onModalHide,
    onBackdropPress = onClose,
    shouldHandleNavigationBack,
    shouldCloseWhenBrowserNavigationChanged = true,
    shouldUseCustomBackdrop = false,
    customBackdrop,
    hasBackdrop = true,
    animationIn,
    animationOut,
    animationInTiming = ANIMATION_TIMING.DEFAULT_IN,
    animationOutTiming = ANIMATION_TIMING.DEFAULT_OUT,
    disableAnimation = false,
    popoverAnchorPosition,
    enableEdgeToEdgeBottomSafeAreaPadding = false,
    isReadyToShow = true,
    onPanelLayout,
    outerStyle,
    innerContainerStyle,
    restoreFocusType,
    shouldSetModalVisibility = true,
    accessibilityLabel,
    role,
    testID,
}: ModalProps) {
    const styles = useThemeStyles();
    const insets = useSafeAreaInsets();
    const {isSmallScreenWidth, isInNarrowPaneModal} = useResponsiveLayout();
    const [hasTouchScreen] = useState(canUseTouchScreen);
    const isMotionless = useReducedMotion() || disableAnimation;
    const inMs = isMotionless ? 0 : animationInTiming;
    const outMs = isMotionless ? 0 : animationOutTiming;

    // On screen from the moment it is wanted until its way out has ended.
    const [isMounted, setIsMounted] = useState(isVisible);
    if (isVisible && !isMounted) {
        setIsMounted(true);
    }
    useEffect(() => {
        if (isVisible) {
            return;
        }
        const timer = setTimeout(() => setIsMounted(false), outMs);
        return () => clearTimeout(timer);
    }, [isVisible, outMs]);

    // What lies behind the panel takes presses before the panel is there.
    useSceneChange(isVisible && (isReadyToShow ? 'there' : 'coming'));
    const reportGone = useModalProtocol({isVisible, isMounted, type, onClose, onModalHide, shouldSetModalVisibility});

    const layerID = useId();
    useEffect(() => (isMounted ? addModalLayer({id: layerID, isLeaving: !isVisible}) : undefined), [isMounted, isVisible, layerID]);
    const {placement, panel, isDimmed, touches, ...animations} = getPresentation(type, styles, {isSmallScreenWidth, popoverAnchorPosition});
    const motion = isVisible
        ? getModalInAnimation(animationIn ?? animations.animationIn, inMs)
        : getModalOutAnimation(animationOut ?? animations.animationOut, outMs);

    // What the panel keeps off the device's bars is clear of them for everything inside. The end of a full-height panel is its content's business,
    // which may scroll under the bar.
    const isEndClear = !touches.bottom || !touches.top || enableEdgeToEdgeBottomSafeAreaPadding;
    const innerInsets = useMemo(() => ({...insets, top: 0, bottom: isEndClear ? 0 : insets.bottom}), [insets, isEndClear]);

    // A finger can pull a sheet away. Those with a mouse press beside it.
    const isDraggable = type === MODAL_TYPE.BOTTOM_DOCKED && isSmallScreenWidth && hasTouchScreen;
    const renderPanel = (handle?: ReactNode) => (
        <Animated.View
            onLayout={onPanelLayout}
            style={[
                panel,
                touches.top && {paddingTop: insets.top},
                touches.bottom && isEndClear && {paddingBottom: insets.bottom},
                innerContainerStyle,
                // Unseen it stands in the wrong place, and would leave it under the finger.
                isReadyToShow ? motion : styles.opacity0,
                !(isVisible && isReadyToShow) && styles.pointerEventsNone,
            ]}
        >
            {handle}
            <SafeAreaInsetsContext value={innerInsets}>
                <NarrowPaneContext value={isInNarrowPaneModal || type === MODAL_TYPE.RIGHT_DOCKED}>
                    <OwnModalContext value={layerID}>
                        {/* Its opener may be a message that the Tab key has left. */}
                        <TabStopContext value={true}>
                            <DialogContext value={DIALOGS.has(type)}>
                                <Picture isFrozen={!isVisible}>{children}</Picture>
                            </DialogContext>
                        </TabStopContext>
                    </OwnModalContext>
                </NarrowPaneContext>
            </SafeAreaInsetsContext>
        </Animated.View>
    );

    return (
        <ModalLayer
            isMounted={isMounted}
            isActive={isVisible}
            onRequestClose={() => onClose?.()}
            onGone={reportGone}
            shouldHandleNavigationBack={shouldHandleNavigationBack ?? isSmallScreenWidth}
            shouldCloseWhenBrowserNavigationChanged={shouldCloseWhenBrowserNavigationChanged}
            accessibilityLabel={accessibilityLabel}
            role={role}
            restoreFocusType={restoreFocusType}
            testID={testID}
        >
            {hasBackdrop && (
                <Backdrop
                    isLeaving={!isVisible}
                    customBackdrop={shouldUseCustomBackdrop ? customBackdrop : undefined}
                    onBackdropPress={onBackdropPress}
                    animationInTiming={inMs}
                    animationOutTiming={outMs}
                    // A panel over a panel: what lies beside them is dimmed already
                    style={(!isDimmed || (isInNarrowPaneModal && type === MODAL_TYPE.RIGHT_DOCKED)) && styles.bgTransparent}
                />
            )}
            {/* Screens inside a panel make room for the keyboard themselves. */}
            <KeyboardAvoidingView behavior="padding" enabled={!touches.top} style={[styles.flex1, styles.pointerEventsBoxNone, placement, outerStyle]}>
                {isDraggable ? <SheetDragArea onDismiss={() => onClose?.()}>{renderPanel}</SheetDragArea> : renderPanel()}
            </KeyboardAvoidingView>
        </ModalLayer>
    );
}
