/*
 * Renders a PDF as a thumbnail and swaps in a placeholder when that fails. Errors take one of two
 * paths: a failure of the file is remembered by its address and reported, while an error in an
 * offline browser only shows a file tile until the connection returns.
 */
import {useState} from 'react';
import {Platform, type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {addEncryptedAuthTokenToURL} from '@/libs/actions/Link';
import {PDFDocument} from '@/platform/pdf';
import {StyleVariables} from '@/styles';
import {ReceiptImage} from './ReceiptImage';

export function PDFThumbnailError() {
    const styles = useThemeStyles();
    return (
        <View style={[styles.pdfErrorPlaceholder, styles.alignSelfCenter]}>
            <Icon src="ReceiptSlash" width={StyleVariables.receiptPlaceholderIconWidth} height={StyleVariables.receiptPlaceholderIconHeight} />
        </View>
    );
}

type PDFThumbnailProps = {
    previewSourceURL: string;
    isAuthTokenRequired?: boolean;
    style?: StyleProp<ViewStyle>;
    onLoadSuccess?: () => void;
    onLoadError?: () => void;
    /** The file is locked. Without this handler that counts as an error. */
    onPassword?: () => void;
};

/** The top of a PDF's first page, as wide as its box. */
export function PDFThumbnail({previewSourceURL, isAuthTokenRequired, style, onLoadSuccess, onLoadError, onPassword = onLoadError}: PDFThumbnailProps) {
    const styles = useThemeStyles();
    const url = useComputed(
        () => (isAuthTokenRequired ? addEncryptedAuthTokenToURL(previewSourceURL) : previewSourceURL),
        [previewSourceURL, isAuthTokenRequired],
    );
    // Holds the address that failed rather than a flag, so a different file gets its own attempt
    // without any reset.
    const [failedURL, setFailedURL] = useState<string>();
    // Builds a handler that first marks the current address as failed and then tells the owner, if
    // there is a callback.
    const failWith = (tell?: () => void) => () => {
        setFailedURL(url);
        tell?.();
    };
    // Offline a browser may be unable to fetch its reader, which says nothing against the file.
    const [lacksReader, setLacksReader] = useState(false);
    // Reconnecting clears the flag, which mounts the document again for another try.
    const {isOffline} = useNetwork({onReconnect: () => setLacksReader(false)});
    // On this offline path `onLoadError` is not called. A locked file does not pass through here:
    // it counts as failed in either case.
    const onError = isOffline && Platform.OS === 'web' ? () => setLacksReader(true) : failWith(onLoadError);
    if (lacksReader) {
        return <ReceiptImage isThumbnail fileExtension="pdf" />;
    }
    // The thumbnail is hidden from screen readers and takes no touches, so presses go to whatever
    // surrounds it.
    return (
        <View aria-hidden style={[styles.w100, styles.h100, styles.overflowHidden, styles.pointerEventsNone, style]}>
            {failedURL === url ? (
                <PDFThumbnailError />
            ) : (
                <PDFDocument url={url} name="" isThumbnail onLoad={() => onLoadSuccess?.()} onError={onError} onPassword={failWith(onPassword)} />
            )}
        </View>
    );
}
