/*
 * Shows the demo as an embedded web page under a banner with a button that leads back. The address
 * is built from the width of the layout, the stored intro choice and whether the user administers
 * a paid workspace. Opening the page dismisses the offer of the test drive, and the loading of the
 * demo marks the tour as viewed.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {endSentence, joinTexts} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderGap} from '@/components/kit/layout/HeaderGap';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {CLOSED_IN} from '@/components/kit/wrappers/FocusTrap';
import {useOnboardingMessages} from '@/hooks/account/useOnboardingMessages';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useRefreshKeyAfterInteraction} from '@/hooks/react/useRefreshKeyAfterInteraction';
import {useIsPaidPolicyAdmin} from '@/hooks/workspace/useIsPaidPolicyAdmin';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {dismissTestDriveModal, setSelfTourViewed} from '@/libs/actions/OnboardingFlow/answers';
import {getTestDriveURL} from '@/libs/actions/OnboardingFlow/testDrive';
import {Navigation} from '@/libs/Navigation';
import {WebPage, type WebPageProps} from '@/platform/webPage';

/**
 * The props of the caller are spread last, so they win over the ones set here, the title and the
 * allowed origins included. The origins come from the onboarding messages.
 */
function EmbeddedDemo({url, webViewProps}: {url: string; webViewProps?: Partial<WebPageProps>}) {
    const {translate} = useLocalize();
    const {testDrive} = useOnboardingMessages();
    return (
        <WebPage
            url={url}
            title={translate('testDrive.modal.title')}
            allowedOrigins={testDrive.EMBEDDED_DEMO_WHITELIST}
            loading={<FullScreenLoadingIndicator />}
            {...webViewProps}
        />
    );
}

function TestDriveBanner({onPress}: {onPress: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Used as the key of the outer View: when it changes, React drops the banner and builds it
    // anew.
    const key = useRefreshKeyAfterInteraction('test-drive-banner');
    // A narrow layout shows this text alone. A wide one ends it as a sentence and joins the second
    // text to it.
    const text = translate('testDrive.banner.currentlyTestDrivingLedgerra');
    return (
        <View key={key} style={styles.highlightBG}>
            <HeaderGap />
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap3, styles.ph3, styles.pv2]}>
                <Text role={CONST.ROLE.HEADER} aria-level={1} style={styles.flexShrink1}>
                    {shouldUseNarrowLayout ? text : joinTexts(endSentence(text), translate('testDrive.banner.readyForTheRealThing'))}
                </Text>
                <Button small success text={translate('testDrive.banner.getStarted')} onPress={onPress} />
            </View>
        </View>
    );
}

/** A tour of the app that one can press through. */
export function TestDriveDemo() {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isAdmin = useIsPaidPolicyAdmin();
    const [introSelected] = useKorund(KORUNDKEYS.NVP_INTRO_SELECTED);
    // Runs once, when the page mounts. It covers those who reach the demo without passing through
    // the window that offers it.
    useEffect(dismissTestDriveModal, []);
    // The banner stands outside the offline view, so its button stays within reach when the demo
    // is blocked for lack of a connection. The top padding is off because the banner brings a
    // HeaderGap of its own. The tour counts as viewed as soon as the demo has loaded, not when
    // somebody reaches its end.
    return (
        <ScreenWrapper testID="TestDriveDemoPage" focusTrapSettings={CLOSED_IN} includePaddingTop={false} shouldShowOfflineIndicator={false}>
            <TestDriveBanner onPress={() => Navigation.goBack()} />
            <FullPageOfflineBlockingView>
                <EmbeddedDemo url={getTestDriveURL(shouldUseNarrowLayout, introSelected, isAdmin)} webViewProps={{onLoad: () => setSelfTourViewed()}} />
            </FullPageOfflineBlockingView>
        </ScreenWrapper>
    );
}
