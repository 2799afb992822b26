import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {TopBar} from '@/components/shell/TopBar';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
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
