import {useRoute} from '@react-navigation/core';
import {BlockingView} from '@/components/BlockingViews';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useResponsiveLayout} from '@/hooks/useResponsiveLayout';
import {useTheme} from '@/hooks/useTheme';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {AREA_ICONS, describeScreen} from './describeScreen';

/** A link may have opened the page with nothing beneath it. */
function leave(): void {
    if (navigationRef.canGoBack()) {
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
    return (
        <ScreenWrapper testID="UnbuiltPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={title} shouldShowBackButton={shouldUseNarrowLayout} onBackButtonPress={leave} />
            <BlockingView icon={icons[icon]} iconColor={theme.icon} title={translate('unbuiltPage.title')} subtitle={translate('unbuiltPage.subtitle')} />
        </ScreenWrapper>
    );
}
