import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {MenuItemList} from '@/components/MenuItem';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ScrollView} from '@/components/ScrollView';
import {Section} from '@/components/Section';
import {Text} from '@/components/Text';
import {useMemoizedLazyIllustrations, useMemoizedLazyLedgerraIcons} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useResponsiveLayout} from '@/hooks/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {openExternalLink} from '@/libs/actions/Link';
import {Navigation} from '@/libs/Navigation';
import {getAppVersion} from '@/platform/appInfo';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import {getFlavor} from './getFlavor';

const PICTURES = ['TreasureChest'] as const;
const ICONS = ['Document', 'Keyboard', 'Lock', 'NewWindow'] as const;

/** Which version this is, and what belongs to it. */
export function AboutPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {TreasureChest} = useMemoizedLazyIllustrations(PICTURES);
    const icons = useMemoizedLazyLedgerraIcons(ICONS);

    const link = (title: string, icon: 'Document' | 'Lock', url: string) => ({
        title,
        icon: icons[icon],
        link: url,
        iconRight: icons.NewWindow,
        shouldShowRightIcon: true,
        onPress: () => openExternalLink(url),
    });
    const rows = [
        {
            title: translate('initialSettingsPage.aboutPage.viewKeyboardShortcuts'),
            icon: icons.Keyboard,
            shouldShowRightIcon: true,
            onPress: () => Navigation.navigate(ROUTES.KEYBOARD_SHORTCUTS.getRoute(Navigation.getActiveRoute())),
        },
        link(translate('initialSettingsPage.aboutPage.terms'), 'Document', CONST.VETUS_PUBLIC_URLS.TERMS_URL),
        link(translate('initialSettingsPage.aboutPage.privacy'), 'Lock', CONST.VETUS_PUBLIC_URLS.PRIVACY_URL),
    ];
    return (
        <ScreenWrapper testID="AboutPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('initialSettingsPage.about')}
                icon={TreasureChest}
                shouldUseHeadlineHeader
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS)}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.settingsPageContent}>
                <Section
                    isCentralPane
                    subtitleMuted
                    illustration={LottieAnimations.Coin}
                    title={translate('initialSettingsPage.aboutPage.title')}
                    subtitle={translate('initialSettingsPage.aboutPage.description')}
                >
                    <MenuItemList menuItems={rows} wrapperStyle={styles.sectionMenuItem} shouldUseSingleExecution />
                </Section>
                <Text selectable style={styles.textLabelSupporting}>{`v${getAppVersion()}${getFlavor()}`}</Text>
            </ScrollView>
        </ScreenWrapper>
    );
}
