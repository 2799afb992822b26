/*
 * Plays the looping hero animation at a mobile, tablet or desktop size. Whether loading waits for
 * interactions is decided once, on the first render, and stays the same while the component is
 * mounted, even if the user's state changes.
 */
import {useState} from 'react';
import {Lottie} from '@/components/kit/basics/Lottie';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {untracked} from '@/korund';
import {isAnonymousUser} from '@/libs/actions/Session';
import {LottieAnimations, StyleVariables} from '@/styles';

export function SignInHeroImage() {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isMediumScreenWidth} = useResponsiveLayout();
    // A visitor of a public room sees the page slide in, which the drawing must not disturb.
    const [shouldWait] = useState(() => untracked(isAnonymousUser));

    const wideSize = isMediumScreenWidth
        ? {width: StyleVariables.signInHeroImageTabletWidth, height: StyleVariables.signInHeroImageTabletHeight}
        : {width: StyleVariables.signInHeroImageDesktopWidth, height: StyleVariables.signInHeroImageDesktopHeight};
    // The narrow layout is checked last and wins over the medium width, so a screen that is both
    // gets the mobile size.
    const size = shouldUseNarrowLayout ? {width: StyleVariables.signInHeroImageMobileWidth, height: StyleVariables.signInHeroImageMobileHeight} : wideSize;

    return (
        <Lottie source={LottieAnimations.Hands} loop autoPlay shouldLoadAfterInteractions={shouldWait} style={[styles.alignSelfCenter, size]} webStyle={size} />
    );
}
