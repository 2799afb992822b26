/*
 * Draws the home tab as three layers: a top bar, an empty state with a picture, and the tab bar at
 * the bottom with the home tab selected. The layout decides one thing here, which is whether the
 * top bar offers search.
 */
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {TopBar} from '@/components/shell/TopBar';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {NAVIGATION_TABS} from '@/SCREENS';

/**
 * Stands outside the component, so each render hands the hook the same array. The literal type
 * lets the picture be read by its name below.
 */
const PICTURES = ['ChatBubbles'] as const;

/** The inbox: the home tab of the narrow layout, the column beside the open chat on the wide one. */
export function BaseSidebarScreen() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Used for the search button alone; the tab bar is passed in both layouts.
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    return (
        <ScreenWrapper
            testID="BaseSidebarScreen"
            style={styles.sidebar}
            shouldEnableKeyboardAvoidingView={false}
            bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.HOME} />}
        >
            <TopBar breadcrumbLabel={translate('common.inbox')} shouldDisplaySearch={shouldUseNarrowLayout} shouldDisplayHelpButton />
            <BlockingView
                icon={illustrations.ChatBubbles}
                iconWidth={120}
                iconHeight={120}
                title={translate('emptyAreas.inbox.title')}
                subtitle={translate('emptyAreas.inbox.subtitle')}
            />
        </ScreenWrapper>
    );
}
