/*
 * Shows the stored draft of a chat that can't be written in, as selectable text with a copy
 * button.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {CopyTextToClipboard} from '@/components/kit/buttons/CopyTextToClipboard';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';

/** What somebody was writing when the box gave way to a banner. */
export function StrandedDraft({reportID}: {reportID: string}) {
    const styles = useThemeStyles();
    // The same key from which `SilentCommentUpdater` fills the composer, so the text typed there
    // turns up here.
    const [draft] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT, reportID));
    // Covers both a draft that was never stored and one emptied to an empty string.
    if (!draft) {
        return null;
    }
    return (
        <View style={[styles.chatFooterBanner, styles.border, styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            <Text selectable numberOfLines={4} style={styles.flex1}>
                {draft}
            </Text>
            <CopyTextToClipboard urlToCopy={draft} />
        </View>
    );
}
