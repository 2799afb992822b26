/*
 * Draws the tabs for one record and switches between them. DebugTabNavigator makes a screen from
 * each name and content it is given, and DebugTabBar looks up the title and icon for those names
 * in LOOKS. A tab name therefore has to be a key of LOOKS, or the bar throws.
 */
import {TabActions} from '@react-navigation/core';
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {TopTab} from '@/components/kit/layout/KorundTabNavigator';
import {TabSelectorBase, type TabSelectorProps} from '@/components/kit/layout/TabSelector';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {PlainTranslationKey} from '@/languages';
import {LedgerraIcons} from '@/styles';

const {DEBUG} = CONST;
/**
 * The constant tuple gives TabLook its type for icon, so an entry of LOOKS can't name an icon that
 * isn't loaded here.
 */
const ICONS = ['Info', 'Document', 'Exclamation'] as const;

type TabLook = {title: PlainTranslationKey; icon?: (typeof ICONS)[number]};

/** The JSON tab has an icon that is always there. */
const LOOKS: Readonly<Record<string, TabLook>> = {
    [DEBUG.DETAILS]: {title: 'debug.details', icon: 'Info'},
    [DEBUG.JSON]: {title: 'debug.JSON'},
    [DEBUG.REPORT_ACTIONS]: {title: 'debug.reportActions', icon: 'Document'},
    [DEBUG.REPORT_ACTION_PREVIEW]: {title: 'debug.reportActionPreview', icon: 'Document'},
    [DEBUG.TRANSACTION_VIOLATIONS]: {title: 'debug.violations', icon: 'Exclamation'},
};

function DebugTabBar({state, navigation, position}: Pick<TabSelectorProps, 'state' | 'navigation' | 'position'>) {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const tabs = state.routes.map(({name}) => {
        const look = LOOKS[name];
        // LOOKS is indexed by plain strings, so the compiler can't catch a new tab without an
        // entry. This stops at the first render instead.
        if (!look) {
            throw new Error(`Route ${name} has no icon nor title set.`);
        }
        return {key: name, title: translate(look.title), icon: look.icon ? icons[look.icon] : LedgerraIcons.Eye, testID: name};
    });
    // The route name is the key of its tab, which lets activeTabKey and jumpTo use the same
    // string. The target keeps the jump within this navigator when it is nested in others.
    return (
        <TabSelectorBase
            equalWidth
            tabs={tabs}
            activeTabKey={state.routes[state.index]?.name ?? ''}
            onTabPress={(name) => navigation.dispatch({...TabActions.jumpTo(name), target: state.key})}
            position={position}
        />
    );
}

export type DebugTab = {name: string; content: ReactNode};

/** The views of one record. */
export function DebugTabNavigator({id, tabs}: {id: string; tabs: readonly DebugTab[]}) {
    // The caller has already made the content elements, but with lazy on, a tab's content is
    // mounted when the tab is first opened.
    return (
        <TopTab.Navigator id={id} screenOptions={{lazy: true}} tabBar={(bar) => <DebugTabBar {...bar} />}>
            {tabs.map(({name, content}) => (
                <TopTab.Screen key={name} name={name}>
                    {() => content}
                </TopTab.Screen>
            ))}
        </TopTab.Navigator>
    );
}
