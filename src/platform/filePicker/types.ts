export type PickOptions = {
    /** Pictures only. */
    isImageOnly?: boolean;
    /** Extensions without the dot, as "pdf". Without them any file will do. */
    acceptedFileTypes?: readonly string[];
    /** How many files one choice may hold. */
    fileLimit?: number;
};
