import {BlockingView} from '@/components/BlockingViews';
import {NavigationTabBar} from '@/components/NavigationTabBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TopBar} from '@/components/TopBar';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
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
