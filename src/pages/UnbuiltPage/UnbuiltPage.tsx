import {useRoute} from '@react-navigation/core';
import {BlockingView} from '@/components/BlockingViews';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useResponsiveLayout} from '@/hooks/useResponsiveLayout';
import {useTheme} from '@/hooks/useTheme';
import {AREA_ICONS, describeScreen} from './describeScreen';

/** Stands in for every page that isn't built yet, so that its address can be opened and left again. */
export function UnbuiltPage() {
    const theme = useTheme();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const icons = useMemoizedLazyLedgerraIcons(AREA_ICONS);
    const {title, icon} = describeScreen(useRoute().name);
    return (
        <ScreenWrapper testID="UnbuiltPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton title={title} shouldShowBackButton={shouldUseNarrowLayout} />
            <BlockingView icon={icons[icon]} iconColor={theme.icon} title={title} subtitle={translate('unbuiltPage.subtitle')} />
        </ScreenWrapper>
    );
}
