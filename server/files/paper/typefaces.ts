import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {GlobalFonts} from '@napi-rs/canvas';
import type {Locale} from '@/types';

const folderOf = (name: string) => require.resolve(`${name}/package.json`).replace('package.json', '');

const LATIN = 'Paper';
/** All that the typeface of the app has is below these. */
const OTHER_LETTERS = /[\u0370-\u1fff\u2100-\u{10ffff}]/gu;

/** A piece of a large typeface, which has some of its letters only. */
type Piece = {name: string; file: string; ranges: ReadonlyArray<readonly [first: number, last: number]>};

/** The pieces of a typeface, without reading them. */
function listPieces(language: 'jp' | 'sc'): Piece[] {
    const folder = folderOf(`@fontsource-variable/noto-sans-${language}`);
    // Such as {"[4]": "U+4e07,U+4e1c-4e1e", "cyrillic": "U+0301,U+0400-045f"}
    const letters = JSON.parse(readFileSync(join(folder, 'unicode.json'), 'utf8')) as Record<string, string>;
    return Object.entries(letters).map(([key, ranges]) => {
        const piece = `noto-sans-${language}-${key.replace(/[[\]]/g, '')}`;
        return {
            name: piece,
            file: join(folder, 'files', `${piece}-wght-normal.woff2`),
            ranges: ranges.split(',').map((range) => {
                const [first = '', last = first] = range.replace('U+', '').split('-');
                return [Number.parseInt(first, 16), Number.parseInt(last, 16)] as const;
            }),
        };
    });
}

let pieces: Record<'jp' | 'sc', Piece[]> | undefined;

function findPiece(letter: string, locale: Locale): Piece | undefined {
    const code = letter.codePointAt(0) ?? 0;
    pieces ??= {jp: listPieces('jp'), sc: listPieces('sc')};
    // Some signs are drawn otherwise in Chinese than in Japanese.
    const inOrder = locale === 'zh-hans' ? [...pieces.sc, ...pieces.jp] : [...pieces.jp, ...pieces.sc];
    return inOrder.find(({ranges}) => ranges.some(([first, last]) => first <= code && code <= last));
}

/** The names of the typefaces that together have all letters of a text, for a canvas. Those that it needs are read now. */
export function findTypefaces(text: string, locale: Locale): string {
    if (!GlobalFonts.has(LATIN)) {
        const folder = folderOf('@expo-google-fonts/plus-jakarta-sans');
        GlobalFonts.registerFromPath(join(folder, '400Regular/PlusJakartaSans_400Regular.ttf'), LATIN, {weight: '400'});
        GlobalFonts.registerFromPath(join(folder, '700Bold/PlusJakartaSans_700Bold.ttf'), LATIN, {weight: '700'});
    }
    const names = new Set([LATIN]);
    for (const letter of text.match(OTHER_LETTERS) ?? []) {
        const piece = findPiece(letter, locale);
        if (piece && !names.has(piece.name)) {
            names.add(piece.name);
            if (!GlobalFonts.has(piece.name)) {
                GlobalFonts.registerFromPath(piece.file, piece.name);
            }
        }
    }
    return [...names, 'sans-serif'].join(', ');
}
