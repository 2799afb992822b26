import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {TopBar} from '@/components/shell/TopBar';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {NAVIGATION_TABS} from '@/SCREENS';

const PICTURES = ['ReceiptUpload'] as const;

/** The reports tab: every expense and report that one may see. */
export function SearchPage() {
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    return (
        <ScreenWrapper testID="SearchPage" shouldShowOfflineIndicatorInWideScreen bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.SEARCH} />}>
            <TopBar breadcrumbLabel={translate('common.reports')} />
            <BlockingView
                icon={illustrations.ReceiptUpload}
                iconWidth={120}
                iconHeight={120}
                title={translate('emptyAreas.search.title')}
                subtitle={translate('emptyAreas.search.subtitle')}
            />
        </ScreenWrapper>
    );
}
