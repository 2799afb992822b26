/*
 * Draws the right-hand panel as a stack of inner stacks and report pages, and ties the clean-up of
 * several features to its life. The progress of the panel's own card drives the dimming of the
 * window and the overlay beside it, while a shared animated value sets its width. Small hooks
 * watch the root navigation state by the key of the panel's route: one forgets page widths, the
 * other drops an unfinished review. Other clean-up runs when the panel unmounts.
 */
import {useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent} from 'react';
import {Animated} from 'react-native';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {NoDropZone} from '@/components/kit/files/NoDropZone';
import {NarrowPaneContext} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useReturnFocus} from '@/hooks/navigation/useReturnFocus';
import {useRootNavigationState} from '@/hooks/navigation/useRootNavigationState';
import {expandedRHPProgress, useWideRHP} from '@/hooks/navigation/useWideRHP';
import {useDimWindow} from '@/hooks/navigation/windowDimming';
import {abandonReviewDuplicateTransactions} from '@/libs/actions/Transaction';
import {clearTwoFactorAuthData} from '@/libs/actions/TwoFactorAuthActions';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {calculateSuperWideRHPWidth, getWideRHPWidth} from '@/libs/Navigation/helpers/panelWidths';
import {PANEL_SCREENS} from '@/libs/Navigation/linkingConfig';
import {notifyModalClosed} from '@/libs/Navigation/modalClosedEvent';
import {isFullScreenName} from '@/libs/Navigation/relations';
import {SCREENS} from '@/SCREENS';
import {StyleVariables} from '@/styles';
import {createPlatformStackNavigator, useCardProgress, useCoversWindow} from '../platformStack';
import {useCloseOnEscape} from '../useCloseOnEscape';
import {MODAL_STACK_NAVIGATORS} from './ModalStackNavigators';
import {Overlay} from './Overlay';
import {PanelCoverContext} from './PanelCoverContext';
import {ReportPanelPage} from './ReportPanelPage';
import {SecondaryOverlay} from './SecondaryOverlay';
import {useRHPScreenOptions} from './useRHPScreenOptions';

const Stack = createPlatformStackNavigator();

/** A full-screen page over the panel has the window for itself: the widths of the pages beneath it count no more. */
function useForgottenWidths(): void {
    const {key} = useRoute();
    const {clearWideRHPKeys} = useWideRHP();
    // The listener below is added once, yet through the effect event it reads the current key and
    // the current clearing function. A plain closure would keep those of the first render.
    const forgetWidths = useEffectEvent(() => {
        const routes = navigationRef.getRootState()?.routes ?? [];
        // Both conditions are needed. The panel must still be in the root stack, and the topmost
        // route must be a full-screen one; once the panel's own route has gone, nothing is cleared
        // here.
        if (routes.some((route) => route.key === key) && isFullScreenName(routes.at(-1)?.name)) {
            clearWideRHPKeys();
        }
    });
    // The function that addListener returns becomes the clean-up of the effect, so the listener
    // goes when the panel does.
    useEffect(() => navigationRef.addListener('state', () => forgetWidths()), []);
}

const closePanel = () => Navigation.dismissModal();

/** What was chosen among possible duplicates counts only until the panel shows something else. */
function useAbandonedReview(): void {
    const {key} = useRoute();
    // Looks the panel up by its key, so another route of the same name does not count. Until the
    // inner state exists the result is false.
    const isReviewing = useRootNavigationState(
        (state) => state?.routes.find((route) => route.key === key)?.state?.routes.at(-1)?.name === SCREENS.RIGHT_MODAL.TRANSACTION_DUPLICATE,
    );
    // The work sits in the clean-up, which exists only while a review is on top. Going from an
    // expense report to the review turns false into true and calls nothing; a step between review
    // pages keeps it true, so the effect does not run again; leaving, or unmounting the panel,
    // calls the action once.
    useEffect(() => (isReviewing ? () => void runAfterInteractions(abandonReviewDuplicateTransactions) : undefined), [isReviewing]);
}

/** The right-hand panel, in which secondary pages open: over the whole window on the narrow layout, at its right edge on the wide one. */
export function RightModalNavigator() {
    const styles = useThemeStyles();
    const coversWindow = useCoversWindow();
    const {windowWidth} = useWindowDimensions();
    const screenOptions = useRHPScreenOptions();
    const cardProgress = useCardProgress();
    useDimWindow(cardProgress, !coversWindow);
    useForgottenWidths();
    useAbandonedReview();
    // A step over an expense closes alone, as by a press beside it.
    useCloseOnEscape(Navigation.dismissToPreviousRHP);
    useReturnFocus();
    // The effect returns the function without calling it, so React calls it as the clean-up when
    // the panel unmounts.
    useEffect(() => notifyModalClosed, []);
    // The pages for it lie in this panel. Nothing of its secrets stays when the panel has slid away.
    useEffect(() => () => void runAfterInteractions(() => clearTwoFactorAuthData(true)), []);

    // Progress 0 stands for the usual width, 1 for the wide one and 2 for the super wide one.
    // Values between them blend: 1.5 gives a width halfway between wide and super wide. The last
    // two depend on the window, so they are worked out anew on each render.
    const width = expandedRHPProgress.interpolate({
        inputRange: [0, 1, 2],
        outputRange: [StyleVariables.sideBarWidth, getWideRHPWidth(windowWidth), calculateSuperWideRHPWidth(windowWidth)],
    });

    // The order of the children matters: the overlay over the area comes before the panel, the
    // secondary one after the stack of pages that it dims. When the panel covers the window, both
    // are left out and no animated width is set.
    return (
        <NarrowPaneContext value={true}>
            <NoDropZone>
                {!coversWindow && <Overlay progress={cardProgress} overhang={windowWidth} onPress={closePanel} />}
                <Animated.View style={[styles.RHPNavigatorContainer(coversWindow), !coversWindow && {width}]}>
                    <PanelCoverContext value={coversWindow}>
                        <Stack.Navigator screenOptions={screenOptions}>
                            {Array.from(MODAL_STACK_NAVIGATORS, ([name, ModalStack]) => (
                                <Stack.Screen key={name} name={name} component={ModalStack} />
                            ))}
                            {Object.keys(PANEL_SCREENS).map((name) => (
                                <Stack.Screen key={name} name={name} component={ReportPanelPage} />
                            ))}
                        </Stack.Navigator>
                    </PanelCoverContext>
                    {!coversWindow && <SecondaryOverlay />}
                </Animated.View>
            </NoDropZone>
        </NarrowPaneContext>
    );
}
