/*
 * Pages for looking at and changing a stored report and its actions. DebugReportPage shows the
 * report in tabs for its fields, its JSON and a searchable list of actions; a row of that list
 * leads to DebugReportActionPage, and a button to DebugReportActionCreatePage. The pages subscribe
 * to the store by the key of the report, so their JSON follows the record as it changes. Edits
 * come back from DebugDetails or CreateFromJSON as whole records and are written through the
 * debugRecords actions.
 */
import {useDeferredValue, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {ReportActionItem} from '@/components/chat/rows';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {navigateToDovettaChatAndDeleteReport} from '@/libs/actions/Report/rooms';
import {saveDebugAction, setDebugData} from '@/libs/actions/Troubleshoot/debugRecords';
import {toMemberID} from '@/libs/base/toMemberID';
import {getSortedReportActions} from '@/libs/model/ReportActionsUtils/facts/order';
import {getTransactionID} from '@/libs/model/TransactionUtils/relations/lists';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import {getDBTime} from '@/libs/text/DateUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {LedgerraIcons} from '@/styles';
import type {ReportAction} from '@/types';
import {describeAction} from '../DebugUtils/actionText';
import {validateReportActionJSON} from '../DebugUtils/validate';
import {CreateFromJSON} from './CreateFromJSON';
import {DebugDetails} from './DebugDetails';
import {DebugJSON} from './DebugJSON';
import {DebugTabNavigator} from './DebugTabNavigator';
import {ReasonCards} from './ReasonCards';

const {DEBUG} = CONST;

/** All of them: rules make do with fewer while a chat is closed. */
const useReportActions = (reportID: string) => useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, toMemberID(reportID)));

/**
 * The list of a report's actions, with a search field and a button for making a new one.
 */
function DebugReportActions({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const [searchText, setSearchText] = useState('');
    // The input shows searchText at once, while the list is filtered by this deferred copy, so
    // typing stays quick when there are many actions.
    const wanted = useDeferredValue(searchText);
    const [actions] = useReportActions(reportID);
    // An action with no description is listed by its actionName, so no row is left without a text.
    // Until the actions are there, the list is empty.
    const rows = useComputed(
        () =>
            getSortedReportActions(Object.values(actions ?? {}), true).map((action) => ({
                keyForList: action.reportActionID,
                text: describeAction(reportID, action, {translate, localeCompare}) || action.actionName,
                alternateText: `${action.created} ${action.actionName}`,
            })),
        [reportID, actions, translate, localeCompare],
    );
    // A search of nothing but spaces shows all rows. Otherwise both lines of a row are searched,
    // so an action can also be found by its creation time or its name.
    const found = wanted.trim() ? tokenizedSearch(rows, wanted, ({text, alternateText}) => [text, alternateText]) : rows;
    return (
        <View style={[styles.flex1, styles.pt5]}>
            <Button
                success
                large
                style={[styles.mh5, styles.mb5]}
                text={translate('debug.createReportAction')}
                onPress={() => Navigation.navigate(ROUTES.DEBUG_REPORT_ACTION_CREATE.getRoute(reportID))}
            />
            <SelectionList
                data={found}
                ListItem={RadioListItem}
                onSelectRow={({keyForList}) => Navigation.navigate(ROUTES.DEBUG_REPORT_ACTION.getRoute(reportID, keyForList))}
                shouldShowTextInput
                textInputOptions={{label: translate('common.search'), value: searchText, onChangeText: setSearchText}}
                addBottomSafeAreaPadding
            />
        </View>
    );
}

/** The expense that the report is about: that of a thread, or the only one of a report. */
function findTransactionID(reportID: string): string | undefined {
    // With two expenses, others has one entry and neither expense is picked. With one, others is
    // empty and its ID is used. With none, expense is undefined and so is the result. The
    // transaction of a thread comes before all this.
    const [expense, ...others] = getReportTransactions(reportID);
    return getTransactionID(getReport(reportID)) ?? (others.length === 0 ? expense?.transactionID : undefined);
}

/**
 * The details tab also carries the reason cards and the links to the report and its transaction,
 * passed as children so that they stand above the fields.
 */
export function DebugReportPage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.REPORT>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID} = route.params;
    // One key serves for reading and for saving, so an edit lands in the very record that is
    // shown.
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID));
    const [report] = useKorundWithSnapshot(key);
    // Undefined when no single expense can be named, and the button that opens the transaction is
    // then left out.
    const transactionID = useComputed(() => findTransactionID(reportID), [reportID]);
    const save = (record: object) => {
        setDebugData(key, record);
        Navigation.goBack();
    };
    // The tabs are made only once there is a report, since the form keeps the first data it gets
    // as its starting point.
    return (
        <PanelPage testID="DebugReportPage" title={`${translate('debug.debug')} - ${translate('debug.report')}`} isAllowed={!!report}>
            {!!report && (
                <DebugTabNavigator
                    id={DEBUG.FORMS.REPORT}
                    tabs={[
                        {
                            name: DEBUG.DETAILS,
                            content: (
                                <DebugDetails
                                    formType={DEBUG.FORMS.REPORT}
                                    data={report}
                                    onSave={save}
                                    onDelete={() => navigateToDovettaChatAndDeleteReport(reportID, true, true)}
                                >
                                    <View style={[styles.gap3, styles.pt5]}>
                                        <ReasonCards reportID={reportID} />
                                        <Button
                                            icon={LedgerraIcons.Eye}
                                            text={translate('debug.viewReport')}
                                            onPress={() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID))}
                                        />
                                        {!!transactionID && (
                                            <Button
                                                text={translate('debug.viewTransaction')}
                                                onPress={() => Navigation.navigate(ROUTES.DEBUG_TRANSACTION.getRoute(transactionID))}
                                            />
                                        )}
                                    </View>
                                </DebugDetails>
                            ),
                        },
                        {name: DEBUG.JSON, content: <DebugJSON data={report} />},
                        {name: DEBUG.REPORT_ACTIONS, content: <DebugReportActions reportID={reportID} />},
                    ]}
                />
            )}
        </PanelPage>
    );
}

/**
 * Draws an action as the chat would, without its context menu.
 */
function DebugReportActionPreview({reportID, action}: {reportID: string; action: ReportAction}) {
    const {translate} = useLocalize();
    // Either of the two is enough for a preview. An action that has neither gets a line of text
    // instead of a chat row.
    const isEmpty = !action.message && !action.originalMessage;
    return isEmpty ? (
        <Text>{translate('debug.nothingToPreview')}</Text>
    ) : (
        <ReportActionItem reportID={reportID} action={action} shouldDisplayContextMenu={false} />
    );
}

/**
 * Shows one action in tabs for its fields, its JSON and its look in the chat. Saving and deleting
 * both end in finish.
 */
export function DebugReportActionPage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.REPORT_ACTION>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID, reportActionID} = route.params;
    const [actions, {status}] = useReportActions(reportID);
    // Undefined while the actions load, for an unknown ID, and after the action has been deleted.
    const action = actions?.[reportActionID];
    // Takes the changed record, or null to delete the action. The cast is needed because
    // DebugDetails hands back a plain object.
    const finish = (changed: object | null) => {
        // Leaves before writing. Once a deleted action is gone from the store, isAllowed would
        // turn false while this page was still open.
        Navigation.goBack();
        saveDebugAction(reportID, reportActionID, changed as ReportAction | null);
    };
    // The page counts as allowed while loading, so an action that is yet to arrive isn't taken for
    // a missing one. The tabs wait for the action itself.
    return (
        <PanelPage
            testID="DebugReportActionPage"
            title={`${translate('debug.debug')} - ${translate('debug.reportAction')}`}
            isAllowed={!!action || status === 'loading'}
        >
            {!!action && (
                <DebugTabNavigator
                    id={DEBUG.FORMS.REPORT_ACTION}
                    tabs={[
                        {
                            name: DEBUG.DETAILS,
                            content: <DebugDetails formType={DEBUG.FORMS.REPORT_ACTION} data={action} onSave={finish} onDelete={() => finish(null)} />,
                        },
                        {name: DEBUG.JSON, content: <DebugJSON data={action} />},
                        {
                            name: DEBUG.REPORT_ACTION_PREVIEW,
                            content: (
                                <ScrollView contentContainerStyle={styles.pv5}>
                                    <DebugReportActionPreview reportID={reportID} action={action} />
                                </ScrollView>
                            ),
                        },
                    ]}
                />
            )}
        </PanelPage>
    );
}

/**
 * Makes a comment by the current user as a starting point for the JSON. Each call draws a new
 * random ID and takes the current time, so two calls never stand for the same action.
 */
function getInitialReportAction(reportID: string): ReportAction {
    const text = 'Hello world!';
    return {
        actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT,
        reportID,
        reportActionID: rand64(),
        created: getDBTime(),
        actorAccountID: getCurrentUserAccountID(),
        avatar: String(getCurrentUserPersonalDetails()?.avatar ?? ''),
        message: [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: text, text}],
    };
}

/**
 * Offers a ready-made comment as JSON to be edited, previewed and saved as a new action of the
 * report.
 */
export function DebugReportActionCreatePage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.REPORT_ACTION_CREATE>}) {
    const {translate} = useLocalize();
    const {reportID} = route.params;
    // Held outside getFirst, so that asking for the first value again doesn't by itself make
    // another ID and time.
    const first = useComputed(() => getInitialReportAction(reportID), [reportID]);
    // The preview and the save both work on the action that CreateFromJSON hands them, not on the
    // one first offered.
    return (
        <CreateFromJSON
            testID="DebugReportActionCreatePage"
            title={translate('debug.createReportAction')}
            isAllowed={!!reportID}
            getFirst={() => first}
            validate={validateReportActionJSON}
            renderPreview={(action) => <DebugReportActionPreview reportID={reportID} action={action} />}
            onSave={(action) => {
                // The key is the ID in the edited JSON. If somebody changes reportActionID there,
                // the action is stored under the changed one.
                saveDebugAction(reportID, action.reportActionID, action);
                // Names the actions tab of the report as the place to go back to, where the new
                // action is listed.
                Navigation.goBack(ROUTES.DEBUG_REPORT_TAB_ACTIONS.getRoute(reportID));
            }}
        />
    );
}
