/*
 * Draws the icons that do not come from the open glyph set: dots, fallback pictures, initials
 * tiles and logos. Every one spreads `frame` on its `Svg`, which sets the size and a 24 by 24
 * grid, and then paints its shapes on that grid. The app's `fill` is used as a fill or as a line
 * colour, depending on the shape; some icons have a colour to fall back on, and the initials tiles
 * ignore it.
 */
import {Circle, Path, Rect, Svg, Text} from 'react-native-svg';
import {colors} from '../colors';
import {FontUtils} from '../fonts';
import type {VectorAsset, VectorAssetProps} from './types';

/**
 * Equal to the default in `lineIcon`, so that both kinds of icon come out the same size side by
 * side.
 */
const DEFAULT_SIZE = 20;

/**
 * Leaves out `props.fill` and sets 'none' instead, which the shapes inherit. Outlined shapes
 * therefore stay hollow, and a shape that should be solid has to name its own fill. The view box
 * stays the same at any size: at the default 20 px one grid unit is 20 / 24, about 0.83 px.
 */
const frame = ({width = DEFAULT_SIZE, height = DEFAULT_SIZE, style, testID}: VectorAssetProps) => ({
    width,
    height,
    style,
    testID,
    viewBox: '0 0 24 24',
    fill: 'none',
});

/**
 * Half the grid wide, so about 10 px across at the default size. It has no colour to fall back on
 * and does not show without a `fill`.
 */
export const DotIndicator: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Circle cx={12} cy={12} r={6} fill={props.fill} />
    </Svg>
);

/**
 * The line is centred on the radius, so the ring reaches 5 + 1.25 = 6.25 units, nearly the 6 of
 * the solid dot, and the two can replace each other without a visible jump.
 */
export const DotIndicatorUnfilled: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Circle cx={12} cy={12} r={5} stroke={props.fill} strokeWidth={2.5} />
    </Svg>
);

/** A cross in a filled circle, cut out so that it shows on any background. */
export const Clear: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Path
            fillRule="evenodd"
            clipRule="evenodd"
            d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm3.54 6.46a1 1 0 0 1 0 1.42L13.4 12l2.13 2.12a1 1 0 1 1-1.42 1.42L12 13.4l-2.12 2.13a1 1 0 0 1-1.42-1.42L10.6 12 8.46 9.88a1 1 0 0 1 1.42-1.42L12 10.6l2.12-2.13a1 1 0 0 1 1.42 0Z"
            fill={props.fill}
        />
    </Svg>
);

/** For a person without a picture. */
export const FallbackAvatar: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Rect width={24} height={24} rx={12} fill={props.fill ?? colors.productLight700} />
        <Circle cx={12} cy={9.4} r={3.9} fill={colors.productLight100} />
        <Path d="M4.9 20.2a7.6 7.6 0 0 1 14.2 0A11.9 11.9 0 0 1 12 22.6a11.9 11.9 0 0 1-7.1-2.4Z" fill={colors.productLight100} />
    </Svg>
);

/** For a workspace without a picture. */
export const FallbackWorkspaceAvatar: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Rect width={24} height={24} rx={6} fill={props.fill ?? colors.green700} />
        <Path d="M7 18.5V7a1 1 0 0 1 1-1h5a1 1 0 0 1 1 1v3.5h2.5a1 1 0 0 1 1 1v7H7Z" fill={colors.green100} />
        <Path d="M9.3 8.7h2.4M9.3 11.7h2.4M9.3 14.7h2.4" stroke={colors.green700} strokeWidth={1.3} strokeLinecap="round" />
    </Svg>
);

/**
 * Makes a tile component once, when the module loads, so its identity stays stable between
 * renders. Text is anchored in the middle across, but `y` is the baseline, so smaller letters need
 * a smaller `y` to look centred: 'QBO' has three letters and gets size 8.6 at 15.2, 'NS' has two
 * and gets 11 at 16. Four letters would still get 8.6 and crowd the tile.
 */
function initialsTile(initials: string, background: string, color: string = colors.white): VectorAsset {
    return (props) => (
        <Svg {...frame(props)}>
            <Rect width={24} height={24} rx={6} fill={background} />
            <Text
                x={12}
                y={initials.length > 2 ? 15.2 : 16}
                fill={color}
                fontSize={initials.length > 2 ? 8.6 : 11}
                {...FontUtils.fontFamily.platform.LEDGERRA_NEUE_BOLD}
                textAnchor="middle"
            >
                {initials}
            </Text>
        </Svg>
    );
}

// Accounting packages and partners, each by its initials in a colour of its own.
export const QBOSquare = initialsTile('QBO', colors.green600);
export const QBDSquare = initialsTile('QBD', colors.green700);
export const XeroSquare = initialsTile('X', colors.blue500);
export const NetSuiteSquare = initialsTile('NS', colors.blue700);
/**
 * The one tile that passes a letter colour; the others take the white default.
 */
export const IntacctSquare = initialsTile('SI', colors.ice800, colors.ice300);
export const SapSquare = initialsTile('SAP', colors.blue600);
export const OracleSquare = initialsTile('O', colors.tangerine600);
export const MicrosoftDynamicsSquare = initialsTile('MD', colors.pink700);
export const Uber = initialsTile('U', colors.black);

/** The app's own mark: two leaves of a ledger. */
export const LedgerraLogoNew: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Path d="M5 3h5.5v12.5H19V21H7.5A2.5 2.5 0 0 1 5 18.5V3Z" fill={props.fill ?? colors.green400} />
        <Path d="M13 3h3.5A2.5 2.5 0 0 1 19 5.5V13h-6V3Z" fill={props.fill ?? colors.green400} opacity={0.55} />
    </Svg>
);

/**
 * Lines are 2 units wide, as in `lineIcon`, so it sits evenly beside the line icons.
 */
export const Instagram: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Rect x={3} y={3} width={18} height={18} rx={5} stroke={props.fill} strokeWidth={2} />
        <Circle cx={12} cy={12} r={4} stroke={props.fill} strokeWidth={2} />
        <Circle cx={16.8} cy={7.2} r={1.2} fill={props.fill} />
    </Svg>
);

/**
 * One path: a bar from the right edge to the centre, then a clockwise arc of radius 8 from the
 * bar's outer end round to the upper right, which leaves the gap of the letter. It is a single
 * colour, blue unless `fill` is given.
 */
export const GoogleLogo: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Path d="M20 12h-8M20 12a8 8 0 1 1-2.6-5.9" stroke={props.fill ?? colors.blue500} strokeWidth={2.6} strokeLinecap="round" />
    </Svg>
);

/**
 * The path holds the stem of the i, the stem of the n and its arch; the dot of the i is the
 * separate circle, as it is filled and not stroked.
 */
export const Linkedin: VectorAsset = (props) => (
    <Svg {...frame(props)}>
        <Rect x={3} y={3} width={18} height={18} rx={4} stroke={props.fill} strokeWidth={2} />
        <Path
            d="M8 11v5M12 16v-5M12 13.2c0-1.2.9-2.2 2.1-2.2s1.9.9 1.9 2.2V16"
            stroke={props.fill}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
        />
        <Circle cx={8} cy={7.8} r={1.2} fill={props.fill} />
    </Svg>
);
