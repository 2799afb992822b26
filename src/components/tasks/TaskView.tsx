/*
 * Shows the title, description and assignee of an opened task, with a checkbox that completes or
 * reopens it. The report supplies the fields, its parent action helps to find the assignee and to
 * recognize a deleted task, and useTaskCompletion supplies the checkbox. Each field is a TaskField
 * that leads to its edit page if the user may modify the task, and is plain content otherwise.
 * Pending changes are marked field by field, while a failed creation is reported for the task as a
 * whole.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Checkbox} from '@/components/kit/buttons/Checkbox';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useParentReportAction} from '@/hooks/chat/useParentReportAction';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {clearTaskErrors} from '@/libs/actions/Task';
import {getDisplayNameForParticipant, isCanceledTaskReport} from '@/libs/model/ReportUtils';
import {canModifyTask, getTaskAssigneeAccountID, getTaskTitle} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {Parser} from '@/libs/text/Parser';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {TaskField} from './TaskField';
import {useTaskCompletion} from './useTaskCompletion';

/** The head of an opened task, above its history. */
export function TaskView({report}: {report: Report}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The action in the parent chat that belongs to this task. It is handed on both to the
    // assignee lookup and to the check for a canceled task.
    const parentAction = useParentReportAction(report);
    const {isCompleted, canToggle, toggle} = useTaskCompletion(report);
    // The default covers a description that is undefined. An empty one counts as missing further
    // down, where its row depends on it.
    const {reportID, reportName, description = '', pendingFields, errorFields} = report;
    const assigneeAccountID = getTaskAssigneeAccountID(report, parentAction);
    // The title falls back to the translated word for a task, because it labels both the title row
    // and the checkbox for a screen reader and must not be empty there. This is also why translate
    // is among the dependencies. The description is stored as HTML and is turned into plain text
    // for the same kind of spoken label.
    const {canEdit, title, plainDescription, assigneeName} = useComputed(
        () => ({
            canEdit: canModifyTask(report),
            title: getTaskTitle(report) || translate('task.task'),
            plainDescription: Parser.htmlToText(report.description ?? ''),
            assigneeName: assigneeAccountID ? getDisplayNameForParticipant({accountID: assigneeAccountID}) : '',
        }),
        [report, assigneeAccountID, translate],
    );

    // Stands after the hooks, since returning earlier would change how many of them run between
    // two renders.
    if (isCanceledTaskReport(report, parentAction)) {
        return <Text style={[styles.textHeadlineH1, styles.colorMuted, styles.ph5, styles.pv2]}>{translate('parentReportAction.deletedTask')}</Text>;
    }

    // Returns undefined when the user may not edit, and TaskField takes a missing onPress as the
    // sign to draw a plain view without button role or arrow. Otherwise it returns a function, so
    // the active route is read when the row is pressed and not when it is drawn.
    const editOn = (route: typeof ROUTES.TASK_TITLE | typeof ROUTES.TASK_ASSIGNEE | typeof ROUTES.REPORT_DESCRIPTION) =>
        canEdit ? () => Navigation.navigate(route.getRoute(reportID, Navigation.getReportRHPActiveRoute())) : undefined;

    // The outer wrapper shows the creation errors and clears them when closed. As long as such an
    // error is there, useTaskCompletion keeps the checkbox disabled. The inner wrappers pass on
    // the pending state of one field each, with managerID standing behind the assignee row. The
    // checkbox lies beside the title's TaskField, not in it, so a tick doesn't open the title
    // editor. Description and assignee rows appear if they have content or can be edited: an empty
    // description is shown to an editor as a row to fill in, and left out for other readers.
    return (
        <OfflineWithFeedback errors={errorFields?.createChat} onClose={() => clearTaskErrors(report)} errorRowStyles={styles.ph5}>
            <View testID="TaskView" style={styles.ph2}>
                <OfflineWithFeedback pendingAction={pendingFields?.reportName}>
                    <TaskField
                        label={translate('task.title')}
                        value={title}
                        onPress={editOn(ROUTES.TASK_TITLE)}
                        sentryLabel={CONST.SENTRY_LABEL.TASK.VIEW_TITLE}
                    >
                        <View style={styles.taskTitleBesideCheckbox}>
                            <RenderHTML html={`<task-title>${reportName ?? ''}</task-title>`} />
                        </View>
                    </TaskField>
                    <View style={styles.taskTitleCheckbox}>
                        <Checkbox
                            isChecked={isCompleted}
                            disabled={!canToggle}
                            onPress={toggle}
                            containerSize={24}
                            containerBorderRadius={8}
                            caretSize={16}
                            accessibilityLabel={title}
                            sentryLabel={CONST.SENTRY_LABEL.TASK.VIEW_CHECKBOX}
                        />
                    </View>
                </OfflineWithFeedback>
                {(canEdit || !!description) && (
                    <OfflineWithFeedback pendingAction={pendingFields?.description}>
                        <TaskField label={translate('task.description')} value={plainDescription} onPress={editOn(ROUTES.REPORT_DESCRIPTION)}>
                            {!!description && <RenderHTML html={`<comment>${description}</comment>`} />}
                        </TaskField>
                    </OfflineWithFeedback>
                )}
                {(canEdit || !!assigneeAccountID) && (
                    <OfflineWithFeedback pendingAction={pendingFields?.managerID}>
                        <TaskField label={translate('task.assignee')} value={assigneeName} onPress={editOn(ROUTES.TASK_ASSIGNEE)}>
                            {!!assigneeAccountID && (
                                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                                    <ReportActionAvatars accountIDs={[assigneeAccountID]} size={CONST.AVATAR_SIZE.SMALL} shouldShowTooltip isInReportAction />
                                    <Text numberOfLines={1} style={[styles.textStrong, styles.flexShrink1]}>
                                        {assigneeName}
                                    </Text>
                                </View>
                            )}
                        </TaskField>
                    </OfflineWithFeedback>
                )}
            </View>
        </OfflineWithFeedback>
    );
}
