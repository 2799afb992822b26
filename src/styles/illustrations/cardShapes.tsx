/*
 * Draws payment cards as SVG components, at full size or at the size of an icon. The factories
 * take the colours and wording once and return a component, which at render time needs only size,
 * style and test id. Full-size cards go through one frame that sets the coordinate grid and paints
 * the background, while small cards build their own picture on a smaller grid.
 */
import type {ReactNode} from 'react';
import {Circle, Path, Rect, Svg, Text} from 'react-native-svg';
import {colors} from '../colors';
import {FontUtils} from '../fonts';
import type {VectorAsset, VectorAssetProps} from '../icons/types';

export const CARD_WIDTH = 235;
export const CARD_HEIGHT = 148;
const SMALL_WIDTH = 40;
const SMALL_HEIGHT = 26;
const bold = FontUtils.fontFamily.platform.LEDGERRA_NEUE_BOLD;

export type Face = {background: string; accent: string; text: string};

/**
 * The viewBox stays 235 by 148 whatever size is asked for, so children always use those units.
 * Proportions are kept: a width of 470 with the default height gives a scale of min(2, 1) = 1, and
 * the card is centred instead of stretched. Children are painted over the background.
 */
export function CardFrame({face, children, ...props}: VectorAssetProps & {face: Face; children?: ReactNode}) {
    return (
        <Svg
            width={props.width ?? CARD_WIDTH}
            height={props.height ?? CARD_HEIGHT}
            viewBox={`0 0 ${CARD_WIDTH} ${CARD_HEIGHT}`}
            fill="none"
            style={props.style}
            testID={props.testID}
        >
            <Rect width={CARD_WIDTH} height={CARD_HEIGHT} rx={14} fill={face.background} />
            {children}
        </Svg>
    );
}

/** A payment card with the short name of who issued it. */
export function largeCard(issuer: string, face: Face): VectorAsset {
    // `face` comes after the spread, so a prop of that name cannot replace it. In the number row,
    // dashes of 0.1 with round caps become dots, one every 9.1 units, which gives four in each
    // stretch of 30.
    return (props) => (
        <CardFrame {...props} face={face}>
            <Path d="M140 0h81a14 14 0 0 1 14 14v74a70 70 0 0 1-95-88Z" fill={face.accent} opacity={0.16} />
            <Path d="M235 86v48a14 14 0 0 1-14 14h-54a56 56 0 0 1 68-62Z" fill={face.accent} opacity={0.12} />
            <Text x={20} y={38} fill={face.text} fontSize={20} {...bold}>
                {issuer}
            </Text>
            <Rect x={20} y={60} width={32} height={24} rx={5} fill={colors.yellow300} />
            <Path d="M20 72h32M36 60v24" stroke={colors.yellow600} strokeWidth={1.5} />
            <Path d="M21 118h30M61 118h30M101 118h30M141 118h30" stroke={face.text} strokeWidth={5} strokeLinecap="round" strokeDasharray="0.1 9" />
            <Circle cx={198} cy={118} r={11} fill={face.accent} opacity={0.7} />
            <Circle cx={211} cy={118} r={11} fill={face.accent} />
        </CardFrame>
    );
}

/** A card at the size of an icon, where only colours and initials can be told apart. */
export function smallCard(initials: string, face: Face): VectorAsset {
    // Four bullets get font size 9 and two letters get 11, so that both fit in 40 units.
    return (props) => (
        <Svg
            width={props.width ?? SMALL_WIDTH}
            height={props.height ?? SMALL_HEIGHT}
            viewBox={`0 0 ${SMALL_WIDTH} ${SMALL_HEIGHT}`}
            fill="none"
            style={props.style}
            testID={props.testID}
        >
            <Rect width={SMALL_WIDTH} height={SMALL_HEIGHT} rx={4} fill={face.background} />
            <Text x={SMALL_WIDTH / 2} y={16.6} fill={face.text} fontSize={initials.length > 2 ? 9 : 11} {...bold} textAnchor="middle">
                {initials}
            </Text>
            <Path d="M5 22h30" stroke={face.accent} strokeWidth={2} strokeLinecap="round" />
        </Svg>
    );
}

/**
 * Must stay above `genericCards`, which calls it while the module loads. Inside `largeCard` and
 * `smallCard` the name means their parameter instead.
 */
export const face = (background: string, accent: string, text: string = colors.white): Face => ({background, accent, text});

/** For cards whose expenses come from a table in a file. */
export const csvCard =
    (background: string, ink: string): VectorAsset =>
    (props) => (
        <CardFrame {...props} face={face(background, ink, ink)}>
            <Rect x={20} y={22} width={96} height={66} rx={7} stroke={ink} strokeWidth={4} />
            <Path d="M20 44h96M20 66h96M52 22v66M84 22v66" stroke={ink} strokeWidth={3} />
            <Text x={20} y={126} fill={ink} fontSize={22} {...bold}>
                CSV
            </Text>
        </CardFrame>
    );

export const genericCards = {
    light: {
        small: smallCard('••••', face(colors.productLight500, colors.productLight800, colors.productLight900)),
        large: largeCard('Card', face(colors.productLight500, colors.productLight800, colors.productLight900)),
    },
    dark: {
        small: smallCard('••••', face(colors.productDark500, colors.productDark800, colors.productDark900)),
        large: largeCard('Card', face(colors.productDark500, colors.productDark800, colors.productDark900)),
    },
};
