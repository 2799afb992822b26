/*
 * Chooses between a loading skeleton and the list for the workspaces tab, and turns stored
 * workspaces and domains into one flat array of tagged rows. useListItems builds that array, and
 * getKey gives each row the string by which the list, the keyboard handling and the new-row
 * detection refer to it. A press on a workspace goes through open, whose route depends on the
 * layout. The list saves its scroll offset as it moves and puts it back on mount, while a
 * workspace added after mount is scrolled to and highlighted.
 */
import {useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {WindowedList, type WindowedListHandle} from '@/components/kit/lists/WindowedList';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {TopBar} from '@/components/shell/TopBar';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useScrollOffset} from '@/hooks/layout/useScrollOffset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {useDeleteWorkspace} from '@/hooks/workspace/useDeleteWorkspace';
import {useIsPaidPolicyAdmin} from '@/hooks/workspace/useIsPaidPolicyAdmin';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {dismissWorkspaceError} from '@/libs/actions/Policy';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {NAVIGATION_TABS, SCREENS} from '@/SCREENS';
import {RefusedJoins} from '../members/RefusedJoins';
import {DomainMenuItem} from './DomainMenuItem';
import {DomainsEmptyStateComponent, WorkspacesEmptyStateComponent} from './emptyStates';
import {type ListItem, listDomains, listWorkspaces, type WorkspaceItem} from './listItems';
import {useRowKeys} from './useRowKeys';
import {useWorkspaceMenu} from './useWorkspaceMenu';
import {WorkspaceRowSkeleton} from './WorkspaceRowSkeleton';
import {WorkspacesListPageHeaderButton} from './WorkspacesListPageHeaderButton';
import {WorkspacesListRow} from './WorkspacesListRow';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
/**
 * One estimate for every kind of row, headers and empty states included.
 */
const ROW_HEIGHT = 72;
/**
 * Saving and restoring the scroll offset must both use this same key, or the list would look up an
 * offset stored under another one.
 */
const LIST = {name: SCREENS.WORKSPACES_LIST};

/**
 * A workspace's key is its bare policyID, which lets newID and tabStop be compared with policyID
 * directly. The prefix keeps a domain's account number apart from those IDs: account 42 becomes
 * "domain_42". The other rows use their type as key, so each such type may occur only once in the
 * list.
 */
function getKey(item: ListItem): string {
    if (item.listItemType === 'workspace') {
        return item.policyID;
    }
    return item.listItemType === 'domain' ? `domain_${item.accountID}` : item.listItemType;
}
const getKind = ({listItemType}: ListItem) => listItemType;
/**
 * Decides which rows take part in keyboard movement. Disabled workspaces, headers and empty states
 * are left out.
 */
const canOpen = (item: ListItem) => (item.listItemType === 'workspace' ? !item.disabled : item.listItemType === 'domain');
const getExpectedLength = () => ROW_HEIGHT;

/**
 * Never returns an empty array, because a missing set of workspaces is itself a row. No workspaces
 * and two domains give four rows: the empty state, the header and the two domains.
 */
function useListItems(): ListItem[] {
    const {localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    const isPaidAdmin = useIsPaidPolicyAdmin();
    const workspaces = useComputed(() => listWorkspaces(isOffline, localeCompare), [isOffline, localeCompare]);
    const domains = useComputed(listDomains, []);
    const items: ListItem[] = workspaces.length > 0 ? [...workspaces] : [{listItemType: 'workspaces-empty-state'}];
    // The header comes only with something beneath it: the domains, or the invitation shown to
    // admins of a paid workspace. For anybody else without domains the section is absent.
    if (domains.length > 0) {
        items.push({listItemType: 'domains-header'}, ...domains);
    } else if (isPaidAdmin) {
        items.push({listItemType: 'domains-header'}, {listItemType: 'domains-empty-state'});
    }
    return items;
}

/** A workspace that has just been made while the list was there. */
function useNewWorkspace(items: readonly ListItem[]): string | undefined {
    // Non-workspace rows are dropped, so a change among the domains can't pass for a new
    // workspace.
    const ids = items.flatMap((item) => (item.listItemType === 'workspace' ? [item.policyID] : []));
    // Starting from the current IDs means that workspaces already there at mount don't count as
    // new, even if their creation is still pending.
    const [known, setKnown] = useState(ids);
    const [newID, setNewID] = useState<string>();
    // State is set during render, so React renders again before showing anything. Updating known
    // makes the condition false on that second pass, which ends the loop. The comparison includes
    // order. With known a,b and ids a,c,b, where c is pending an ADD, newID becomes c. When the
    // pending action later clears, the IDs are the same and newID stays.
    if (ids.join() !== known.join()) {
        const added = items.find((item) => item.listItemType === 'workspace' && item.pendingAction === ADD && !known.includes(item.policyID));
        setKnown(ids);
        // Any change of IDs without a fresh pending ADD, such as a removal, sets this back to
        // undefined. If several arrive at once, the first in list order is taken.
        setNewID(added && getKey(added));
    }
    return newID;
}

/**
 * Repeats the flex shares 2, 1 and 1, the gaps and the paddings of a wide WorkspacesListRow, and
 * ends in an empty view as wide as the row's right column. Changing either side alone puts the
 * titles out of line with their columns.
 */
function ColumnTitles() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.mh5, styles.mb2, styles.pr2]}>
            <View style={[styles.flex1, styles.flexRow, styles.gap3, styles.ph3]}>
                <Text numberOfLines={1} style={[styles.flex2, styles.textLabelSupporting]}>
                    {translate('workspace.common.workspaceName')}
                </Text>
                <Text numberOfLines={1} style={[styles.flex1, styles.textLabelSupporting, styles.workspaceOwnerSectionMinWidth]}>
                    {translate('workspace.common.workspaceOwner')}
                </Text>
                <Text numberOfLines={1} style={[styles.flex1, styles.textLabelSupporting]}>
                    {translate('workspace.common.workspaceType')}
                </Text>
            </View>
            <View style={styles.workspaceRightColumn} />
        </View>
    );
}

/**
 * Joins the rows to their behaviour: opening, the menu, deletion, keyboard focus and scrolling.
 * The hooks all run before the early return for the empty page, as React needs the same hook order
 * on each render.
 */
function WorkspacesList() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isLargeScreenWidth} = useResponsiveLayout();
    const [defaultID] = useKorundWithSnapshot(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    const items = useListItems();
    const newID = useNewWorkspace(items);
    const {getScrollOffset, saveScrollOffset} = useScrollOffset();
    const list = useRef<WindowedListHandle>(null);
    // The keys must be in display order and made by getKey, since the rows below ask for their
    // controls with the same strings.
    const {tabStop, getRowControl} = useRowKeys(items.filter(canOpen).map(getKey));

    // Its identity changes only with the layout, and both the row press and the menu use it, so
    // they lead to the same place.
    const open = useCallback(
        (policyID: string) => Navigation.navigate((shouldUseNarrowLayout ? ROUTES.WORKSPACE_INITIAL : ROUTES.WORKSPACE_OVERVIEW).getRoute(policyID)),
        [shouldUseNarrowLayout],
    );
    const deletion = useDeleteWorkspace();
    const listMenuItems = useWorkspaceMenu(open, deletion);

    // Falls back to the top when no offset was saved. With the full-page empty state there is no
    // list handle, and the optional call does nothing.
    const restoreOffset = useEffectEvent(() => list.current?.scrollToOffset(getScrollOffset(LIST) ?? 0));
    // A layout effect runs before the browser paints, so the list doesn't first appear at the top
    // and then jump. The empty dependency list limits it to the mount.
    useLayoutEffect(() => restoreOffset(), []);
    // As an effect event it reads the latest items without making them a dependency. Otherwise
    // each new items array would pull the list back to the new row while the user scrolls
    // elsewhere.
    const showNew = useEffectEvent(() => list.current?.scrollToIndex(items.findIndex((item) => getKey(item) === newID)));
    useEffect(() => {
        if (newID) {
            showNew();
        }
    }, [newID]);

    // A row pending deletion stays visible and struck through, because shouldHideOnDelete is
    // false. Error messages are held back on the row whose ID is deletion.deletedPolicyID. Closing
    // an error passes the pending action along with the ID.
    const renderWorkspace = (item: WorkspaceItem) => {
        const {policyID, pendingAction, errors, disabled} = item;
        return (
            <OfflineWithFeedback
                pendingAction={pendingAction}
                errors={errors}
                onClose={() => dismissWorkspaceError(policyID, pendingAction)}
                shouldShowErrorMessages={policyID !== deletion.deletedPolicyID}
                shouldHideOnDelete={false}
                errorRowStyles={styles.ph3}
                style={[styles.mh5, styles.mb2]}
            >
                <WorkspacesListRow
                    title={item.title}
                    policyID={policyID}
                    menuItems={listMenuItems(item)}
                    workspaceIcon={item.icon}
                    ownerAccountID={item.ownerAccountID}
                    workspaceType={item.type}
                    layoutWidth={isLargeScreenWidth ? CONST.LAYOUT_WIDTH.WIDE : CONST.LAYOUT_WIDTH.NARROW}
                    brickRoadIndicator={item.brickRoadIndicator}
                    shouldAnimateInHighlight={policyID === newID}
                    isJoinRequestPending={item.isJoinRequestPending}
                    isDefault={policyID === defaultID}
                    isDeleted={pendingAction === DELETE}
                    disabled={disabled}
                    control={getRowControl(policyID)}
                    onPress={() => open(policyID)}
                />
            </OfflineWithFeedback>
        );
    };
    // The switch covers each listItemType, so a new type added to ListItem needs a case here.
    const renderContent = (item: ListItem) => {
        switch (item.listItemType) {
            case 'workspace':
                return renderWorkspace(item);
            case 'domain':
                return <DomainMenuItem item={item} control={getRowControl(getKey(item))} />;
            case 'domains-header':
                return <Text style={[styles.textLabelSupporting, styles.mh5, styles.ph3, styles.pt4, styles.pb2]}>{translate('common.domains')}</Text>;
            case 'domains-empty-state':
                return <DomainsEmptyStateComponent />;
            case 'workspaces-empty-state':
                return <WorkspacesEmptyStateComponent />;
        }
    };

    // Among the rows that can be opened, only the one matching tabStop gets true. With rows a, b
    // and c and tabStop b, a and c get false. Rows that can't be opened always get true, so a
    // button inside an empty state is not shut out of the tab order by this value.
    const renderItem = (item: ListItem) => <TabStopContext value={!canOpen(item) || getKey(item) === tabStop}>{renderContent(item)}</TabStopContext>;

    // It fills the page.
    if (items.length === 1 && items[0]?.listItemType === 'workspaces-empty-state') {
        return <WorkspacesEmptyStateComponent />;
    }
    return (
        <WindowedList
            ref={list}
            style={styles.flex1}
            contentContainerStyle={styles.pv2}
            data={items}
            getKey={getKey}
            getKind={getKind}
            getExpectedLength={getExpectedLength}
            renderItem={renderItem}
            header={isLargeScreenWidth && <ColumnTitles />}
            onOffsetChange={(offset) => saveScrollOffset(LIST, offset)}
        />
    );
}

/** The workspaces tab: the user's workspaces, and the domains of their company. */
export function WorkspacesListPage() {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    // These defaults hold until the store has a value. Both count as still loading, so a user
    // without workspaces sees the skeleton first and not a flash of the empty state.
    const [isLoadingReportData = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_REPORT_DATA);
    const [hasLoadedApp = false] = useKorundWithSnapshot(KORUNDKEYS.HAS_LOADED_APP);
    // Only the count matters here, so the comparator may return 0. The fixed arguments also leave
    // the computation without outside inputs, hence the empty dependency list.
    const hasWorkspaces = useComputed(() => listWorkspaces(true, () => 0).length > 0, []);
    // Any workspace at hand ends the loading state, even during a refresh. Without one, an app
    // that has not loaded keeps the skeleton, online or offline. Once it has loaded, a running
    // report load counts only while online: offline the list is shown with its empty state.
    const isLoading = !hasWorkspaces && (!hasLoadedApp || (isLoadingReportData && !isOffline));
    return (
        <ScreenWrapper
            testID="WorkspacesListPage"
            shouldShowOfflineIndicatorInWideScreen
            bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.WORKSPACES} />}
        >
            <TopBar breadcrumbLabel={translate('common.workspaces')}>
                {/* The empty list has the button itself. */}
                {hasWorkspaces && <WorkspacesListPageHeaderButton />}
            </TopBar>
            <RefusedJoins />
            {isLoading ? (
                <FullPageOfflineBlockingView>
                    <WorkspaceRowSkeleton />
                </FullPageOfflineBlockingView>
            ) : (
                <WorkspacesList />
            )}
        </ScreenWrapper>
    );
}
