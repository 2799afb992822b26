import type {Errors} from './errors';

/** A file on the device, as pickers and cameras hand it over and commands send it. */
export type FileObject = {
    uri?: string;
    name?: string;
    type?: string;
    size?: number;
    width?: number;
    height?: number;
    source?: string;
};

/** A file that has been checked, converted and made small enough. */
export type ValidatedFile = FileObject;

/** What another app shares into this one. */
export type ShareTempFile = {
    id: string;
    /** A local address, or the text itself. */
    content: string;
    /** "txt" for a text. */
    mimeType: string;
    processedAt?: string;
    aspectRatio?: number;
};

export type Download = {
    isDownloading: boolean;
};

/** The spreadsheet that is being brought in. There is one at a time. */
export type ImportedSpreadsheet = {
    /** Column by column, the topmost cell first. */
    data: string[][];
    /** Where each row stands in the file, if empty ones lie between them. */
    rowNumbers?: number[];
    /** By column, the field that it fills. Empty when it fills none. */
    columns: Record<number, string>;
    containsHeader: boolean;
    fileURI?: string;
    fileType?: string;
    fileName?: string;
    /** Of a text. Workbooks have none. */
    encoding?: string;
    isImportingMultiLevelTags?: boolean;
    isImportingIndependentMultiLevelTags?: boolean;
    /** Each tag's GL code stands in the next column. */
    isGLAdjacent?: boolean;
    shouldFinalModalBeOpened?: boolean;
    /** Of the sheet, and of the one whose import has ended. The answer to an earlier import may come late. */
    importID?: string;
    finishedImportID?: string;
    /** Translation keys of the message at the end. */
    importFinalModal?: {
        titleKey: string;
        promptKey: string;
        promptKeyParams?: Record<string, number | string>;
    };
    /** Members that wait for the last step of their import. */
    importedSpreadsheetMemberData?: {
        email: string;
        role: string;
        submitsTo?: string;
        forwardsTo?: string;
    }[];
    errors?: Errors | null;
};
