import {Asset} from 'expo-asset';
import type {FontFace} from './types';

const STYLE_ELEMENT_ID = 'app-fonts';

/** A browser draws text anew when its font has come. */
export const areFontsSwappedIn: boolean = true;

/**
 * Declares the faces with their weight and slant, which the browser needs to choose the right file instead of
 * thickening another one. It fetches a file only when text asks for it and shows the fallback until then.
 */
export async function loadFontFaces(faces: readonly FontFace[]): Promise<void> {
    if (typeof document === 'undefined' || document.getElementById(STYLE_ELEMENT_ID)) {
        return;
    }
    const style = document.createElement('style');
    style.id = STYLE_ELEMENT_ID;
    style.textContent = faces
        .map(
            ({family, weight, isItalic, file}) =>
                `@font-face{font-family:"${family}";font-weight:${weight};font-style:${isItalic ? 'italic' : 'normal'};font-display:swap;src:url("${Asset.fromModule(file).uri}")}`,
        )
        .join('');
    document.head.append(style);
    // The letters of every page come while the store is being read. The first page is then laid out once, and its letters don't jump.
    await Promise.all(faces.filter(({isOnEveryPage}) => isOnEveryPage).map(({family, weight}) => document.fonts?.load(`${weight} 1em "${family}"`)));
}

export type {FontFace} from './types';
