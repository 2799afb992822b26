import {useEffect} from 'react';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {signOutAndRedirectToSignIn} from '@/libs/actions/Session';
import {openInitialSettingsPage} from '@/libs/actions/Wallet';
import {NAVIGATION_TABS} from '@/SCREENS';
import {AccountHeader} from './AccountHeader';
import {MenuSectionRows} from './MenuSectionRows';
import {useMenuSections} from './useMenuSections';

/** The settings menu: the account tab of the narrow layout, the column beside a settings page on the wide one. */
export function InitialSettingsPage() {
    const styles = useThemeStyles();
    const {isExecuting, singleExecution} = useSingleExecution();
    useEffect(openInitialSettingsPage, []);
    const sections = useMenuSections(() => signOutAndRedirectToSignIn());
    return (
        <ScreenWrapper testID="InitialSettingsPage" style={styles.sidebar} bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.SETTINGS} />}>
            <ScrollView style={styles.flex1}>
                <AccountHeader />
                {sections.map((section) => (
                    <MenuSectionRows key={section.sectionTranslationKey} section={section} isExecuting={isExecuting} singleExecution={singleExecution} />
                ))}
            </ScrollView>
        </ScreenWrapper>
    );
}
