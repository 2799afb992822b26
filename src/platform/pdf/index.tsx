import {useImperativeHandle, useState} from 'react';
import {View} from 'react-native';
import PDF from 'react-native-pdf';
import {MAX_PDF_SCALE, type PDFDocumentHandle, type PDFDocumentProps} from './types';

export type {PDFDocumentHandle, PDFDocumentProps};

const CACHE_SECONDS = 864_000;
const FIT_WIDTH = 0;
const FILL = {flex: 1, backgroundColor: 'transparent'};

/** The pages of a PDF beneath each other, as wide as the view. */
export function PDFDocument({url, password, isThumbnail = false, onLoad, onPassword, onError, onTap, onScaleChanged, onLinkPress, ref}: PDFDocumentProps) {
    const [scale, setScale] = useState(1);
    useImperativeHandle(ref, () => ({zoomBy: (factor) => setScale((last) => Math.min(MAX_PDF_SCALE, Math.max(1, last * factor)))}), []);
    return (
        <PDF
            source={{uri: url, cache: true, expiration: CACHE_SECONDS}}
            trustAllCerts={false}
            password={password}
            singlePage={isThumbnail}
            fitPolicy={FIT_WIDTH}
            scale={scale}
            maxScale={MAX_PDF_SCALE}
            style={FILL}
            renderActivityIndicator={() => <View />}
            onLoadComplete={(_count, path) => onLoad?.(path)}
            // Only its text tells this failure from the others. That of a failed download holds the address, and so the file's name.
            onError={(error) => (/^(Error: )?Password required/.test(String(error)) ? onPassword?.() : onError?.())}
            onPageSingleTap={onTap}
            onScaleChanged={(zoom) => onScaleChanged?.(Math.round(zoom * 100) / 100)}
            onPressLink={onLinkPress}
        />
    );
}
