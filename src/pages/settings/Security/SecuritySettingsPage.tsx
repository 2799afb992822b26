import {useEffect} from 'react';
import {View} from 'react-native';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {Lottie} from '@/components/Lottie';
import {MenuItemList} from '@/components/MenuItem';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ScrollView} from '@/components/ScrollView';
import {Text} from '@/components/Text';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useResponsiveLayout} from '@/hooks/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {openSecuritySettingsPage} from '@/libs/actions/Delegate';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {LottieAnimations, StyleVariables} from '@/styles';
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
                <View style={[styles.settingsCard, styles.overflowHidden]}>
                    <View
                        style={[
                            styles.alignItemsCenter,
                            styles.justifyContentCenter,
                            {
                                height: StyleVariables.sectionIllustrationHeight,
                                backgroundColor: LottieAnimations.Safe.backgroundColor,
                                marginTop: -20,
                                marginHorizontal: -20,
                                marginBottom: 20,
                            },
                        ]}
                    >
                        <Lottie source={LottieAnimations.Safe} style={{height: '100%', width: 'auto', backgroundColor: undefined}} />
                    </View>
                    <Text style={styles.accountSettingsSectionTitle}>{translate('securityPage.title')}</Text>
                    <Text style={[styles.textSupportingNormal, styles.mt2, styles.mb3]}>{translate('securityPage.subtitle')}</Text>
                    <MenuItemList menuItems={rows} wrapperStyle={styles.sectionMenuItem} shouldUseSingleExecution />
                </View>
                <CopilotSection />
            </ScrollView>
        </ScreenWrapper>
    );
}
