/*
 * Shows a row that explains the open tab's indicator, with a button leading to the cause where one
 * place is known. The reason for the inbox comes from the reports in sidebar order, those for
 * workspaces and settings from their indicator statuses by way of the explanation table. Each
 * source ends as a message and a route, and the selected tab picks the pair to draw.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useAccountTabIndicatorStatus} from '@/hooks/account/useAccountTabIndicatorStatus';
import {useSidebarOrderedReports} from '@/hooks/chat/useSidebarOrderedReports';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useWorkspacesTabIndicatorStatus} from '@/hooks/workspace/useWorkspacesTabIndicatorStatus';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PlainTranslationKey} from '@/languages';
import {reportStates} from '@/libs/KorundDerived/reportAttributes';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {NAVIGATION_TABS, type NavigationTab} from '@/SCREENS';
import {getSettingsMessage, getSettingsRoute} from './indicatorStatus';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;

type DotReason = {message: PlainTranslationKey | undefined; route: string | undefined};

/** The first chat with an error, otherwise the last in which something waits for the user. */
function explainInbox(reportIDs: readonly string[]): DotReason {
    // Takes the status first and gives back a predicate, so the same check serves both find and
    // findLast.
    const hasStatus = (status: string) => (reportID: string) => reportStates.get(reportID)?.brickRoadStatus === status;
    const failed = reportIDs.find(hasStatus(ERROR));
    // With A on INFO, B on ERROR and C on INFO, B is chosen. Without B it is C, since the second
    // search runs from the end. If neither status occurs, reportID is undefined, and so are
    // message and route.
    const reportID = failed ?? reportIDs.findLast(hasStatus(INFO));
    return {
        message: (reportID && (failed ? 'debug.indicatorStatus.theresAReportWithErrors' : 'debug.indicatorStatus.theresAReportAwaitingAction')) || undefined,
        route: reportID && ROUTES.REPORT_WITH_ID.getRoute(reportID),
    };
}

/** Why the open tab has its dot, and the way to where that can be put right. */
export function DebugTabView({selectedTab}: {selectedTab: NavigationTab}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {orderedReportIDs} = useSidebarOrderedReports();
    const inbox = useComputed(() => explainInbox(orderedReportIDs), [orderedReportIDs]);
    const account = useAccountTabIndicatorStatus();
    const workspaces = useWorkspacesTabIndicatorStatus();
    const [reimbursementAccount] = useKorundWithSnapshot(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);

    // Message and route come from the same status, so they can't contradict each other. The
    // reimbursement account is handed over each time, though only the route of a bank account
    // error reads it.
    const explain = (status: string | undefined, policyID?: string): DotReason => ({
        message: getSettingsMessage(status),
        route: getSettingsRoute(status, reimbursementAccount, policyID),
    });
    const reasons: Partial<Record<NavigationTab, DotReason>> = {
        [NAVIGATION_TABS.HOME]: inbox,
        [NAVIGATION_TABS.WORKSPACES]: explain(workspaces.status, workspaces.policyIDWithErrors),
        [NAVIGATION_TABS.SETTINGS]: explain(account.status),
    };
    // A tab without an entry here falls back to an empty object, so it has no message and draws
    // nothing.
    const {message, route} = reasons[selectedTab] ?? {};
    // Only a missing message hides the row. A message without a route still shows its text, just
    // without the button.
    if (!message) {
        return null;
    }
    return (
        <View testID="DebugTabView" style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv2, styles.borderTop]}>
            <Text style={[styles.flex1, styles.textLabel]}>{translate(message)}</Text>
            {!!route && <Button small text={translate('common.view')} onPress={() => Navigation.navigate(route)} />}
        </View>
    );
}
