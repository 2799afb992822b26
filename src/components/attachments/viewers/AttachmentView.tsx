/*
 * Chooses what to show for one attachment in a fixed order: failures first, then an image too
 * large to draw, then image, video and PDF, and a plain tile for the rest. The source is first
 * exchanged for a readable address, which then serves the loading state, the name and the viewers.
 * Image and PDF viewers report trouble through the shared error callback, and the failure cases
 * above them take their place on the next render.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {useDownloadAttachment, useIsDownloading} from '@/hooks/attachments/useDownloadAttachment';
import {useFileLoading} from '@/hooks/attachments/useFileLoading';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getFileName, isLocalFile} from '@/libs/ui/fileAddresses';
import {useReadableAddress} from '../useReadableAddress';
import {AttachmentViewVideo} from './AttachmentViewVideo';
import {DefaultAttachmentView} from './DefaultAttachmentView';
import {getAttachmentKind} from './getAttachmentKind';
import {AttachmentViewImage} from './image/AttachmentViewImage';
import {HighResolutionInfo} from './image/HighResolutionInfo';
import {PDFView} from './pdf/PDFView';
import type {Attachment} from './types';

/** A larger picture takes more memory than a phone gives. */
const MOST_PIXELS = 64_000_000;

type AttachmentViewProps = {attachment: Attachment; isFocused: boolean};

/** One file, in the viewer of its kind. */
export function AttachmentView({attachment, isFocused}: AttachmentViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {previewSource, file, isAuthTokenRequired, ownerID} = attachment;
    // Until there is a readable address, the original source is used.
    const source = useReadableAddress(attachment.source) ?? attachment.source;
    const {hasFailed, isOffline, fail, retry} = useFileLoading(source, isAuthTokenRequired);
    const download = useDownloadAttachment({isAuthTokenRequired});
    const isDownloading = useIsDownloading(source);
    // With || an empty name also falls through to the next choice.
    const name = file?.name || getFileName(source) || translate('attachmentView.unknownFilename');
    const kind = getAttachmentKind(attachment);
    const isUploaded = !isLocalFile(source);
    const viewer = {url: source, name, isAuthTokenRequired, isFocused, onError: fail};

    // Has to come before the general failure. Being offline explains a failure only for an
    // uploaded file, since one on the device needs no connection.
    if (hasFailed && isOffline && isUploaded) {
        return <DefaultAttachmentView name={name} icon="OfflineCloud" reason={translate('common.youAppearToBeOffline')} />;
    }
    if (hasFailed) {
        return (
            <DefaultAttachmentView name={name} icon="ReceiptSlash" reason={translate('attachmentView.failedToLoad')}>
                <Button text={translate('attachmentView.tryAgain')} onPress={retry} />
            </DefaultAttachmentView>
        );
    }
    // Exactly 8000 by 8000 still passes, 8001 by 8000 does not. A missing width or height counts
    // as 0, so an image of unknown size goes to the normal viewer.
    if (kind === 'image' && (file?.width ?? 0) * (file?.height ?? 0) > MOST_PIXELS) {
        return (
            <View style={styles.flex1}>
                {previewSource ? <AttachmentViewImage {...viewer} url={previewSource} /> : <DefaultAttachmentView name={name} />}
                {(!!previewSource || !isUploaded) && <HighResolutionInfo isUploaded={isUploaded} />}
            </View>
        );
    }
    if (kind === 'image') {
        return <AttachmentViewImage {...viewer} previewURL={previewSource} />;
    }
    if (kind === 'video') {
        return <AttachmentViewVideo source={source} name={name} isAuthTokenRequired={isAuthTokenRequired} isFocused={isFocused} />;
    }
    if (kind === 'pdf') {
        return <PDFView {...viewer} cacheKey={ownerID} />;
    }
    // A file that is still on the device has nothing to download and gets no button.
    return (
        <DefaultAttachmentView name={name}>
            {isUploaded && (
                <Button success text={translate('common.download')} isLoading={isDownloading} isDisabled={isOffline} onPress={() => download(attachment)} />
            )}
        </DefaultAttachmentView>
    );
}
