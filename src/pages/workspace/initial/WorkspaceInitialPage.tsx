import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {HighlightableMenuItem} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useRootNavigationState} from '@/hooks/navigation/useRootNavigationState';
import {useNetwork} from '@/hooks/store/useNetwork';
import {dismissWorkspaceError, openWorkspace} from '@/libs/actions/Policy';
import {getMemberAccountIDsForWorkspace} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {NAVIGATION_TABS, NAVIGATORS} from '@/SCREENS';
import type {Policy} from '@/types';
import {hasRowError, listMenuRows, MENU_ICONS} from './menuRows';
import {useMenuFaults} from './useMenuFaults';
import {useNewRows} from './useNewRows';
import {WorkspaceHeader} from './WorkspaceHeader';

/** What is shown is what the device has. This brings it up to date. */
function useFreshWorkspace({id, pendingAction, employeeList}: Policy): void {
    const refresh = () => {
        // The server has yet to hear of a new one.
        if (pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
            openWorkspace(id, Object.values(getMemberAccountIDsForWorkspace(employeeList)));
        }
    };
    const refreshOnOpening = useEffectEvent(refresh);
    // biome-ignore lint/correctness/useExhaustiveDependencies: another workspace is another one to load
    useEffect(() => refreshOnOpening(), [id]);
    useNetwork({onReconnect: refresh});
}

function WorkspaceInitial({policy, route}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {login = ''} = useCurrentUserPersonalDetails();
    const icons = useMemoizedLazyLedgerraIcons(MENU_ICONS);
    const faults = useMenuFaults(policy);
    const rows = listMenuRows(policy, login);
    const newRows = useNewRows(rows);
    const shownScreen = useRootNavigationState(
        (state) => state?.routes.findLast(({name}) => name === NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR)?.state?.routes.at(-1)?.name,
    );
    useFreshWorkspace(policy);

    const goBack = () => Navigation.goBack(route.params.backTo ?? ROUTES.WORKSPACES_LIST.route);
    const closeError = () => {
        // One that could not be made is gone then.
        if (policy.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
            goBack();
        }
        dismissWorkspaceError(policy.id, policy.pendingAction);
    };

    return (
        <ScreenWrapper testID="WorkspaceInitialPage" style={styles.sidebar} bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.WORKSPACES} />}>
            <WorkspaceHeader policy={policy} onBackButtonPress={goBack} />
            <ErrorMessageRow errors={policy.errors} onDismiss={closeError} errorRowStyles={[styles.ph5, styles.pb2]} />
            <ScrollView style={styles.flex1}>
                <View style={[styles.ph2, styles.pv2]}>
                    {rows.map((row) => (
                        <OfflineWithFeedback key={row.screenName} pendingAction={row.feature && policy.pendingFields?.[row.feature]}>
                            <HighlightableMenuItem
                                title={translate(row.translationKey)}
                                icon={icons[row.icon]}
                                isPaneMenu
                                highlighted={newRows.has(row.screenName)}
                                focused={!shouldUseNarrowLayout && row.screenName === shownScreen}
                                brickRoadIndicator={hasRowError(row, policy, faults) ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                                wrapperStyle={styles.sectionMenuItem}
                                onPress={() => Navigation.navigate(row.getRoute(policy.id))}
                            />
                        </OfflineWithFeedback>
                    ))}
                </View>
            </ScrollView>
        </ScreenWrapper>
    );
}

/** The menu of a workspace: a screen of its own on a phone, the column beside its pages on a wide window. */
export const WorkspaceInitialPage = withWorkspace(WorkspaceInitial, {access: []});
