/*
 * Puts the page for chats and the page for rooms side by side as tabs under one header. Each tab's
 * page fills a ref with a handle, and selecting a tab calls `focus` on the matching one. The
 * header, the tab bar and the active tab report their elements upwards, and together these form
 * the area in which the focus trap keeps the keyboard focus. Mounting and unmounting also tidy up
 * what an earlier visit left behind.
 */
import {useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {KorundTabNavigator, TabScreenWithFocusTrapWrapper, TopTab} from '@/components/kit/layout/KorundTabNavigator';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {TabSelector} from '@/components/kit/layout/TabSelector';
import {FocusTrapContainerElement} from '@/components/kit/wrappers/FocusTrap';
import {useLocalize} from '@/hooks/look/useLocalize';
import {clearGroupDraft, clearNewRoomFormError} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import {WorkspaceNewRoomPage} from '../newRoom/WorkspaceNewRoomPage';
import {NewChatPage, type TabPageHandle} from './NewChatPage';

/** Where a conversation begins. */
export function NewChatSelectorPage() {
    const {translate} = useLocalize();
    // Stays null while the tab's page isn't mounted, which is why the handler below calls `focus`
    // with `?.`.
    const chatPage = useRef<TabPageHandle>(null);
    const roomPage = useRef<TabPageHandle>(null);
    // The three elements are state and not refs, because the focus trap's settings have to be
    // built again when one of them appears or changes. Those still null are filtered out.
    const [header, setHeader] = useState<Element | null>(null);
    const [tabBar, setTabBar] = useState<Element | null>(null);
    const [activeTab, setActiveTab] = useState<Element | null>(null);

    // Runs when the page opens. The effect below returns its function instead of calling it, so
    // the draft is cleared when the page unmounts and not while the group is being put together.
    useEffect(clearNewRoomFormError, []);
    // A group that was given up is not offered again the next time.
    useEffect(() => clearGroupDraft, []);

    // The handler waits for an animation frame before it moves the focus, so the tab change can be
    // rendered first. Any tab other than the one for rooms leads to the chat page's handle.
    return (
        <ScreenWrapper
            testID="NewChatSelectorPage"
            enableEdgeToEdgeBottomSafeAreaPadding
            shouldEnableMaxHeight
            focusTrapSettings={{containerElements: [header, tabBar, activeTab].filter((element) => !!element)}}
        >
            <FocusTrapContainerElement onContainerElementChanged={setHeader}>
                <HeaderWithBackButton title={translate('sidebarScreen.fabNewChat')} onBackButtonPress={() => Navigation.closeRHPFlow()} />
            </FocusTrapContainerElement>
            <KorundTabNavigator
                id={CONST.TAB.NEW_CHAT_TAB_ID}
                tabBar={TabSelector}
                equalWidth
                onTabSelected={(name) => requestAnimationFrame(() => (name === CONST.TAB.NEW_ROOM ? roomPage : chatPage).current?.focus())}
                onTabBarFocusTrapContainerElementChanged={setTabBar}
                onActiveTabFocusTrapContainerElementChanged={setActiveTab}
            >
                <TopTab.Screen name={CONST.TAB.NEW_CHAT}>
                    {() => (
                        <TabScreenWithFocusTrapWrapper>
                            <NewChatPage ref={chatPage} />
                        </TabScreenWithFocusTrapWrapper>
                    )}
                </TopTab.Screen>
                <TopTab.Screen name={CONST.TAB.NEW_ROOM}>
                    {() => (
                        <TabScreenWithFocusTrapWrapper>
                            <WorkspaceNewRoomPage ref={roomPage} />
                        </TabScreenWithFocusTrapWrapper>
                    )}
                </TopTab.Screen>
            </KorundTabNavigator>
        </ScreenWrapper>
    );
}
