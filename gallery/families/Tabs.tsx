/*
 * Shows tab selectors on their own and one set of tabs that switches real pages. LiveTabs keeps
 * the active key in its own state and feeds it to TabSelectorBase, so a press moves the selection
 * without any navigation. Pages takes the other path: there a navigator owns the active tab and
 * TabSelector is only its tab bar.
 */
import {NavigationContainer} from '@react-navigation/native';
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {KorundTabNavigator, TabScreenWithFocusTrapWrapper, TopTab} from '@/components/kit/layout/KorundTabNavigator';
import {TabSelector, TabSelectorBase, type TabSelectorBaseProps} from '@/components/kit/layout/TabSelector';
import {LedgerraIcons} from '@/styles';
import type {Family} from '../types';

const MEMBERS = [
    {key: 'all', title: 'All', testID: 'members-all'},
    {key: 'linked', title: 'Linked', testID: 'members-linked'},
    {key: 'outstanding', title: 'Outstanding', testID: 'members-outstanding'},
];
/**
 * The first entry also serves as the example with one tab, by way of slice, which copies and
 * leaves this array whole.
 */
const WITH_ICONS = [
    {key: 'manual', title: 'Manual', testID: 'with-manual', icon: LedgerraIcons.Plus},
    {key: 'scan', title: 'Scan', testID: 'with-scan', icon: LedgerraIcons.Checkmark},
];

/**
 * The active key is omitted from the props because it belongs to the state here. The setter is
 * passed after the spread, so it also wins over an onTabPress among the props.
 */
function LiveTabs(props: Omit<TabSelectorBaseProps, 'activeTabKey'>) {
    // The first tab starts out active; for MEMBERS that is 'all'. The initial value counts on the
    // first render only, and the fallback keeps the state a string when there are no tabs.
    const [activeTabKey, setActiveTabKey] = useState(props.tabs[0]?.key ?? '');
    return (
        <View style={{marginHorizontal: -20}}>
            <TabSelectorBase {...props} activeTabKey={activeTabKey} onTabPress={setActiveTabKey} />
        </View>
    );
}

/**
 * The navigator needs a NavigationContainer above it, so one is mounted just for this example. The
 * fixed height gives the pages a bounded space. Each name is both the React key and the route
 * name, so no name may appear twice in the list.
 */
function Pages() {
    return (
        <View style={{height: 260, marginHorizontal: -20}}>
            <NavigationContainer>
                <KorundTabNavigator id="gallery" tabBar={TabSelector} equalWidth>
                    {[CONST.TAB_REQUEST.MANUAL, CONST.TAB_REQUEST.SCAN, CONST.TAB_REQUEST.DISTANCE, CONST.TAB_REQUEST.PER_DIEM].map((name) => (
                        <TopTab.Screen key={name} name={name}>
                            {() => (
                                <TabScreenWithFocusTrapWrapper>
                                    <View style={{padding: 20}}>
                                        <Text>{`The page "${name}"`}</Text>
                                    </View>
                                </TabScreenWithFocusTrapWrapper>
                            )}
                        </TopTab.Screen>
                    ))}
                </KorundTabNavigator>
            </NavigationContainer>
        </View>
    );
}

export const tabs: Family = {
    name: 'Tabs',
    examples: [
        {name: 'Texts', render: () => <LiveTabs tabs={MEMBERS} />},
        {name: 'Icons, equal width', render: () => <LiveTabs tabs={WITH_ICONS} equalWidth />},
        {name: 'Text of the chosen tab only', render: () => <LiveTabs tabs={WITH_ICONS} shouldShowLabelWhenInactive={false} />},
        {name: 'One tab', render: () => <LiveTabs tabs={WITH_ICONS.slice(0, 1)} />},
        {name: 'With pages', isWide: true, render: () => <Pages />},
    ],
};
