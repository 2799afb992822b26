import {BlockingView} from '@/components/BlockingViews';
import {NavigationTabBar} from '@/components/NavigationTabBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TopBar} from '@/components/TopBar';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {NAVIGATION_TABS} from '@/SCREENS';

const PICTURES = ['FolderOpen'] as const;

/** The workspaces tab. */
export function WorkspacesListPage() {
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    return (
        <ScreenWrapper
            testID="WorkspacesListPage"
            shouldShowOfflineIndicatorInWideScreen
            bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.WORKSPACES} />}
        >
            <TopBar breadcrumbLabel={translate('common.workspaces')} />
            <BlockingView
                icon={illustrations.FolderOpen}
                iconWidth={120}
                iconHeight={120}
                title={translate('emptyAreas.workspaces.title')}
                subtitle={translate('emptyAreas.workspaces.subtitle')}
            />
        </ScreenWrapper>
    );
}
