/*
 * Holds the shapes and the frame from which the illustrations are composed. A picture passes its
 * disc colour and its drawing to `scene`, which returns a component that paints the drawing over
 * the disc on a grid of 120 by 120. Shapes are placed in those units, some by their top left
 * corner, such as sheets and cards, others by their centre, such as coins, badges and wheels.
 * Later shapes cover earlier ones, so the order within a drawing is its depth.
 */
import type {ReactNode} from 'react';
import {Circle, Ellipse, G, Path, Rect, Svg} from 'react-native-svg';
import {colors} from '../colors';
import type {VectorAsset, VectorAssetProps} from '../icons/types';

/**
 * Every picture stands on a soft disc, is made of flat shapes, and has its details drawn with one dark, round pen.
 * Compose new pictures from these shapes, so that they belong together.
 */
export const INK = colors.green800;
export const PAPER = colors.white;
/**
 * Spread this before any prop that should differ, because the later one wins: `{...PEN}
 * strokeWidth={8}` draws at 8, the reverse order at 3.5.
 */
export const PEN = {stroke: INK, strokeWidth: 3.5, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none'} as const;

/**
 * Serves as both the default size and the grid. The disc, `Shadow` and `ShieldShape` have the
 * centre 60 written in, so changing this alone would push them off centre.
 */
const SIZE = 120;

type Point = {x: number; y: number};

export function Scene({width = SIZE, height = SIZE, style, testID, disc, children}: VectorAssetProps & {disc: string; children: ReactNode}) {
    return (
        <Svg width={width} height={height} viewBox={`0 0 ${SIZE} ${SIZE}`} fill="none" style={style} testID={testID}>
            <Circle cx={60} cy={60} r={54} fill={disc} />
            {children}
        </Svg>
    );
}

/**
 * The drawing is created once, when this is called, and reused at every render, so it cannot
 * depend on props. Call it at module level: each call makes a new component type, and React would
 * remount the picture if that happened during a render.
 */
export function scene(disc: string, drawing: ReactNode): VectorAsset {
    return (props) => (
        <Scene {...props} disc={disc}>
            {drawing}
        </Scene>
    );
}

/** A four-pointed glint. */
export const Glint = ({x, y, size = 6, color = PAPER}: Point & {size?: number; color?: string}) => (
    <Path
        d={`M${x} ${y - size}C${x + size * 0.15} ${y - size * 0.15} ${x + size * 0.15} ${y - size * 0.15} ${x + size} ${y}C${x + size * 0.15} ${y + size * 0.15} ${x + size * 0.15} ${y + size * 0.15} ${x} ${y + size}C${x - size * 0.15} ${y + size * 0.15} ${x - size * 0.15} ${y + size * 0.15} ${x - size} ${y}C${x - size * 0.15} ${y - size * 0.15} ${x - size * 0.15} ${y - size * 0.15} ${x} ${y - size}Z`}
        fill={color}
    />
);

/**
 * `x` and `y` are the corner before turning, and `turn` is in degrees about the sheet's own
 * centre. Line n, counted from 0, sits at y + 13 + 10n and nothing clips it: a sheet 40 high has
 * room for three lines, and a fourth at 43 would fall below the edge.
 */
type SheetProps = Point & {width?: number; height?: number; color?: string; lines?: readonly number[]; lineColor?: string; turn?: number};

/** A sheet of paper with lines of text, each given by its length. */
export const Sheet = ({x, y, width = 44, height = 56, color = PAPER, lines = [], lineColor = colors.productLight600, turn = 0}: SheetProps) => (
    <G transform={`rotate(${turn} ${x + width / 2} ${y + height / 2})`}>
        <Rect x={x} y={y} width={width} height={height} rx={6} fill={color} />
        {lines.map((length, index) => (
            <Path
                // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a drawing never change places
                key={index}
                d={`M${x + 9} ${y + 13 + index * 10}h${length}`}
                stroke={lineColor}
                strokeWidth={4}
                strokeLinecap="round"
            />
        ))}
    </G>
);

/** A receipt, torn off at the foot. */
export const ReceiptShape = ({x, y, color = PAPER, accent = colors.green400, turn = 0}: Point & {color?: string; accent?: string; turn?: number}) => (
    <G transform={`translate(${x} ${y}) rotate(${turn} 20 28)`}>
        <Path d="M0 5a5 5 0 0 1 5-5h30a5 5 0 0 1 5 5v51l-5-4.5-5 4.5-5-4.5-5 4.5-5-4.5-5 4.5-5-4.5L0 56V5Z" fill={color} />
        <Path d="M8 12h16M8 21h24M8 30h24" stroke={colors.productLight600} strokeWidth={3.5} strokeLinecap="round" />
        <Path d="M20 40h12" stroke={accent} strokeWidth={4.5} strokeLinecap="round" />
    </G>
);

/**
 * There is no height because it follows from the width: the card is drawn 64 by 41 and scaled, so
 * a width of 76 gives about 48.7. Scaling happens before turning, so the pivot uses the final
 * width, and 0.32 of it is about half the height.
 */
type PaymentCardProps = Point & {width?: number; color?: string; accent?: string; turn?: number};

/** A payment card with chip and number. */
export const PaymentCard = ({x, y, width = 64, color = colors.green700, accent = colors.green400, turn = 0}: PaymentCardProps) => (
    <G transform={`translate(${x} ${y}) rotate(${turn} ${width / 2} ${width * 0.32}) scale(${width / 64})`}>
        <Rect width={64} height={41} rx={6} fill={color} />
        <Rect x={7} y={10} width={12} height={9} rx={2.5} fill={colors.yellow400} />
        <Path d="M7 31h8M20 31h8M33 31h5" stroke={accent} strokeWidth={3.5} strokeLinecap="round" />
        <Circle cx={48} cy={30} r={5} fill={accent} opacity={0.7} />
        <Circle cx={54} cy={30} r={5} fill={accent} />
    </G>
);

/**
 * All parts follow the radius: at 15 the face has radius 11.4 and the bar is 10.8 long and 3.6
 * thick.
 */
export const Coin = ({x, y, radius = 12, color = colors.yellow400, rim = colors.yellow500}: Point & {radius?: number; color?: string; rim?: string}) => (
    <G>
        <Circle cx={x} cy={y} r={radius} fill={rim} />
        <Circle cx={x} cy={y} r={radius * 0.76} fill={color} />
        <Path d={`M${x} ${y - radius * 0.36}v${radius * 0.72}`} stroke={rim} strokeWidth={radius * 0.24} strokeLinecap="round" />
    </G>
);

/** A round badge with a tick. */
export const TickBadge = ({x, y, radius = 12, color = colors.green400}: Point & {radius?: number; color?: string}) => (
    <G>
        <Circle cx={x} cy={y} r={radius} fill={color} />
        <Path
            d={`M${x - radius * 0.42} ${y + radius * 0.04}l${radius * 0.3} ${radius * 0.32} ${radius * 0.56} -${radius * 0.64}`}
            stroke={INK}
            strokeWidth={radius * 0.26}
            strokeLinecap="round"
            strokeLinejoin="round"
        />
    </G>
);

export const Cloud = ({x, y, scale = 1, color = PAPER}: Point & {scale?: number; color?: string}) => (
    <Path transform={`translate(${x} ${y}) scale(${scale})`} d="M12 34a12 12 0 0 1-1.6-23.9A17 17 0 0 1 43 7.6 13.5 13.5 0 0 1 46 34H12Z" fill={color} />
);

/**
 * Takes no position, as its outline is fixed around x 60. The shade repeats the right half of that
 * outline, so both paths must be changed together.
 */
export const ShieldShape = ({color, shade}: {color: string; shade: string}) => (
    <G>
        <Path d="M60 26 88 36v22c0 18-12 31-28 37-16-6-28-19-28-37V36l28-10Z" fill={color} />
        <Path d="M60 26 88 36v22c0 18-12 31-28 37V26Z" fill={shade} />
    </G>
);

export const Wheel = ({x, y, radius = 9}: Point & {radius?: number}) => (
    <G>
        <Circle cx={x} cy={y} r={radius} fill={INK} />
        <Circle cx={x} cy={y} r={radius * 0.45} fill={colors.productLight400} />
    </G>
);

/** Two friendly eyes. */
export const Eyes = ({x, y, gap = 12, size = 3.2}: Point & {gap?: number; size?: number}) => (
    <G>
        <Circle cx={x - gap / 2} cy={y} r={size} fill={INK} />
        <Circle cx={x + gap / 2} cy={y} r={size} fill={INK} />
    </G>
);

/**
 * `width` is the radius, so the default 30 reaches from x 30 to 90. Put it first in a drawing, or
 * it will darken what stands on it.
 */
export const Shadow = ({y = 98, width = 30}: {y?: number; width?: number}) => <Ellipse cx={60} cy={y} rx={width} ry={3.5} fill={INK} opacity={0.12} />;
