import type {LazyLedgerraIconName} from '@/styles';

export type Emoji = {
    name: string;
    code: string;
    /** The emoji in the five skin tones, from the darkest to the lightest. */
    types?: readonly string[];
};

export type EmojiCategory =
    | 'frequentlyUsed'
    | 'smileysAndEmotion'
    | 'peopleAndBody'
    | 'animalsAndNature'
    | 'foodAndDrink'
    | 'travelAndPlaces'
    | 'activities'
    | 'objects'
    | 'symbols'
    | 'flags';

export type HeaderEmoji = {header: true; code: EmojiCategory; icon: LazyLedgerraIconName};

/** An empty cell of the picker. */
export type EmojiSpacer = {spacer: true};

export type PickerEntry = Emoji | HeaderEmoji | EmojiSpacer;

export type FrequentlyUsedEmoji = Emoji & {count: number; lastUpdatedAt: number};

/** By the code of the emoji. */
export type LocaleEmojiTable = Record<string, {name?: string; keywords?: readonly string[]} | undefined>;

export const isEmojiEntry = (entry: PickerEntry | undefined): entry is Emoji => !!entry && 'name' in entry;
export const isHeaderEntry = (entry: PickerEntry | undefined): entry is HeaderEmoji => !!entry && 'header' in entry;
