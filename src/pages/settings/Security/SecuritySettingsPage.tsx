import {useEffect} from 'react';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {MenuItemList} from '@/components/MenuItem';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ScrollView} from '@/components/ScrollView';
import {Section} from '@/components/Section';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useResponsiveLayout} from '@/hooks/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/useThemeStyles';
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
