import {useNavigation, useRoute} from '@react-navigation/core';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {AREA_ICONS, describeScreen} from './describeScreen';

/** A link may have opened the page with nothing beneath it. */
function leave(): void {
    if (Navigation.isOnboardingFlow()) {
        // No step back leads out of onboarding, and this page cannot finish it
        Navigation.dismissModal();
    } else if (navigationRef.canGoBack()) {
        Navigation.goBack();
    } else {
        Navigation.resetToHome();
    }
}

/** Stands in for every page that isn't built yet, so that its address can be opened and left again. */
export function UnbuiltPage() {
    const theme = useTheme();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const icons = useMemoizedLazyLedgerraIcons(AREA_ICONS);
    const {title, icon} = describeScreen(useRoute().name);
    // A page of the root stack fills the window, with no sidebar or tab to lead on
    const isAlone = !useNavigation().getParent();
    return (
        <ScreenWrapper testID="UnbuiltPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={title} shouldShowBackButton={shouldUseNarrowLayout || isAlone} onBackButtonPress={leave} />
            <BlockingView icon={icons[icon]} iconColor={theme.icon} title={translate('unbuiltPage.title')} subtitle={translate('unbuiltPage.subtitle')} />
        </ScreenWrapper>
    );
}
