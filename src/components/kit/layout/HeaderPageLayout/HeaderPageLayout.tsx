/*
 * Builds a page whose header content sits inside the scroll view, under a HeaderWithBackButton
 * that stays in place. One colour, worked out once, runs through the screen, the bar, the header
 * content and the area seen when the page is pulled past its top. ScreenWrapper hands the bottom
 * safe area padding to the render function, which shares it out between the scrolling content and
 * the footer. Safari and the other platforms get the pulled area coloured in two different ways.
 */
import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {HeaderWithBackButton, type HeaderWithBackButtonProps} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView, type ScrollViewProps} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {BrowserUtils} from '@/platform/browser';
import {colors, isDarkColor} from '@/styles';

/**
 * The left out props are set by the page itself from its background colour; children and style are
 * declared again below with another meaning.
 */
export type HeaderPageLayoutProps = Omit<HeaderWithBackButtonProps, 'children' | 'style' | 'titleColor' | 'iconFill'> & {
    headerContent: ReactNode;
    /** Of the header. */
    backgroundColor?: string;
    /**
     * Scrolls below the header content, on the app's own background.
     */
    children?: ReactNode;
    /** Stays below the scrolling content. */
    footer?: ReactNode;
    /**
     * Comes after the header's colour and alignment, so it can override them.
     */
    headerContainerStyles?: StyleProp<ViewStyle>;
    scrollViewContainerStyles?: StyleProp<ViewStyle>;
    childrenContainerStyles?: StyleProp<ViewStyle>;
    /**
     * Goes to the content of the scroll view and not to the page's outer view.
     * scrollViewContainerStyles follows it and wins where both set the same property.
     */
    style?: StyleProp<ViewStyle>;
    shouldShowOfflineIndicatorInWideScreen?: boolean;
    keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
    testID: string;
};

/** A page that begins with a large coloured header, which scrolls away with the content. */
export function HeaderPageLayout({
    headerContent,
    backgroundColor,
    children,
    footer,
    headerContainerStyles,
    scrollViewContainerStyles,
    childrenContainerStyles,
    style,
    shouldShowOfflineIndicatorInWideScreen = false,
    keyboardShouldPersistTaps,
    testID,
    ...headerProps
}: HeaderPageLayoutProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {windowHeight} = useWindowDimensions();
    // Decides how the layer behind the page is split in Safari. The header colour takes one part
    // of two on a small screen and one of four on a wide one: of 800 points, 400 or 200.
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Online, a page with a footer gets the safe area padding on the view round both scroll view
    // and footer, which lifts the footer. Offline that padding is left off.
    const {isOffline} = useNetwork();
    // Elsewhere a spacer in the header's colour, given the window's height, is the first thing
    // inside the scroll view.
    const isSafari = BrowserUtils.isSafari();

    // Without a backgroundColor the header blends into the app, and contentColor below stays
    // undefined, so title and icons keep their usual colours. With a dark one they turn white,
    // with a light one productLight900.
    const headerColor = backgroundColor ?? theme.appBG;
    // The header has its colour in every theme, so what stands on it follows the colour and not the theme.
    const contentColor = backgroundColor && (isDarkColor(backgroundColor) ? colors.white : colors.productLight900);

    // The wrapper is told not to add the bottom padding, since the views inside place it
    // themselves.
    return (
        <ScreenWrapper
            testID={testID}
            style={{backgroundColor: headerColor}}
            includeSafeAreaPaddingBottom={false}
            offlineIndicatorStyle={[styles.appBG, styles.mtAuto]}
            shouldShowOfflineIndicatorInWideScreen={shouldShowOfflineIndicatorInWideScreen}
        >
            {({safeAreaPaddingBottomStyle}) => (
                <>
                    <HeaderWithBackButton {...headerProps} titleColor={contentColor} iconFill={contentColor} style={{backgroundColor: headerColor}} />
                    <View style={[styles.flex1, styles.appBG, !isOffline && !!footer && safeAreaPaddingBottomStyle]}>
                        {isSafari && (
                            // Safari shows what lies behind a page that is pulled beyond its ends, not what stands above it.
                            <View style={styles.dualColorOverscrollSpacer}>
                                <View style={[styles.flex1, {backgroundColor: headerColor}]} />
                                <View style={[isSmallScreenWidth ? styles.flex1 : styles.flex3, styles.appBG]} />
                            </View>
                        )}
                        <ScrollView
                            contentContainerStyle={[safeAreaPaddingBottomStyle, style, scrollViewContainerStyles]}
                            keyboardShouldPersistTaps={keyboardShouldPersistTaps}
                        >
                            {!isSafari && <View style={styles.overscrollSpacer(headerColor, windowHeight)} />}
                            <View style={[styles.alignItemsCenter, styles.justifyContentEnd, {backgroundColor: headerColor}, headerContainerStyles]}>
                                {headerContent}
                            </View>
                            <View style={[styles.pt5, styles.flex1, styles.appBG, childrenContainerStyles]}>{children}</View>
                        </ScrollView>
                        {!!footer && <FixedFooter>{footer}</FixedFooter>}
                    </View>
                </>
            )}
        </ScreenWrapper>
    );
}
