import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {getNodeText, type TagNode} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getMember} from '@/libs/records/getMember';
import {useAttachment} from './useAttachment';

const ICONS = ['Document'] as const;

/** A file that is neither a picture nor a video. */
export function AnchorForAttachmentsOnly({node}: {node: TagNode}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const showMenu = useMessageMenu();
    const {source, fileName, isDeleted, open} = useAttachment(node);
    const downloadID = CONST.REGEX.ATTACHMENT_ID.exec(source ?? '')?.[1];
    const isDownloading = useComputed(() => !!getMember(KORUNDKEYS.COLLECTION.DOWNLOAD, downloadID)?.isDownloading, [downloadID]);
    const name = getNodeText(node).trim() || fileName || translate('attachmentView.unknownFilename');

    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={open && `${translate('accessibilityHints.viewAttachment')}: ${name}`}
            interactive={!!open}
            style={[styles.webViewStyles.media, styles.webViewStyles.mediaFrame, styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.pv3, styles.ph4]}
            hoverStyle={styles.hoveredComponentBG}
            onPress={open}
            onLongPress={showMenu}
            shouldUseHapticsOnLongPress
        >
            {isDownloading ? <ActivityIndicator size="small" /> : <Icon src={icons.Document} />}
            <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.textStrong, styles.flexShrink1, isDeleted && styles.offlineFeedbackDeleted]}>
                {name}
            </Text>
        </PressableWithoutFeedback>
    );
}
