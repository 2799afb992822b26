/*
 * Shows the details of one chat: its heading, the promoted actions and then a column of rows,
 * where many depend on the kind of chat and on what the user may do. The conditions are gathered
 * in one pass over the report and its policy, and the page then tests the result row by row. Some
 * rows navigate to a page of their own and carry backTo along, while others are components that
 * get the report and decide for themselves. Rows about a single expense come from a module that is
 * imported on demand.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ParentNavigationSubtitle} from '@/components/chat/header';
import {Text} from '@/components/kit/basics/Text';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {clearReportFieldKeyErrors, inReport, joinRoom} from '@/libs/actions/Report';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {getExpenseShownIn} from '@/libs/model/ReportActionsUtils';
import {getExportConnection} from '@/libs/model/ReportSecondaryActionUtils';
import {
    canEditRoomDescription,
    canInviteToChat,
    canJoinChat,
    getParentReport,
    getParticipantsList,
    getThreadParentAction,
    getTitleReportField,
    hasRoomDescription,
    isExpenseReport,
    isOneOnOneChat,
    isReportFieldDisabledForUser,
    isReportIDArchived,
    isSelfDM,
    isSystemChat,
    isTaskReport,
} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Policy, Report} from '@/types';
import {getMembersKind, MEMBER_ROUTES} from '../members/memberKinds';
import {PrivateNotesRow} from '../notes/PrivateNotesRow';
import {hasSettings} from '../settings/ReportSettingsPage';
import {type ChatPageProps, withChat} from '../withChat';
import {DetailsAvatar} from './DetailsAvatar';
import {GuideCallRow} from './GuideCallRow';
import {LeaveRow} from './LeaveRow';
import {getPinMenuItem, getShareMenuItem, type PromotedAction, PromotedActionsBar} from './PromotedActionsBar';
import {TaskRows} from './TaskRows';

/**
 * Created once at module level, so that all renders share one late module. The dynamic import
 * keeps the expense pages out of what this page loads at the start, which is why the rows taken
 * from it must wait for it.
 */
const expensePages = createLateModule(() => import('@/pages/expenseReport/expense'));

/**
 * Kept outside the component, so the hook gets the same array on every render. The const assertion
 * keeps the names as literal types instead of plain strings.
 */
const ICONS = ['ChatBubbles', 'Gear', 'Upload', 'Users'] as const;

/**
 * Works out what this chat has to offer, without any hooks, so that it can run inside useComputed.
 * An offer that needs more than yes or no is an object or an ID, and undefined when there is
 * nothing to show.
 */
function findOffers(report: Report, policy: Policy | undefined) {
    const kind = getMembersKind(report);
    const memberCount = getParticipantsList(report, undefined, kind === 'room').length;
    // A chat with yourself, with one other person or with the system gets no member list. For
    // others an empty list is still worth a row if the user can invite: a room with 0 participants
    // shows up with invitation rights and is left out without them.
    const hasMemberList = !isSelfDM(report) && !isOneOnOneChat(report) && !isSystemChat(report) && (memberCount > 0 || canInviteToChat(report));
    // Other kinds of report skip the lookup altogether. The policy may be undefined here, and its
    // field list is then passed on as undefined.
    const titleField = isExpenseReport(report) ? getTitleReportField(policy?.fieldList) : undefined;
    // The members entry is an object, so a count of 0 still passes the truthiness test in the
    // page. The title field's ID is left undefined in three cases: the report is no expense
    // report, there is no such field, or the field is disabled for this user. The heading still
    // shows the title then, but the row for editing it is gone.
    return {
        canJoin: canJoinChat(report, getThreadParentAction(report), policy, getParentReport(report), isReportIDArchived(report.reportID)),
        showsDescription: hasRoomDescription(report) && (!!report.description || canEditRoomDescription(report)),
        members: hasMemberList ? {kind, count: memberCount} : undefined,
        hasSettings: hasSettings(report),
        isExpense: !!getExpenseShownIn(report),
        exportConnection: getExportConnection(report, policy),
        titleFieldID: titleField && !isReportFieldDisabledForUser(report, titleField, policy) ? titleField.fieldID : undefined,
    };
}

function ReportDetails({report, policy, reportMetadata, route}: ChatPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {reportID} = report;
    const {backTo} = route.params;
    const {title, subtitle, parent, policyName, description} = useReportHeading(report);
    // The three values that are more than flags are taken out by name, which lets the page narrow
    // each of them with one test before using it. The rest stays together in offers. Both inputs
    // are listed as dependencies, since a change of the policy alone can change what is offered.
    const {members, titleFieldID, exportConnection, ...offers} = useComputed(() => findOffers(report, policy), [report, policy]);
    // Stays empty for a chat that shows no expense, and until the module has arrived. Each use
    // below therefore tests both the flag and the module.
    const expenses = useLateModule(expensePages, offers.isExpense);
    // One pending member with errors is enough to mark the members row. Without metadata or
    // pending members the result is undefined, and the row has no mark.
    const hasFailedInvitation = reportMetadata?.pendingChatMembers?.some(({errors}) => errors);
    // The way back for the title and description editors. It contains this page's own backTo, so
    // after returning from an editor the back button here still leads to where the user came from.
    const detailsRoute = ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID, backTo);

    // Made here and not beside the pin and share makers, because its icon comes from the icons
    // hook. The icon may be undefined, which PromotedAction allows. It is built on every render
    // but enters the bar only if canJoin holds.
    const join: PromotedAction = {icon: icons.ChatBubbles, translationKey: 'common.join', onSelected: callFunctionIfActionIsAllowed(() => joinRoom(report))};

    // The line under the title appears only if there is no parent report name, and takes the
    // policy name when the subtitle is empty. Join comes first in the bar, then pin, then share,
    // which a chat with yourself lacks. The two expense rows stand apart on purpose of order: the
    // tracked expense in the middle of the column, its deletion at the very end.
    return (
        <PanelPage testID="ReportDetailsPage" title={translate('common.details')} onBackButtonPress={() => Navigation.goBack(backTo)}>
            <ScrollView contentContainerStyle={styles.pb5}>
                <View style={styles.avatarSectionWrapper}>
                    <DetailsAvatar report={report} />
                    <OfflineWithFeedback
                        style={[styles.w100, styles.mt3]}
                        pendingAction={report.pendingFields?.reportName}
                        errors={report.errorFields?.reportName}
                        onClose={() => clearReportFieldKeyErrors(reportID, 'reportName')}
                    >
                        <Text numberOfLines={3} style={[styles.textHeadline, styles.textAlignCenter]}>
                            {title}
                        </Text>
                    </OfflineWithFeedback>
                    {!parent.reportName && !!(subtitle || policyName) && (
                        <Text style={[styles.textLabelSupporting, styles.textAlignCenter, styles.mt1]}>{subtitle || policyName}</Text>
                    )}
                    <ParentNavigationSubtitle
                        parentNavigationSubtitleData={parent}
                        parentReportID={report.parentReportID}
                        parentReportActionID={report.parentReportActionID}
                        textStyles={styles.mt1}
                    />
                </View>
                <PromotedActionsBar
                    promotedActions={[
                        ...(offers.canJoin ? [join] : []),
                        getPinMenuItem(report),
                        ...(isSelfDM(report) ? [] : [getShareMenuItem(report, backTo)]),
                    ]}
                />
                {!!titleFieldID && (
                    <SettingRow
                        description={translate('common.title')}
                        title={title}
                        route={ROUTES.EDIT_REPORT_FIELD_REQUEST.getRoute(reportID, report.policyID, titleFieldID, detailsRoute)}
                    />
                )}
                {offers.showsDescription && (
                    <SettingRow
                        description={translate('reportSettingsPage.roomDescription')}
                        title={description}
                        numberOfLinesTitle={3}
                        shouldCheckActionAllowedOnPress={false}
                        {...readMarks(report, inReport(reportID))('description')}
                        route={ROUTES.REPORT_DESCRIPTION.getRoute(reportID, detailsRoute)}
                    />
                )}
                {!!members && (
                    <MenuItem
                        title={translate('common.members')}
                        icon={icons.Users}
                        rightLabel={String(members.count)}
                        shouldShowRightIcon
                        brickRoadIndicator={hasFailedInvitation ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                        onPress={() => Navigation.navigate(MEMBER_ROUTES[members.kind].list.getRoute(reportID, backTo))}
                    />
                )}
                {offers.hasSettings && (
                    <MenuItem
                        title={translate('common.settings')}
                        icon={icons.Gear}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.REPORT_SETTINGS.getRoute(reportID, backTo))}
                    />
                )}
                {offers.isExpense && !!expenses && <expenses.TrackedExpenseRows report={report} />}
                <GuideCallRow report={report} />
                <PrivateNotesRow report={report} backTo={backTo} />
                {!!exportConnection && (
                    <MenuItem
                        title={translate('common.export')}
                        icon={icons.Upload}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS_EXPORT.getRoute(reportID, exportConnection, backTo))}
                    />
                )}
                <LeaveRow report={report} />
                {isTaskReport(report) && <TaskRows task={report} />}
                {offers.isExpense && !!expenses && <expenses.DeleteExpenseRow report={report} />}
            </ScrollView>
        </PanelPage>
    );
}

/**
 * ReportDetails reads report.reportID straight away and so can't be rendered without a report. Use
 * this wrapped component for the route and not the inner one.
 */
export const ReportDetailsPage = withChat(ReportDetails);
