export type FontFace = {
    /** Family name of this one cut on phones. */
    name: string;
    /** Family that the cut belongs to in the browser. */
    family: string;
    weight: number;
    isItalic: boolean;
    /** The bundled font file. */
    file: number;
};
