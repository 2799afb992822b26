export type Download = {
    url: string;
    /** Cleaned already: it becomes part of a path. */
    fileName: string;
    isLocal: boolean;
    /** Pictures and videos go into a phone's photo library. */
    isMedia: boolean;
    /** With it the file is asked for by POST. */
    form?: FormData;
};

/** `handedOver`: the browser or the system's own dialog has the file, and shows what becomes of it. */
export type DownloadOutcome = 'saved' | 'handedOver' | 'notAllowed';
