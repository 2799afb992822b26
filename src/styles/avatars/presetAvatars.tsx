/*
 * Builds the preset avatars from code: each of four heads is combined with each of six sets of
 * tones, which makes 24 drawings. The catalog numbers them in that order, and the ordered list
 * then puts a chosen few first for display. Both are made once, when the module loads. An avatar's
 * ID follows from its place in HEADS and TONES, so moving or inserting an entry there gives
 * existing IDs another picture.
 */
import type {ReactNode} from 'react';
import {Svg} from 'react-native-svg';
import {CONST} from '@/CONST';
import {colors} from '../colors';
import type {VectorAsset} from '../icons/types';
import {Circle, Path, Rect} from './shapes';

/**
 * Both the default size and the drawing's coordinate space. The shapes are laid out for 40, so
 * another value here would crop them or leave a gap instead of scaling them.
 */
const SIZE = 40;
const INK = colors.green800;

type Tones = {ground: string; body: string; detail: string};

/**
 * The place in this list is part of the ID: number 8 has index 7 = 1 * 6 + 1, the second head
 * (hare) in the second tones (blue). New tones change the numbers of all heads after the first,
 * even when added at the end.
 */
const TONES: readonly Tones[] = [
    {ground: colors.green200, body: colors.green600, detail: colors.green100},
    {ground: colors.blue200, body: colors.blue500, detail: colors.blue100},
    {ground: colors.yellow200, body: colors.yellow600, detail: colors.yellow100},
    {ground: colors.tangerine200, body: colors.tangerine500, detail: colors.tangerine100},
    {ground: colors.pink200, body: colors.pink600, detail: colors.pink100},
    {ground: colors.ice200, body: colors.ice700, detail: colors.ice100},
];

/** What tells the four kinds of creature apart: what they have on their heads. */
const HEADS: ReadonlyArray<(tones: Tones) => ReactNode> = [
    // A cat
    ({body, detail}) => (
        <>
            <Path d="M9.5 21 10.2 9.8 18 14.500ZM30.5 21l-.7-11.2-7.8 4.700Z" fill={body} />
            <Path d="m12 16.5.4-3.4 2.6 1.600ZM28 16.500l-.4-3.4-2.6 1.600Z" fill={detail} />
        </>
    ),
    // A hare
    ({body, detail}) => (
        <>
            <Rect x={12} y={3.5} width={6} height={17} rx={3} fill={body} />
            <Rect x={22} y={3.5} width={6} height={17} rx={3} fill={body} />
            <Rect x={13.8} y={6} width={2.4} height={9} rx={1.2} fill={detail} />
            <Rect x={23.8} y={6} width={2.4} height={9} rx={1.2} fill={detail} />
        </>
    ),
    // A robot
    ({body, detail}) => (
        <>
            <Path d="M20 14V8.5" stroke={body} strokeWidth={2.2} strokeLinecap="round" />
            <Circle cx={20} cy={7.5} r={2.6} fill={detail} stroke={body} strokeWidth={1.5} />
        </>
    ),
    // A sprout
    ({body, detail}) => (
        <>
            <Path d="M20 14c0-4-2.5-7.5-8-7.5 0 5 3 7.5 8 7.500Z" fill={detail} stroke={body} strokeWidth={1.5} strokeLinejoin="round" />
            <Path d="M20 14c0-4 2.5-7.5 8-7.5 0 5-3 7.5-8 7.500Z" fill={body} />
        </>
    ),
];

/**
 * Later shapes cover earlier ones, so the head's ornament must come after the ground and before
 * the face. The hare's ears reach down to 20.5, and the face, which starts at 13.5, hides their
 * lower ends.
 */
function creature(tones: Tones, head: (tones: Tones) => ReactNode): VectorAsset {
    return ({width = SIZE, height = SIZE, style, testID}) => (
        <Svg width={width} height={height} viewBox={`0 0 ${SIZE} ${SIZE}`} fill="none" style={style} testID={testID}>
            <Rect width={SIZE} height={SIZE} fill={tones.ground} />
            {head(tones)}
            <Path d="M7 40c0-5 5-8 13-8s13 3 13 8H7Z" fill={tones.body} />
            <Rect x={9} y={13.5} width={22} height={19} rx={9.5} fill={tones.body} />
            <Rect x={11.5} y={18} width={17} height={11} rx={5.5} fill={tones.detail} />
            <Circle cx={16.5} cy={22.5} r={1.5} fill={INK} />
            <Circle cx={23.5} cy={22.5} r={1.5} fill={INK} />
            <Path d="M18.2 25.500c1 1 2.6 1 3.6 0" stroke={INK} strokeWidth={1.2} strokeLinecap="round" />
        </Svg>
    );
}

export type PresetAvatar = {
    /** The drawing, which is part of the app. */
    local: VectorAsset;
};

/** By ID, from `default-avatar_1` on: first all cats, then all hares and so on. */
export const PRESET_AVATAR_CATALOG: Readonly<Record<string, PresetAvatar>> = Object.fromEntries(
    HEADS.flatMap((head) => TONES.map((tones) => ({local: creature(tones, head)}))).map((avatar, index) => [
        `${CONST.PRESET_AVATAR.PREFIX}${index + 1}`,
        avatar,
    ]),
);

/** A mixed start, so that the choice looks varied at first sight. */
const PREFERRED_ORDER: readonly string[] = [1, 8, 15, 22, 5, 12, 13, 20, 3, 10].map((number) => `${CONST.PRESET_AVATAR.PREFIX}${number}`);

function orderPresetAvatars(catalog: Readonly<Record<string, PresetAvatar>>, preferredOrder: readonly string[]): ReadonlyArray<PresetAvatar & {id: string}> {
    // Preferred IDs that the catalog lacks are dropped, so they leave no gaps.
    const preferred = preferredOrder.filter((id) => Object.hasOwn(catalog, id));
    // The rest are sorted as text, not by number: 11 comes before 2. The order is stable, but not
    // that of the catalog.
    const others = Object.keys(catalog)
        .filter((id) => !preferred.includes(id))
        .sort();
    // The ID is copied into each entry, because a list no longer has the catalog's keys.
    return [...preferred, ...others].flatMap((id) => (catalog[id] ? [{...catalog[id], id}] : []));
}

/**
 * Starts with 1, 8, 15 and 22: a cat, a hare, a robot and a sprout, each in other tones. The 14
 * that are not preferred follow.
 */
export const PRESET_AVATAR_CATALOG_ORDERED = orderPresetAvatars(PRESET_AVATAR_CATALOG, PREFERRED_ORDER);
