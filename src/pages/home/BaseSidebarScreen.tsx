/*
 * Frames the inbox with a top bar, an empty-state view and a tab bar that marks the home tab. The
 * empty state is rendered without any condition, so the result does not depend on stored chats.
 * The one thing that varies with the layout is the search in the top bar, which the narrow layout
 * asks for and the wide one leaves out.
 */
import {BlockingView} from '@/components/BlockingViews';
import {NavigationTabBar} from '@/components/NavigationTabBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {TopBar} from '@/components/TopBar';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useResponsiveLayout} from '@/hooks/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {NAVIGATION_TABS} from '@/SCREENS';

/**
 * Sits at module level so that the hook gets the same array on each render, and `as const` keeps
 * the literal name instead of widening it to a string.
 */
const PICTURES = ['ChatBubbles'] as const;

/** The inbox: the home tab of the narrow layout, the column beside the open chat on the wide one. */
export function BaseSidebarScreen() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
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
