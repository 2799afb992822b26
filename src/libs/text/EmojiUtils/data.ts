import type {Locale} from '@/types';
import type {Emoji, HeaderEmoji, LocaleEmojiTable} from './types';

export const categoryFrequentlyUsed: HeaderEmoji = {header: true, code: 'frequentlyUsed', icon: 'History'};

const HEADERS: readonly HeaderEmoji[] = [
    {header: true, code: 'smileysAndEmotion', icon: 'Emoji'},
    {header: true, code: 'peopleAndBody', icon: 'User'},
    {header: true, code: 'animalsAndNature', icon: 'Plant'},
    {header: true, code: 'foodAndDrink', icon: 'Hamburger'},
    {header: true, code: 'travelAndPlaces', icon: 'Plane'},
    {header: true, code: 'activities', icon: 'SoccerBall'},
    {header: true, code: 'objects', icon: 'Lightbulb'},
    {header: true, code: 'symbols', icon: 'PeaceSign'},
    {header: true, code: 'flags', icon: 'Flag'},
];

/** Their names and keywords in each language. */
const TABLES: Record<Locale, () => Promise<{rows: Array<[code: string, keywords: string, name?: string]>}>> = {
    de: () => import('./tables/de.generated'),
    en: () => import('./tables/en.generated'),
    es: () => import('./tables/es.generated'),
    fr: () => import('./tables/fr.generated'),
    it: () => import('./tables/it.generated'),
    ja: () => import('./tables/ja.generated'),
    nl: () => import('./tables/nl.generated'),
    pl: () => import('./tables/pl.generated'),
    'pt-BR': () => import('./tables/pt-BR.generated'),
    'zh-hans': () => import('./tables/zh-hans.generated'),
};

let emojiList: ReadonlyArray<Emoji | HeaderEmoji> | undefined;
const listeners = new Set<() => void>();

// Empty until `importEmojiLocale` has loaded them. They have no prototype, because people type the names: ":constructor:" is no emoji.
export const emojiNameTable: Record<string, Emoji | undefined> = Object.create(null);
export const emojiCodeTableWithSkinTones: Record<string, Emoji | undefined> = Object.create(null);
export const localeEmojis: Record<string, LocaleEmojiTable | undefined> = {};

/** All emoji, each category after its header. Absent until they are loaded. */
export const getEmojiList = () => emojiList;

/** Calls back when the list has arrived. */
export function subscribeToEmojiList(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
        listeners.delete(listener);
    };
}

async function importEmojiList(): Promise<void> {
    const {categories} = await import('./tables/list.generated');
    if (emojiList) {
        return;
    }
    emojiList = HEADERS.flatMap((header) => [
        header,
        ...(categories[header.code] ?? []).map(([name, code, ...types]) => {
            const emoji: Emoji = types.length > 0 ? {name, code, types} : {name, code};
            emojiNameTable[name] = emoji;
            for (const form of [code, ...types]) {
                emojiCodeTableWithSkinTones[form] = emoji;
            }
            return emoji;
        }),
    ]);
    for (const listener of listeners) {
        listener();
    }
}

/** Loads the emoji with their names and keywords in a language. After a failure the next call tries again. */
export async function importEmojiLocale(locale: Locale): Promise<void> {
    if (localeEmojis[locale]) {
        return;
    }
    const [{rows}] = await Promise.all([TABLES[locale](), importEmojiList()]);
    localeEmojis[locale] = Object.fromEntries(rows.map(([code, keywords, name]) => [code, {name, keywords: keywords ? keywords.split(' ') : []}]));
}

export const findEmojiByName = (name: string): Emoji | undefined => emojiNameTable[name];

/** An emoji in a skin tone is found as the one without. */
export const findEmojiByCode = (code: string): Emoji | undefined =>
    // Some keyboards ask for the picture of a character that is always one.
    emojiCodeTableWithSkinTones[code] ?? emojiCodeTableWithSkinTones[code.replace(/\uFE0F$/, '')];
