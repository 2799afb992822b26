import type {Ref} from 'react';

export const MAX_PDF_SCALE = 6;

export type PDFDocumentHandle = {zoomBy: (factor: number) => void};

export type PDFDocumentProps = {
    url: string;
    /** What a screen reader calls it. */
    name: string;
    password?: string;
    /** A picture of the first page, which neither scrolls nor zooms. */
    isThumbnail?: boolean;
    /** The viewer takes the keys that scroll. */
    isFocused?: boolean;
    /** A phone tells where it keeps the file. */
    onLoad?: (path?: string) => void;
    /** There is no password, or it is wrong. */
    onPassword?: () => void;
    onError?: () => void;
    onTap?: () => void;
    onScaleChanged?: (scale: number) => void;
    onLinkPress?: (url: string) => void;
    ref?: Ref<PDFDocumentHandle>;
};
