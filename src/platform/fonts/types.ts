export type FontFace = {
    /** Family name of this one cut on phones. */
    name: string;
    /** Family that the cut belongs to in the browser. */
    family: string;
    weight: number;
    isItalic: boolean;
    /** A browser fetches such a cut at once, and any other when a text asks for it. */
    isOnEveryPage?: boolean;
    /** The bundled font file. */
    file: number;
};
