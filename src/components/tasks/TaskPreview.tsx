/*
 * Draws a shared task as a card in a chat: a link that opens the task, and a checkbox that
 * completes or reopens it. The task is pieced together from the message that announces it and,
 * where there is one, the stored report. Title, assignee and the waiting dot are derived from that
 * result, and useTaskCompletion turns the same object into the checkbox's state and press handler.
 * A deleted or canceled task gets a short notice instead of the card.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Checkbox} from '@/components/kit/buttons/Checkbox';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {openReportFromMessage} from '@/libs/actions/Report';
import {isDeletedParentAction} from '@/libs/model/ReportActionsUtils';
import {getDisplayNameForParticipant, isCanceledTaskReport, isOpenTaskReport} from '@/libs/model/ReportUtils';
import {getTaskAssigneeAccountID, getTaskTitle} from '@/libs/model/TaskUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {contextMenuRef} from '@/libs/ui/ReportActionContextMenu';
import {SelectionBlocker} from '@/libs/ui/SelectionBlocker';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {LedgerraIcons} from '@/styles';
import type {Report, ReportAction} from '@/types';
import {useTaskCompletion} from './useTaskCompletion';

type TaskPreviewProps = {
    /** The message that announces the task. */
    action: ReportAction;
    /**
     * Serves as the task's parent report when the message doesn't name one itself.
     */
    chatReportID: string;
};

/** Others in a chat don't have a task until they open it. Its message says enough for the card. */
function findTask(action: ReportAction, chatReportID: string): Report {
    // Without a stored report this is undefined, and spreading undefined below adds nothing, so
    // the values taken from the message stand.
    const stored = getReport(action.childReportID);
    // The stored report is spread last, so its fields win over those of the message. If the
    // message says the task is open and the stored report has a newer status, the card follows the
    // report. Moving the spread up would let the message's copy overwrite it.
    return {
        reportID: action.childReportID ?? '',
        type: CONST.REPORT.TYPE.TASK,
        reportName: action.childReportName,
        ownerAccountID: action.actorAccountID,
        managerID: action.childManagerAccountID,
        parentReportID: action.parentReportID ?? chatReportID,
        parentReportActionID: action.reportActionID,
        stateNum: action.childStateNum,
        statusNum: action.childStatusNum,
        ...stored,
    };
}

/** A task in the chat where it was shared. The box completes it in place, the rest opens it. */
export function TaskPreview({action, chatReportID}: TaskPreviewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    // The dot for a waiting task needs two things at once: the assignee is the current user, and
    // the task is still open. Without an assignee the name takes over the falsy account ID, which
    // is why later uses test it for truth before showing it.
    const {task, title, assigneeAccountID, assigneeName, isWaitingForUser} = useComputed(() => {
        const report = findTask(action, chatReportID);
        const accountID = getTaskAssigneeAccountID(report, action);
        return {
            task: report,
            title: getTaskTitle(report),
            assigneeAccountID: accountID,
            assigneeName: accountID && getDisplayNameForParticipant({accountID}),
            isWaitingForUser: accountID === getCurrentUserAccountID() && isOpenTaskReport(report),
        };
    }, [action, chatReportID]);
    // Must stay above the early return below, because React needs the same hooks in the same order
    // on every render, also when a task gets deleted while its card is on screen.
    const {isCompleted, canToggle, toggle} = useTaskCompletion(task);

    // Either sign is enough: the announcing message was deleted, or the task report itself was
    // canceled.
    if (isDeletedParentAction(action) || isCanceledTaskReport(task)) {
        return (
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
                <Icon small src={LedgerraIcons.Trashcan} />
                <Text style={[styles.webViewStyles.baseFontStyle, styles.colorMuted]}>{translate('parentReportAction.deletedTask')}</Text>
            </View>
        );
    }

    // A long press on the same link opens the message menu. While that menu is opening, the press
    // is ignored, so that the finger's release doesn't also leave the chat.
    const open = () => {
        if (!contextMenuRef.current?.isContextMenuOpening) {
            openReportFromMessage(task.reportID);
        }
    };
    // What a screen reader says for the link. Parts that don't apply are falsy and get filtered
    // out before joining: an open task with nobody assigned is announced by its title alone, a
    // completed one with an assignee by three parts separated by commas.
    const label = [
        `${translate('task.task')}: ${title}`,
        assigneeName && `${translate('task.assignee')}: ${assigneeName}`,
        isCompleted && translate('task.completed'),
    ];

    // The checkbox is a sibling of the link and not its child, so ticking it doesn't open the task
    // as well. Its wrapper lets touches pass, which leaves the area around the box to the link. On
    // touch screens text selection is blocked from press-in to press-out, as a long press would
    // otherwise start selecting.
    return (
        <View testID="TaskPreview" style={styles.taskCard}>
            <PressableWithoutFeedback
                role={CONST.ROLE.LINK}
                accessibilityLabel={label.filter(Boolean).join(', ')}
                style={styles.taskCardLink}
                hoverStyle={styles.activeComponentBG}
                onPress={open}
                onPressIn={() => canUseTouchScreen() && SelectionBlocker.block()}
                onPressOut={SelectionBlocker.unblock}
                onLongPress={showMenu}
            >
                {!!assigneeAccountID && (
                    <ReportActionAvatars accountIDs={[assigneeAccountID]} size={CONST.AVATAR_SIZE.SMALL} shouldShowTooltip isInReportAction />
                )}
                <Text style={[styles.flex1, isCompleted && [styles.colorMuted, styles.lineThrough]]}>
                    <RenderHTML html={task.reportName ?? ''} />
                </Text>
                {isWaitingForUser && <Icon small src={LedgerraIcons.DotIndicator} fill={theme.success} />}
                <Icon small src={LedgerraIcons.ArrowRight} />
            </PressableWithoutFeedback>
            <View style={[styles.taskCardCheckbox, styles.pointerEventsBoxNone]}>
                <Checkbox isChecked={isCompleted} disabled={!canToggle} onPress={toggle} accessibilityLabel={title || translate('task.task')} />
            </View>
        </View>
    );
}
