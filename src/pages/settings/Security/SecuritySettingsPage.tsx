import {useEffect} from 'react';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {Section} from '@/components/kit/layout/Section';
import {MenuItemList} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openSecuritySettingsPage} from '@/libs/actions/Delegate';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations} from '@/styles';
import {CopilotSection} from './Delegates/CopilotSection';
import {useSecurityRows} from './useSecurityRows';

const ILLUSTRATIONS = ['LockClosed'] as const;

/** How the account is protected, and who else may use it. */
export function SecuritySettingsPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {LockClosed} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    const rows = useSecurityRows();

    useEffect(() => openSecuritySettingsPage(), []);

    return (
        <ScreenWrapper testID="SecuritySettingsPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('initialSettingsPage.security')}
                icon={LockClosed}
                shouldUseHeadlineHeader
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS)}
            />
            <ScrollView style={styles.flex1} contentContainerStyle={styles.settingsPageContent}>
                <Section
                    isCentralPane
                    subtitleMuted
                    illustration={LottieAnimations.Safe}
                    title={translate('securityPage.title')}
                    subtitle={translate('securityPage.subtitle')}
                >
                    <MenuItemList menuItems={rows} wrapperStyle={styles.sectionMenuItem} shouldUseSingleExecution />
                </Section>
                <CopilotSection />
            </ScrollView>
        </ScreenWrapper>
    );
}
