/*
 * Finds a bank by its name and draws a small sign for it, with initials on a coloured ground.
 * `getBankNameKey` turns a free name into a key of `SIGNS`, and `getBankIconAsset` turns that key
 * into a component, which it keeps in `drawn` for later calls.
 */
import {Path, Rect, Svg, Text} from 'react-native-svg';
import {CONST} from '@/CONST';
import {colors, FontUtils, type VectorAsset} from '@/styles';

const BANK = CONST.BANK_NAMES;

/** Initials and colour, by which people tell their accounts apart at a glance. */
const SIGNS: Readonly<Record<string, readonly [initials: string, color: string]>> = {
    [BANK.ALLY_BANK]: ['AL', colors.pink700],
    [BANK.AMERICAN_EXPRESS]: ['AX', colors.blue500],
    [BANK.BANK_OF_AMERICA]: ['BA', colors.tangerine700],
    [BANK.BB_T]: ['BT', colors.pink800],
    [BANK.CAPITAL_ONE]: ['C1', colors.blue700],
    [BANK.CHARLES_SCHWAB]: ['CS', colors.ice600],
    [BANK.CHASE]: ['CH', colors.blue600],
    [BANK.CITIBANK]: ['CB', colors.blue800],
    [BANK.CITIZENS_BANK]: ['CZ', colors.green700],
    [BANK.DISCOVER]: ['DI', colors.tangerine600],
    [BANK.FIDELITY]: ['FI', colors.green800],
    [BANK.HUNTINGTON_BANK]: ['HU', colors.green600],
    [BANK.NAVY_FEDERAL_CREDIT_UNION]: ['NF', colors.blue800],
    [BANK.PNC]: ['PNC', colors.tangerine700],
    [BANK.REGIONS_BANK]: ['RE', colors.green700],
    [BANK.SUNTRUST]: ['ST', colors.tangerine600],
    [BANK.TD_BANK]: ['TD', colors.green600],
    [BANK.US_BANK]: ['US', colors.blue700],
    [BANK.USAA]: ['UA', colors.ice700],
    [BANK.WELLS_FARGO]: ['WF', colors.tangerine600],
    ledgerra: ['L', colors.green800],
};

/**
 * Only a to z and digits remain, so "A & B 24" becomes "ab24". Accented letters are dropped, not
 * replaced.
 */
const simplify = (name: string) => name.toLowerCase().replace(/[^a-z\d]/g, '');

/** A bank is known by its key, its name, and its name with more behind it, such as "Chase Bank, N.A.". */
export function getBankNameKey(bankName: string): string | undefined {
    const name = simplify(bankName);
    // The first match in the order of `SIGNS` wins, so a key that begins with another key must
    // stand before it. An empty name matches nothing, but a key without letters or digits would
    // match every name.
    return Object.keys(SIGNS).find((key) => name.startsWith(simplify(key)));
}

/**
 * Gives back a component, not an element. A card is drawn in a 40 by 26 box and an account in a 40
 * by 40 one; the caller's width and height scale that box.
 */
const drawSign =
    (initials: string, color: string, isCard: boolean): VectorAsset =>
    ({width = 40, height = isCard ? 26 : 40, style, testID}) => (
        <Svg width={width} height={height} viewBox={isCard ? '0 0 40 26' : '0 0 40 40'} fill="none" style={style} testID={testID}>
            <Rect width={40} height={isCard ? 26 : 40} fill={color} />
            <Path
                d={isCard ? 'M5 22h30' : 'M8 15 20 8l12 7M9 33h22'}
                stroke={colors.white}
                strokeWidth={2}
                strokeLinecap="round"
                strokeLinejoin="round"
                opacity={0.6}
            />
            <Text x={20} y={isCard ? 16.6 : 27.5} fill={colors.white} fontSize={11} {...FontUtils.fontFamily.platform.LEDGERRA_NEUE_BOLD} textAnchor="middle">
                {initials}
            </Text>
        </Svg>
    );

/**
 * Each call of `drawSign` makes a new component type, which React would unmount and mount again.
 * Keeping them avoids that.
 */
const drawn = new Map<string, VectorAsset>();

/** The sign of a bank, on an account or on a card. Nothing for one that isn't known. */
export function getBankIconAsset(key: string, isCard: boolean): VectorAsset | undefined {
    const [initials, color] = SIGNS[key] ?? [];
    // The shape is part of the ID, since one bank has a sign for accounts and another for cards.
    const id = `${key} ${isCard}`;
    const sign = drawn.get(id) ?? (initials && color ? drawSign(initials, color, isCard) : undefined);
    if (sign) {
        // Only signs that exist are stored, so unknown keys don't make the map grow.
        drawn.set(id, sign);
    }
    return sign;
}
