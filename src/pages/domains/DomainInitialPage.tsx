import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {HighlightableMenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useRootNavigationState} from '@/hooks/navigation/useRootNavigationState';
import {useNetwork} from '@/hooks/store/useNetwork';
import {confirmReadyToOpenApp} from '@/libs/actions/App';
import {openDomainInitialPage} from '@/libs/actions/Domain';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {NAVIGATION_TABS, NAVIGATORS, SCREENS} from '@/SCREENS';
import {type DomainPageProps, type DomainRoute, goBackToList, withDomain} from './DomainNotFoundPageWrapper';

const ROWS = [
    {screenName: SCREENS.DOMAIN.SAML, translationKey: 'domain.saml', icon: 'UserLock', route: ROUTES.DOMAIN_SAML},
    {screenName: SCREENS.DOMAIN.ADMINS, translationKey: 'domain.admins.title', icon: 'Users', route: ROUTES.DOMAIN_ADMINS},
] as const;
const ICONS = ROWS.map(({icon}) => icon);

function DomainInitial({domainAccountID, domainName}: DomainPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const shownScreen = useRootNavigationState(
        (state) => state?.routes.findLast(({name}) => name === NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR)?.state?.routes.at(-1)?.name,
    );
    const refresh = useEffectEvent(() => openDomainInitialPage(domainName));
    // biome-ignore lint/correctness/useExhaustiveDependencies: another domain is another one to load
    useEffect(() => refresh(), [domainName]);
    useNetwork({onReconnect: () => openDomainInitialPage(domainName)});

    return (
        <ScreenWrapper testID="DomainInitialPage" style={styles.sidebar} bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.WORKSPACES} />}>
            <HeaderWithBackButton title={domainName} onBackButtonPress={goBackToList} />
            <ScrollView style={styles.flex1}>
                <View style={[styles.ph2, styles.pv2]}>
                    {ROWS.map(({screenName, translationKey, icon, route}) => (
                        <HighlightableMenuItem
                            key={screenName}
                            title={translate(translationKey)}
                            icon={icons[icon]}
                            isPaneMenu
                            focused={!shouldUseNarrowLayout && screenName === shownScreen}
                            wrapperStyle={styles.sectionMenuItem}
                            onPress={() => Navigation.navigate(route.getRoute(domainAccountID))}
                        />
                    ))}
                </View>
            </ScrollView>
        </ScreenWrapper>
    );
}

const GuardedPage = withDomain(DomainInitial, {isCentralPage: true});

/** The menu of a domain: a screen of its own on a phone, the column beside its pages on a wide window. */
export function DomainInitialPage(props: DomainRoute) {
    useEffect(() => confirmReadyToOpenApp(), []);
    return <GuardedPage {...props} />;
}
