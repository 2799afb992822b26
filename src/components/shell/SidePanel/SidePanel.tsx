/*
 * Places the app and the help panel side by side in one container and mounts the panel just while
 * it is open or still moving. Position, offset and visibility come from the shared side panel
 * hook, so the button elsewhere and the ways to close it here act on the same state. While
 * mounted, the panel follows navigation to choose its topic, listens for Escape and takes part in
 * the history.
 */
import {type ReactNode, useSyncExternalStore} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {ErrorBoundary} from '@/components/kit/layout/ErrorBoundary';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {FocusTrapForScreen} from '@/components/kit/wrappers/FocusTrap';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSafeAreaPaddings} from '@/hooks/layout/useSafeAreaPaddings';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useSidePanel} from '@/hooks/overlays/useSidePanel';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {StyleVariables} from '@/styles';
import {HelpContent} from './HelpContent';
import {getHelpTopic} from './helpTopic';
import {useSidePanelHistory} from './useSidePanelHistory';

/**
 * Returns the function that removes the listener, which useSyncExternalStore calls to unsubscribe.
 * Defined outside the component so that a render does not subscribe anew.
 */
const followNavigation = (listener: () => void) => navigationRef.addListener('state', listener);
/**
 * Gives a plain string, which React compares by value. Going from settings/profile to
 * settings/about yields account both times, so the topic causes no new render.
 */
const readTopic = () => getHelpTopic(Navigation.getActiveRoute());

/**
 * Its hooks live as long as the panel is mounted, so the shortcut and history handling end with
 * it. An error in the help content is caught below the header, which leaves the close controls
 * usable.
 */
function OpenSidePanel() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {paddingTop, paddingBottom} = useSafeAreaPaddings();
    // On an extra large screen the focus trap is off, as the page beside the panel stays in use.
    // In the narrow layout the panel takes the full width and has a back button instead of a close
    // button.
    const {isExtraLargeScreenWidth, shouldUseNarrowLayout} = useResponsiveLayout();
    const {sidePanelTranslateX, shouldHideSidePanelBackdrop, closeSidePanel} = useSidePanel();
    const topic = useSyncExternalStore(followNavigation, readTopic, readTopic);
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ESCAPE, () => closeSidePanel());
    useSidePanelHistory();

    return (
        <>
            {!shouldHideSidePanelBackdrop && (
                <PressableWithoutFeedback
                    accessibilityLabel={translate('common.close')}
                    onPress={() => closeSidePanel()}
                    style={[StyleSheet.absoluteFill, styles.sidePanelBackdrop]}
                />
            )}
            <Animated.View
                role="complementary"
                aria-label={translate('helpPanel.title')}
                testID="SidePanel"
                style={[
                    styles.sidePanel,
                    {width: shouldUseNarrowLayout ? '100%' : StyleVariables.sidePanelWidth, paddingTop, paddingBottom},
                    {transform: [{translateX: sidePanelTranslateX.current}]},
                ]}
            >
                <FocusTrapForScreen settings={{active: !isExtraLargeScreenWidth, isOpenedByPress: true}}>
                    <HeaderWithBackButton
                        title={translate('helpPanel.title')}
                        shouldShowBackButton={shouldUseNarrowLayout}
                        onBackButtonPress={() => closeSidePanel()}
                        onCloseButtonPress={shouldUseNarrowLayout ? undefined : () => closeSidePanel()}
                    />
                    <ErrorBoundary errorMessage="Help panel crash caught by error boundary">
                        <HelpContent topic={topic} />
                    </ErrorBoundary>
                </FocusTrapForScreen>
            </Animated.View>
        </>
    );
}

/** The app with the help panel at its right: beside it where there is room, else above it. */
export function SidePanel({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    // Hiding takes two steps: once shouldHideSidePanel is true the panel stays mounted until the
    // transition has ended, so that it can be seen moving out. Opening mounts it at once, whatever
    // the transition flag says.
    const {shouldHideSidePanel, isSidePanelTransitionEnded, sidePanelOffset} = useSidePanel();
    useSceneChange(shouldHideSidePanel);
    return (
        <View style={styles.flex1}>
            <Animated.View style={[styles.flex1, {marginRight: sidePanelOffset.current}]}>{children}</Animated.View>
            {!(shouldHideSidePanel && isSidePanelTransitionEnded) && <OpenSidePanel />}
        </View>
    );
}
