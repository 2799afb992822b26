import {Svg, Text} from 'react-native-svg';
import {colors} from '../colors';
import {FontUtils} from '../fonts';
import type {VectorAsset} from '../icons/types';

/** Colour pairs that people may choose for the first letter of their name, and that workspaces get by their ID. */
export const LETTER_AVATAR_COLOR_OPTIONS = [
    {backgroundColor: colors.blue200, fillColor: colors.blue800},
    {backgroundColor: colors.blue700, fillColor: colors.blue200},
    {backgroundColor: colors.green200, fillColor: colors.green800},
    {backgroundColor: colors.green700, fillColor: colors.green200},
    {backgroundColor: colors.yellow200, fillColor: colors.yellow800},
    {backgroundColor: colors.yellow700, fillColor: colors.yellow200},
    {backgroundColor: colors.tangerine200, fillColor: colors.tangerine800},
    {backgroundColor: colors.tangerine700, fillColor: colors.tangerine200},
    {backgroundColor: colors.pink200, fillColor: colors.pink800},
    {backgroundColor: colors.pink700, fillColor: colors.pink200},
    {backgroundColor: colors.ice200, fillColor: colors.ice800},
    {backgroundColor: colors.ice700, fillColor: colors.ice100},
] as const;

/** The first letter or digit of a name, whatever the script. */
export function getFirstAlphaNumericCharacter(text = ''): string {
    return (
        text
            .normalize('NFD')
            .match(/[\p{L}\p{N}]/u)?.[0]
            .toUpperCase() ?? ''
    );
}

const letters = new Map<string, VectorAsset>();

/** The drawing of a name's first letter or digit, in the colour that it is given, or nothing. */
export function getLetterAvatar(name?: string): VectorAsset | undefined {
    const letter = getFirstAlphaNumericCharacter(name);
    if (!letter) {
        return undefined;
    }
    const known = letters.get(letter);
    if (known) {
        return known;
    }
    const drawing: VectorAsset = ({width = 40, height = 40, fill = colors.green800, style, testID}) => (
        <Svg width={width} height={height} viewBox="0 0 40 40" fill="none" style={style} testID={testID}>
            <Text x={20} y={27.2} fill={fill} fontSize={20} {...FontUtils.fontFamily.platform.LEDGERRA_NEUE_BOLD} textAnchor="middle">
                {letter}
            </Text>
        </Svg>
    );
    letters.set(letter, drawing);
    return drawing;
}

/** The same ID always gets the same pair. */
export function getLetterAvatarColors(id: string | number | undefined) {
    const sum = [...String(id ?? '')].reduce((total, character) => total + character.charCodeAt(0), 0);
    return LETTER_AVATAR_COLOR_OPTIONS[sum % LETTER_AVATAR_COLOR_OPTIONS.length] ?? LETTER_AVATAR_COLOR_OPTIONS[0];
}
