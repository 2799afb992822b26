/*
 * Puts a looping Lottie animation into the header of HeaderPageLayout, with optional content drawn
 * after it. Everything else passes straight through to that page.
 */
import type {ReactNode} from 'react';
import {Lottie} from '@/components/kit/basics/Lottie';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {LottieAnimation} from '@/styles';
import {HeaderPageLayout, type HeaderPageLayoutProps} from './HeaderPageLayout';

/**
 * The two left out props are what this component fills in, so a caller can't set them.
 */
export type IllustratedHeaderPageLayoutProps = Omit<HeaderPageLayoutProps, 'headerContent' | 'headerContainerStyles'> & {
    illustration: LottieAnimation;
    /** Drawn over the illustration. */
    overlayContent?: () => ReactNode;
};

/** A page that begins with a moving picture. */
export function IllustratedHeaderPageLayout({illustration, backgroundColor, overlayContent, shouldShowBackButton, ...props}: IllustratedHeaderPageLayoutProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The theme's background is filled in here already, so HeaderPageLayout sees a colour in every
    // case and picks white or dark for title and icons by it. shouldShowBackButton is passed on
    // and also steers how the picture is sized.
    return (
        <HeaderPageLayout
            {...props}
            shouldShowBackButton={shouldShowBackButton}
            backgroundColor={backgroundColor ?? theme.appBG}
            headerContent={
                <>
                    <Lottie source={illustration} style={styles.w100} webStyle={shouldShowBackButton ? styles.w100 : styles.h100} autoPlay loop />
                    {overlayContent?.()}
                </>
            }
            headerContainerStyles={[styles.justifyContentCenter, styles.w100, !shouldShowBackButton && styles.centralPaneAnimation]}
        />
    );
}
