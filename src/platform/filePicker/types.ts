export type PickSource = 'camera' | 'library' | 'documents';

export type PickOptions = {
    /** A browser has one dialog for all of them. */
    source?: PickSource;
    /** Pictures only. */
    isImageOnly?: boolean;
    /** Extensions without the dot, as "pdf". Without them any file will do. */
    acceptedFileTypes?: readonly string[];
    /** How many files one choice may hold. */
    fileLimit?: number;
};

export class PickError extends Error {
    constructor(
        message: string,
        readonly errorCode: string,
    ) {
        super(message);
    }
}
