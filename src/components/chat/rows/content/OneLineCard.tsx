/*
 * Shows one sentence with an icon as a card that leads to the action's child report. The presence
 * of childReportID decides whether the card can be pressed, has a label and shows an arrow. A
 * press opens that report, and a long press opens the message menu.
 */
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {openReportFromMessage} from '@/libs/actions/Report';
import {contextMenuRef} from '@/libs/ui/ReportActionContextMenu';
import {LedgerraIcons} from '@/styles';
import type {ReportAction} from '@/types';
import {getRowText} from '../rowTexts';

/** A trip in a chat: its sentence, and the way to it. */
export function OneLineCard({action, reportID}: {action: ReportAction; reportID: string}) {
    const styles = useThemeStyles();
    const showMenu = useMessageMenu();
    const text = useComputed(() => getRowText(action, reportID), [action, reportID]);
    // Without a child report the card is plain text in a frame: not interactive, and without the
    // arrow.
    const targetID = action.childReportID;

    const onPreviewPressed = () => {
        // While the context menu is opening, the press is ignored, so that the long press that
        // calls up the menu doesn't also take the reader to another report.
        if (targetID && !contextMenuRef.current?.isContextMenuOpening) {
            openReportFromMessage(targetID);
        }
    };

    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.LINK}
            accessibilityLabel={targetID && text}
            interactive={!!targetID}
            style={styles.chatItemOneLineCard}
            hoverStyle={styles.activeComponentBG}
            onPress={onPreviewPressed}
            onLongPress={showMenu}
        >
            <Icon src="Suitcase" />
            <Text style={styles.flex1}>{text}</Text>
            {!!targetID && <Icon small src={LedgerraIcons.ArrowRight} />}
        </PressableWithoutFeedback>
    );
}
