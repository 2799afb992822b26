/*
 * Draws the head of a thread. For each ancestor it puts a link naming the report where the message
 * was said, then the message itself as an ordinary row, and after the last one an optional label
 * and line above the replies. One computed read gives the thread's parent IDs and its creation
 * errors; useAncestors turns the IDs into the list, and each entry feeds both its divider and its
 * row. Offline feedback wraps the whole, so errors from creating the thread appear here and can be
 * dismissed.
 */
import {type KeyDownEvent, View} from 'react-native';
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useAncestors} from '@/hooks/chat/useAncestors';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {clearCreateChatError, navigateToLinkedReportAction} from '@/libs/actions/Report';
import {type Ancestor, canUserPerformWriteAction, getCreationReportErrors, getReportName, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {ReportActionItem} from './ReportActionItem';
import {focusNeighbourRow, ROW_MARK} from './rowFocus';

/**
 * Kept outside the component so that each render passes the same array; "as const" keeps the name
 * a literal type.
 */
const ICONS = ['ChatBubbleReply'] as const;

/** Above an ancestor: where it was said, and the way there. */
function ThreadDivider({ancestor}: {ancestor: Ancestor}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {report} = ancestor;
    const name = useComputed(() => getReportName(report), [report]);
    const text = joinTexts(translate('threads.thread'), translate('threads.in'), name);
    // Both conditions are worked out at the press, not at render, so the link acts on the route
    // and the write permission of that moment. The archived state is looked up for the ancestor's
    // report, not for the thread being shown.
    const goThere = () =>
        navigateToLinkedReportAction(ancestor, !!Navigation.getReportRHPActiveRoute(), canUserPerformWriteAction(report, isReportIDArchived(report.reportID)));

    // Lets the keyboard move from this link to a neighbouring row, as the rows themselves do. The
    // default is prevented only when the focus really moved, so other keys, such as Enter on the
    // link, keep their normal effect.
    const moveOn = (event: KeyDownEvent) => {
        if (focusNeighbourRow(event.currentTarget, event.nativeEvent.key)) {
            event.preventDefault();
        }
    };

    // The tabIndex of -1 takes the link out of the Tab order while code can still focus it, and
    // ROW_MARK tags it the way rows are tagged. The visible text and the accessibility label are
    // the same string, so the full name is still announced when the single line is cut short.
    return (
        <View style={styles.threadDivider}>
            <PressableWithoutFeedback
                role={CONST.ROLE.LINK}
                accessibilityLabel={text}
                dataSet={ROW_MARK}
                tabIndex={-1}
                onKeyDown={moveOn}
                style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.flexShrink1, styles.pv1]}
                onPress={goThere}
            >
                <Icon small src={icons.ChatBubbleReply} fill={theme.link} />
                <Text style={[styles.chatItemThreadReplies, styles.flexShrink1]} numberOfLines={1}>
                    {text}
                </Text>
            </PressableWithoutFeedback>
            <View style={styles.threadDividerLine} />
        </View>
    );
}

type ReportActionItemParentActionProps = {
    /** The thread. */
    reportID: string;
    /**
     * Counts as true when absent, so only an explicit false drops the label together with its
     * line.
     */
    shouldDisplayReplyDivider?: boolean;
    /** The unread line stands in its place. */
    shouldHideThreadDividerLine?: boolean;
    /** Given to the nearest ancestor. */
    isTabStop?: boolean;
};

/** The top of a thread: the messages from which it hangs, the oldest first, and the line above its replies. */
export function ReportActionItemParentAction({
    reportID,
    shouldDisplayReplyDivider = true,
    shouldHideThreadDividerLine = false,
    isTabStop = false,
}: ReportActionItemParentActionProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Picks out just the three fields that useAncestors is given, not the whole report. If no
    // report is found, the thread still carries its own ID, with both parent fields undefined.
    const {thread, errors} = useComputed(() => {
        const report = getReport(reportID);
        return {
            thread: {reportID, parentReportID: report?.parentReportID, parentReportActionID: report?.parentReportActionID},
            errors: getCreationReportErrors(report),
        };
    }, [reportID]);
    const ancestors = useAncestors(thread);

    // The list runs from oldest to nearest, so the tab stop goes to the last index: with three
    // ancestors, only index 2 can get it. With none, just the reply divider remains. Hiding the
    // divider line leaves the replies label in place. Closing the errors reads the report again,
    // so the clearing works on its current record.
    return (
        <OfflineWithFeedback
            style={styles.pt3}
            errors={errors}
            errorRowStyles={[styles.mh5, styles.mb2]}
            onClose={() => clearCreateChatError(getReport(reportID))}
        >
            {ancestors.map((ancestor, index) => (
                <View key={ancestor.reportAction.reportActionID}>
                    <ThreadDivider ancestor={ancestor} />
                    <ReportActionItem
                        reportID={ancestor.report.reportID}
                        action={ancestor.reportAction}
                        isTabStop={isTabStop && index === ancestors.length - 1}
                        isThreadReportParentAction
                    />
                </View>
            ))}
            {shouldDisplayReplyDivider && (
                <View style={styles.threadDivider}>
                    <Text style={styles.textMicroBoldSupporting}>{translate('threads.replies')}</Text>
                    {!shouldHideThreadDividerLine && <View style={styles.threadDividerLine} />}
                </View>
            )}
        </OfflineWithFeedback>
    );
}
