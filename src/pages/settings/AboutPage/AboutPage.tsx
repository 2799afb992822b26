/*
 * Draws the settings page that shows which version is running. A menu of three rows is rebuilt on
 * each render from translated titles and lazily loaded icons: the first row moves to another page
 * of the app, the other two come from one helper and open a web address. Below the menu, a
 * selectable line joins the version number and the flavor, next to the environment badge.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {MenuItemList} from '@/components/kit/menus/MenuItem';
import {EnvironmentBadge} from '@/components/shell/EnvironmentBadge';
import {useMemoizedLazyIllustrations, useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openExternalLink} from '@/libs/actions/Link';
import {Navigation} from '@/libs/Navigation';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {getAppVersion} from '@/platform/appInfo';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import {getFlavor} from './getFlavor';

/**
 * Declared outside the component, so that each render hands the hook the very same array.
 */
const PICTURES = ['TreasureChest'] as const;
const ICONS = ['Document', 'Keyboard', 'Lock', 'NewWindow'] as const;

/** Which version this is, and what belongs to it. */
export function AboutPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {TreasureChest} = useMemoizedLazyIllustrations(PICTURES);
    const icons = useMemoizedLazyLedgerraIcons(ICONS);

    // Builds a row that leaves the app. The address goes in twice, as `link` for the menu to know
    // and in `onPress` to be opened. The icon type names just the two entries of ICONS that stand
    // for such pages.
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
            // The active route is read at the moment of the press, not while rendering, so the
            // shortcuts page is told where it was really opened from.
            onPress: () => Navigation.navigate(ROUTES.KEYBOARD_SHORTCUTS.getRoute(Navigation.getActiveRoute())),
        },
        link(translate('initialSettingsPage.aboutPage.terms'), 'Document', CONST.VETUS_PUBLIC_URLS.TERMS_URL),
        link(translate('initialSettingsPage.aboutPage.privacy'), 'Lock', CONST.VETUS_PUBLIC_URLS.PRIVACY_URL),
    ];
    // The flavor brings its own leading space, so nothing trails when it is empty: version 1.2.3
    // reads "v1.2.3 Develop" for an application ID containing "dev", and plain "v1.2.3" for one
    // with neither mark.
    return (
        <SettingsPageFrame testID="AboutPage" title={translate('initialSettingsPage.about')} icon={TreasureChest}>
            <Section
                isCentralPane
                subtitleMuted
                illustration={LottieAnimations.Coin}
                title={translate('initialSettingsPage.aboutPage.title')}
                subtitle={translate('initialSettingsPage.aboutPage.description')}
            >
                <MenuItemList menuItems={rows} wrapperStyle={styles.sectionMenuItemTopDescription} shouldUseSingleExecution />
            </Section>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                <Text selectable style={styles.textLabelSupporting}>{`v${getAppVersion()}${getFlavor()}`}</Text>
                <EnvironmentBadge />
            </View>
        </SettingsPageFrame>
    );
}
