/*
 * Makes the drawings that change with the theme. Functions take a set of tones, and some also
 * texts or a sky colour, and return a component that keeps them, so whoever shows a drawing passes
 * only size, style and testID. The map at the end calls them once for each theme when the module
 * loads and adds the company cards made in cardShapes. A theme is then picked by its name, and
 * both themes offer the same keys.
 */
import {Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg, Text} from 'react-native-svg';
import {CONST} from '@/CONST';
import {colors} from '../colors';
import {FontUtils} from '../fonts';
import type {VectorAsset, VectorAssetProps} from '../icons/types';
import type {ThemeName} from '../themes';
import {csvCard, genericCards} from './cardShapes';
import {useGradientID} from './useGradientID';

/**
 * Its entries are spread as props, on Text directly or on a G, from which the Text elements inside
 * inherit the font.
 */
const font = FontUtils.fontFamily.platform;

/**
 * Colours by their role, so that one drawing serves both themes. Surface and ink have to contrast,
 * as the numbers of the check and the tick of the seal are ink on surface.
 */
type Tones = {surface: string; line: string; ink: string; muted: string; accent: string};

const LIGHT: Tones = {surface: colors.white, line: colors.productLight400, ink: colors.productLight900, muted: colors.productLight700, accent: colors.green600};
/**
 * Not a plain copy of LIGHT on the dark scale: ink and muted take the same steps, 900 and 700, but
 * line takes 500 instead of 400 and accent 400 instead of 600.
 */
const DARK: Tones = {
    surface: colors.productDark300,
    line: colors.productDark500,
    ink: colors.productDark900,
    muted: colors.productDark700,
    accent: colors.green400,
};

/** Hills that fade into the page behind the first block of a chat. */
function Hills({tones: {line, accent}, width = '100%', height = '100%', style, testID}: VectorAssetProps & {tones: Tones}) {
    // Each drawing has a gradient of its own: that of another one is gone when it is hidden.
    const gradientID = useGradientID();
    // The hills cover their box and keep to its bottom, so what doesn't fit is cut at the top or
    // the sides. In a box of 800 by 200 the scale is 1 and the upper 200 units go, with them both
    // circles at y 120. The gradient is measured on each path's own bounds, so each hill fades
    // from its own top.
    return (
        <Svg width={width} height={height} viewBox="0 0 800 400" preserveAspectRatio="xMidYMax slice" fill="none" style={style} testID={testID}>
            <Defs>
                <LinearGradient id={gradientID} x1="0" y1="0" x2="0" y2="1">
                    <Stop offset="0" stopColor={line} stopOpacity={0} />
                    <Stop offset="1" stopColor={line} />
                </LinearGradient>
            </Defs>
            <Circle cx={628} cy={120} r={46} fill={accent} opacity={0.12} />
            <Circle cx={628} cy={120} r={28} fill={accent} opacity={0.16} />
            <Path d="M0 250c120-70 230-70 350-16s270 44 450-40v206H0V250Z" fill={`url(#${gradientID})`} opacity={0.6} />
            <Path d="M0 318c140-60 270-52 410-12s260 30 390-24v118H0v-82Z" fill={`url(#${gradientID})`} />
        </Svg>
    );
}

/**
 * Wraps Hills as an element instead of calling it, since Hills uses a hook and needs an instance
 * of its own. The tones come after the props and can't be replaced by them.
 */
const emptyStateBackground =
    (tones: Tones): VectorAsset =>
    (props) => <Hills {...props} tones={tones} />;

/**
 * SVG text doesn't wrap, so a caption has to fit its place: payTo has 58 units before its line
 * starts, routing 130 before account.
 */
type CheckTexts = {payTo: string; amount: string; routing: string; account: string};

const EN: CheckTexts = {payTo: 'Pay to', amount: 'Dollars', routing: 'Routing number', account: 'Account number'};
/**
 * Only the captions are translated; the sample numbers are part of the drawing and the same in
 * both languages.
 */
const ES: CheckTexts = {payTo: 'Páguese a', amount: 'Dólares', routing: 'Número de ruta', account: 'Número de cuenta'};

/** A paper check that shows where its two numbers stand. */
const exampleCheck =
    ({surface, line, ink, muted, accent}: Tones, texts: CheckTexts): VectorAsset =>
    ({width = 360, height = 158, style, testID}) => (
        <Svg width={width} height={height} viewBox="0 0 360 158" fill="none" style={style} testID={testID}>
            <Rect x={1} y={1} width={358} height={156} rx={10} fill={surface} stroke={line} strokeWidth={2} />
            <Path d="M20 24h74M20 36h48M286 24h54" stroke={muted} strokeWidth={5} strokeLinecap="round" />
            <Text x={20} y={66} fill={muted} fontSize={10} {...font.LEDGERRA_NEUE}>
                {texts.payTo}
            </Text>
            <Path d="M78 66h190M20 88h250" stroke={line} strokeWidth={2} />
            <Rect x={282} y={52} width={58} height={18} rx={4} stroke={line} strokeWidth={2} />
            <Text x={282} y={91} fill={muted} fontSize={10} {...font.LEDGERRA_NEUE}>
                {texts.amount}
            </Text>
            <G {...font.LEDGERRA_NEUE_BOLD} fontSize={10}>
                <Text x={20} y={113} fill={accent}>
                    {texts.routing}
                </Text>
                <Text x={150} y={113} fill={accent}>
                    {texts.account}
                </Text>
            </G>
            <Rect x={14} y={120} width={120} height={24} rx={6} stroke={accent} strokeWidth={2} />
            <Rect x={144} y={120} width={136} height={24} rx={6} stroke={accent} strokeWidth={2} />
            <G fontSize={13} {...font.MONOSPACE_BOLD}>
                <Text x={24} y={137} fill={ink}>
                    021000021
                </Text>
                <Text x={154} y={137} fill={ink}>
                    000123456789
                </Text>
                <Text x={300} y={137} fill={muted}>
                    1001
                </Text>
            </G>
        </Svg>
    );

/** A small office with its sign: the head of a workspace's profile. */
const workspaceProfile =
    ({line, ink, accent, surface}: Tones, sky: string): VectorAsset =>
    ({width = '100%', height = '100%', style, testID}) => (
        <Svg width={width} height={height} viewBox="0 0 680 220" preserveAspectRatio="xMidYMid slice" fill="none" style={style} testID={testID}>
            <Rect width={680} height={220} fill={sky} />
            <Circle cx={548} cy={70} r={34} fill={colors.yellow400} />
            <Path d="M0 176c150-36 290-36 430-14s190 10 250-6v64H0v-44Z" fill={accent} opacity={0.35} />
            <Rect x={250} y={62} width={180} height={124} rx={8} fill={surface} />
            <Rect x={236} y={50} width={208} height={24} rx={8} fill={accent} />
            <Path d="M274 96h28v24h-28zM326 96h28v24h-28zM378 96h28v24h-28zM274 138h28v24h-28zM378 138h28v24h-28z" fill={line} />
            <Rect x={324} y={138} width={32} height={48} rx={4} fill={ink} />
            <Path d="M190 186v-32M488 186v-40" stroke={ink} strokeWidth={6} strokeLinecap="round" />
            <Circle cx={190} cy={138} r={24} fill={colors.green500} />
            <Circle cx={488} cy={126} r={30} fill={colors.green600} />
            <Path d="M120 187h440" stroke={ink} strokeWidth={5} strokeLinecap="round" />
        </Svg>
    );

/** The seal of those who know the app well. */
const approvedLogo =
    ({ink, accent, surface}: Tones): VectorAsset =>
    ({width = 120, height = 120, style, testID}) => (
        <Svg width={width} height={height} viewBox="0 0 120 120" fill="none" style={style} testID={testID}>
            <Path
                d="m60 8 11.5 9 14.3-2.7 5.4 13.5 13.5 5.4-2.7 14.3L111 59l-9 11.5 2.7 14.3-13.5 5.4-5.4 13.5-14.3-2.7L60 110l-11.5-9-14.3 2.7-5.4-13.5-13.5-5.4L18 70.5 9 59l9-11.5-2.7-14.3 13.5-5.4 5.4-13.5L48.5 17 60 8Z"
                fill={accent}
            />
            <Circle cx={60} cy={59} r={33} fill={surface} />
            <Path d="m45 59 11 12 20-23" stroke={ink} strokeWidth={8} strokeLinecap="round" strokeLinejoin="round" />
        </Svg>
    );

export type ThemeIllustrations = {
    EmptyStateBackgroundImage: VectorAsset;
    ExampleCheckEN: VectorAsset;
    ExampleCheckES: VectorAsset;
    /**
     * Covers its box and is cut evenly on both sides: at 340 by 220 it shows x 170 to 510, the
     * office but not the sun.
     */
    WorkspaceProfile: VectorAsset;
    LedgerraApprovedLogo: VectorAsset;
    GenericCompanyCard: VectorAsset;
    GenericCompanyCardLarge: VectorAsset;
    GenericCSVCompanyCardLarge: VectorAsset;
};

/**
 * The components are made here and not while rendering, because React takes a new function for a
 * new component and would mount the drawing afresh each time. CONST.THEME.FALLBACK has to be one
 * of these keys, as defaultIllustrations is looked up with it.
 */
export const themeIllustrations: Readonly<Record<ThemeName, ThemeIllustrations>> = {
    [CONST.THEME.LIGHT]: {
        EmptyStateBackgroundImage: emptyStateBackground(LIGHT),
        ExampleCheckEN: exampleCheck(LIGHT, EN),
        ExampleCheckES: exampleCheck(LIGHT, ES),
        WorkspaceProfile: workspaceProfile(LIGHT, colors.ice200),
        LedgerraApprovedLogo: approvedLogo(LIGHT),
        GenericCompanyCard: genericCards.light.small,
        GenericCompanyCardLarge: genericCards.light.large,
        GenericCSVCompanyCardLarge: csvCard(colors.productLight500, colors.productLight900),
    },
    [CONST.THEME.DARK]: {
        EmptyStateBackgroundImage: emptyStateBackground(DARK),
        ExampleCheckEN: exampleCheck(DARK, EN),
        ExampleCheckES: exampleCheck(DARK, ES),
        WorkspaceProfile: workspaceProfile(DARK, colors.blue800),
        LedgerraApprovedLogo: approvedLogo(DARK),
        GenericCompanyCard: genericCards.dark.small,
        GenericCompanyCardLarge: genericCards.dark.large,
        GenericCSVCompanyCardLarge: csvCard(colors.productDark500, colors.productDark900),
    },
};

/** What is shown where no theme has been chosen. */
export const defaultIllustrations: ThemeIllustrations = themeIllustrations[CONST.THEME.FALLBACK];
