import type {Emoji} from './types';

export type SkinToneEmoji = {code: string; skinTone: number};

const UNTONED_HAND: SkinToneEmoji = {code: '\u{1F590}', skinTone: -1};

export const skinTones: readonly SkinToneEmoji[] = [
    UNTONED_HAND,
    {code: '\u{1F590}\u{1F3FB}', skinTone: 4},
    {code: '\u{1F590}\u{1F3FC}', skinTone: 3},
    {code: '\u{1F590}\u{1F3FD}', skinTone: 2},
    {code: '\u{1F590}\u{1F3FE}', skinTone: 1},
    {code: '\u{1F590}\u{1F3FF}', skinTone: 0},
];

export const getSkinToneEmojiFromIndex = (tone: number): SkinToneEmoji => skinTones.find(({skinTone}) => skinTone === tone) ?? UNTONED_HAND;

export const getEmojiCodeWithSkinColor = ({code, types}: Pick<Emoji, 'code' | 'types'>, tone: number | undefined): string =>
    (tone === undefined ? undefined : types?.[tone]) ?? code;

/** For comparing. The mark that asks for a picture goes too: a tone stands in its place, so the forms would still differ. */
export const getRemovedSkinToneEmoji = (emoji: string): string => emoji.replace(/\p{Emoji_Modifier}|\uFE0F/gu, '');
