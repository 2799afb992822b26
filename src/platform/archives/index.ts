import {strToU8, zipSync} from 'fflate';

/** Packs texts into a ZIP file, by the names that they have in it. */
export function zipTexts(texts: Readonly<Record<string, string>>): Uint8Array<ArrayBuffer> {
    return zipSync(Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, strToU8(text)])));
}
