/*
 * Picks at most one overlay for the inside of the panel from three flags that the wide-panel hook
 * gives. Each choice joins a progress value, a distance from the right edge and the action for a
 * press, which have to fit together. The distance leaves the page on top uncovered.
 */
import {
    animatedWideRHPWidth,
    secondOverlayRHPOnSuperWideRHPProgress,
    secondOverlayRHPOnWideRHPProgress,
    secondOverlayWideRHPProgress,
    useWideRHP,
} from '@/hooks/navigation/useWideRHP';
import {Navigation} from '@/libs/Navigation';
import {StyleVariables} from '@/styles';
import {Overlay} from './Overlay';

/** Dims a wider page of the panel where a narrower one stands over it. */
export function SecondaryOverlay() {
    const {shouldRenderSecondaryOverlayForWideRHP, shouldRenderSecondaryOverlayForRHPOnWideRHP, shouldRenderSecondaryOverlayForRHPOnSuperWideRHP} =
        useWideRHP();

    // The flags are tested in this order and the first true one wins. Here the offset is an
    // animated value, so the overlay's edge can follow a width that changes.
    if (shouldRenderSecondaryOverlayForWideRHP) {
        return <Overlay progress={secondOverlayWideRHPProgress} positionRightValue={animatedWideRHPWidth} onPress={Navigation.closeRHPFlow} />;
    }
    if (shouldRenderSecondaryOverlayForRHPOnWideRHP) {
        return (
            <Overlay progress={secondOverlayRHPOnWideRHPProgress} positionRightValue={StyleVariables.sideBarWidth} onPress={Navigation.dismissToPreviousRHP} />
        );
    }
    // The offset is the same as in the case above, but a press goes back to the super wide page
    // rather than to the previous one.
    if (shouldRenderSecondaryOverlayForRHPOnSuperWideRHP) {
        return (
            <Overlay
                progress={secondOverlayRHPOnSuperWideRHPProgress}
                positionRightValue={StyleVariables.sideBarWidth}
                onPress={Navigation.dismissToSuperWideRHP}
            />
        );
    }
    return null;
}
