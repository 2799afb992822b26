/*
 * Draws a file in a message as a row with an icon and a name, and a download button beside it.
 * `useAttachment` reads the node and supplies the address, the state and the `open` action, so
 * this code only decides what to show and what can be pressed.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DownloadButton} from '@/components/attachments/DownloadButton';
import {Icon} from '@/components/kit/basics/Icon';
import {getNodeText, type TagNode} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {downloadAttachment} from '@/libs/actions/downloadAttachment';
import {useAttachment} from './useAttachment';

/** A file that is neither a picture nor a video. */
export function AnchorForAttachmentsOnly({node}: {node: TagNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    const {source, fileName, isAuthTokenRequired, isDeleted, open} = useAttachment(node);
    // The tag's own text comes first, trimmed so that mere blanks count as none: " plan.pdf "
    // gives "plan.pdf", while "  " goes on to `fileName` and then to the translated text. The
    // download gets the same name.
    const name = getNodeText(node).trim() || fileName || translate('attachmentView.unknownFilename');

    // Without `open` the row has no label and takes no press, but still shows the name. The button
    // stands beside the pressable and not in it, so downloading doesn't open the file as well. It
    // needs an address and a file that isn't deleted.
    return (
        <View style={[styles.webViewStyles.media, styles.webViewStyles.mediaFrame, styles.flexRow, styles.alignItemsCenter]}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={open && `${translate('accessibilityHints.viewAttachment')}: ${name}`}
                interactive={!!open}
                focusStyle={styles.focusRingInset}
                style={[styles.flexShrink1, styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pv3, styles.ph4]}
                hoverStyle={styles.hoveredComponentBG}
                onPress={open}
                onLongPress={showMenu}
                shouldUseHapticsOnLongPress
            >
                <Icon src="Document" />
                <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.textStrong, styles.flexShrink1, isDeleted && styles.offlineFeedbackDeleted]}>
                    {name}
                </Text>
            </PressableWithoutFeedback>
            {!!source && !isDeleted && <DownloadButton source={source} fileName={name} onPress={() => downloadAttachment(source, name, isAuthTokenRequired)} />}
        </View>
    );
}
