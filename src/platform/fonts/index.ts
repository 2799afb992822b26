import {loadAsync} from 'expo-font';
import type {FontFace} from './types';

/** On a phone, text that is drawn before its font is there keeps the system's font. */
export const areFontsSwappedIn: boolean = false;

export async function loadFontFaces(faces: readonly FontFace[]): Promise<void> {
    await loadAsync(Object.fromEntries(faces.map(({name, file}) => [name, file])));
}

export type {FontFace} from './types';
