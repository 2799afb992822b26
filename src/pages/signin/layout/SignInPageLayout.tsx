/*
 * Arranges the sign-in page in one scroll view: form and hero on top, footer below. The form is
 * built once and placed in either the narrow or the wide arrangement. A parent can scroll the page
 * up through the ref, and the footer does so through focusLogin.
 */
import {type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';
import {LedgerraWordmark} from '@/components/kit/basics/LedgerraWordmark';
import {Text} from '@/components/kit/basics/Text';
import {ScrollView, type ScrollViewRef} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSafeAreaInsets} from '@/hooks/layout/useSafeAreaInsets';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';
import {Footer} from './Footer';
import {SignInBackground} from './SignInBackground';
import {SignInHeroCopy} from './SignInHeroCopy';
import {SignInHeroImage} from './SignInHeroImage';
import {SignInPageHero} from './SignInPageHero';

export type SignInPageLayoutHandle = {
    /**
     * Animated unless false is passed, which makes the page jump.
     */
    scrollPageToTop: (isAnimated?: boolean) => void;
};

type SignInPageLayoutProps = {
    children: ReactNode;
    /**
     * When missing or empty, its element is left out together with its margin; welcomeText works
     * the same way.
     */
    welcomeHeader?: string;
    welcomeText?: string;
    /** Stands below the form, at the end of its column. */
    footnote?: ReactNode;
    /**
     * Called from the footer's links, once the scroll to the top has been started.
     */
    navigateFocus?: () => void;
    customHeadline?: string;
    customHeroBody?: string;
    ref?: Ref<SignInPageLayoutHandle>;
};

/**
 * The form is centred and at most 376 wide, which leaves at least 62 on either side of the 500
 * column.
 */
const FORM_COLUMN_WIDTH = 500;
const FORM_MAX_WIDTH = 376;

/** The frame of the sign-in page: the form beside the hero, or above it where there is less room, and the links below. */
export function SignInPageLayout({children, welcomeHeader, welcomeText, footnote, navigateFocus, customHeadline, customHeroBody, ref}: SignInPageLayoutProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {windowHeight} = useWindowDimensions();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Only the narrow layout adds this inset: with a top of 47, the padding above the wordmark is
    // 75.
    const {top} = useSafeAreaInsets();
    const scrollView = useRef<ScrollViewRef>(null);

    // Does nothing while the scroll view isn't mounted.
    const scrollPageToTop = (isAnimated = true) => scrollView.current?.scrollTo({y: 0, animated: isAnimated});
    useImperativeHandle(ref, () => ({scrollPageToTop}));

    // The footer gets this instead of navigateFocus, because its links sit far below the form and
    // the login field would otherwise be out of view.
    const focusLogin = () => {
        scrollPageToTop();
        navigateFocus?.();
    };

    // In both arrangements this is the second child of the first column, so React keeps the state
    // of children when the layout switches. Moving it in just one of them would remount the form
    // and lose that state.
    const form = (
        <View style={[styles.w100, styles.alignSelfCenter, {maxWidth: FORM_MAX_WIDTH}]}>
            {!!welcomeHeader && (
                <Text role="heading" aria-level={1} style={[styles.textHero, styles.mb3]}>
                    {welcomeHeader}
                </Text>
            )}
            {!!welcomeText && <Text style={[styles.textSupportingNormal, styles.mb6]}>{welcomeText}</Text>}
            {children}
        </View>
    );

    // With "handled", a tap on a button works at once while the keyboard is open. The wide column
    // keeps its footnote slot even when empty: it spreads three children from top to bottom, and
    // without the third the form would drop to the lower edge. The narrow one stacks its children,
    // so it can leave the slot out.
    return (
        <ScrollView
            ref={scrollView}
            keyboardShouldPersistTaps="handled"
            style={[styles.flex1, {backgroundColor: theme.signInPage}]}
            contentContainerStyle={styles.flexGrow1}
        >
            {shouldUseNarrowLayout ? (
                <View role="main" style={styles.flexGrow1}>
                    <View style={[styles.ph5, styles.pb8, {backgroundColor: theme.appBG, paddingTop: top + 28}]}>
                        <LedgerraWordmark style={styles.mb10} />
                        {form}
                        {!!footnote && <View style={[styles.mt8, styles.w100, styles.alignSelfCenter, {maxWidth: FORM_MAX_WIDTH}]}>{footnote}</View>}
                    </View>
                    <View style={[styles.ph5, styles.pt5, styles.pb12, styles.flexGrow1, styles.gap3]}>
                        <SignInBackground />
                        <SignInHeroImage />
                        <SignInHeroCopy customHeadline={customHeadline} customHeroBody={customHeroBody} />
                    </View>
                </View>
            ) : (
                <View role="main" style={[styles.flexRow, {minHeight: Math.max(windowHeight, StyleVariables.signInContentMinHeight)}]}>
                    <View
                        style={[styles.ph10, styles.pv10, styles.justifyContentBetween, styles.gap10, {width: FORM_COLUMN_WIDTH, backgroundColor: theme.appBG}]}
                    >
                        <View style={[styles.w100, styles.alignSelfCenter, {maxWidth: FORM_MAX_WIDTH}]}>
                            <LedgerraWordmark />
                        </View>
                        {form}
                        <View style={[styles.w100, styles.alignSelfCenter, {maxWidth: FORM_MAX_WIDTH, minHeight: 40}]}>{footnote}</View>
                    </View>
                    <View style={[styles.flex1, styles.ph8]}>
                        <SignInBackground />
                        <SignInPageHero customHeadline={customHeadline} customHeroBody={customHeroBody} />
                    </View>
                </View>
            )}
            <Footer navigateFocus={focusLogin} />
        </ScrollView>
    );
}
