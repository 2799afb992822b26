/*
 * Draws the pressable summary of a message's replies: a few avatars, the number of replies and the
 * time of the last one. All of it comes from the child fields carried by the action itself, so the
 * child report isn't read here. A press opens that child report, and a long press opens the
 * message's menu.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {navigateToAndOpenChildReport} from '@/libs/actions/Report';
import {getIconsForParticipants} from '@/libs/model/ReportUtils';
import type {ReportAction} from '@/types';
import {useCalendarTime} from './useCalendarTime';

/**
 * The limit applies after repeated and unusable IDs are gone, so those take no place from an
 * avatar.
 */
const MOST_AVATARS = 4;

type ReportActionItemThreadProps = {
    reportAction: ReportAction;
    /** The report that holds the action. */
    reportID: string;
};

/** The line under a message that leads to its replies. */
export function ReportActionItemThread({reportAction, reportID}: ReportActionItemThreadProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    const {childReportID, childVisibleActionCount = 0, childLastVisibleActionCreated, childOldestFourAccountIDs} = reportAction;
    // Turns the comma-separated IDs into distinct numbers in their first-seen order. For example,
    // "12,7,12," splits into 12, 7, 12 and an empty part that becomes 0; the filter drops the 0
    // and the set leaves 12 and 7. A missing list ends the same way, with no IDs, because the
    // filter removes 0 and NaN alike.
    const icons = useComputed(() => {
        const accountIDs = new Set((childOldestFourAccountIDs ?? '').split(',').map(Number).filter(Boolean));
        return getIconsForParticipants([...accountIDs].slice(0, MOST_AVATARS));
    }, [childOldestFourAccountIDs]);
    const time = useCalendarTime(childLastVisibleActionCreated, true);
    const replies = translate('threads.replyCount', {count: childVisibleActionCount});
    // Without a time nothing is translated, and the second text stays empty.
    const lastReply = time && translate('threads.lastReply', time);

    // The avatar box is left out when there are no icons, so it adds no empty space before the
    // count. Neither text can be selected, so holding or dragging on the line marks no words.
    // Hovering changes the style of the count alone.
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.LINK}
            style={styles.chatItemThread}
            onPress={() => navigateToAndOpenChildReport(childReportID, reportAction, reportID)}
            onLongPress={showMenu}
        >
            {({hovered}) => (
                <>
                    {icons.length > 0 && (
                        <View style={[styles.flexRow, styles.gap1]}>
                            {icons.map(({id, source, name}) => (
                                <Avatar key={id} source={source} name={name} avatarID={id} size={CONST.AVATAR_SIZE.SMALLER} />
                            ))}
                        </View>
                    )}
                    <Text style={[styles.chatItemThreadReplies, styles.userSelectNone, hovered && styles.chatItemThreadRepliesHovered]}>{replies}</Text>
                    <Text style={[styles.textMicroSupporting, styles.userSelectNone, styles.flexShrink1]} numberOfLines={1}>
                        {lastReply}
                    </Text>
                </>
            )}
        </PressableWithoutFeedback>
    );
}
