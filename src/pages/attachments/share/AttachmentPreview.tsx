/*
 * Previews one file in a bordered box that can be pressed. It passes through up to three states: a
 * spinner while there is no file, then the picture or PDF, and a tile with the name if the kind
 * can't be drawn or drawing fails.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {PDFThumbnail} from '@/components/attachments/receipts/PDFThumbnail';
import {ImageWithSizeCalculation} from '@/components/attachments/thumbnails/ImageWithSizeCalculation';
import {DefaultAttachmentView} from '@/components/attachments/viewers/DefaultAttachmentView';
import {getAttachmentKind} from '@/components/attachments/viewers/getAttachmentKind';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type AttachmentPreviewProps = {
    /** Absent while it is being converted. */
    file: {uri: string; name: string; type: string} | undefined;
    /**
     * Called only once there is a file, because the box with the spinner can't be pressed.
     */
    onPress: () => void;
};

/** What is about to be sent. One that can't be drawn is a tile with its name. */
export function AttachmentPreview({file, onPress}: AttachmentPreviewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [hasFailed, setHasFailed] = useState(false);
    // Shared by the spinner and the finished preview, so both sit in a box of the same style.
    const box = [styles.moneyRequestImage, styles.mh5, styles.mv2, styles.border, styles.justifyContentCenter];
    // Has to stay below the hooks, which React needs to be called in the same order at each
    // render, with or without a file.
    if (!file) {
        return (
            <View style={box}>
                <ActivityIndicator size="small" />
            </View>
        );
    }
    // A failed load overrides the detected kind. A broken picture, for example, goes from "image"
    // to "file", which matches neither of the first two branches below and so ends as the tile.
    const kind = hasFailed ? 'file' : getAttachmentKind({source: file.uri, file});
    const fail = () => setHasFailed(true);
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={`${translate('accessibilityHints.viewAttachment')}: ${file.name}`}
            style={box}
            onPress={onPress}
        >
            {kind === 'image' && <ImageWithSizeCalculation url={file.uri} resizeMode="contain" onLoadFailure={fail} />}
            {kind === 'pdf' && <PDFThumbnail previewSourceURL={file.uri} onLoadError={fail} />}
            {kind !== 'image' && kind !== 'pdf' && <DefaultAttachmentView name={file.name} />}
        </PressableWithoutFeedback>
    );
}
