import {loadAsync} from 'expo-font';
import type {FontFace} from './types';

export async function loadFontFaces(faces: readonly FontFace[]): Promise<void> {
    await loadAsync(Object.fromEntries(faces.map(({name, file}) => [name, file])));
}

export type {FontFace} from './types';
