import type {ReactNode} from 'react';
import {Circle, Ellipse, G, Path, Rect, Svg} from 'react-native-svg';
import {colors} from '../colors';
import type {VectorAsset} from '../icons/types';
import {Cloud, Coin, Eyes, Glint, INK, PAPER, PaymentCard, PEN, ReceiptShape, Sheet, TickBadge, Wheel} from './kit';

/** A wide stage without a disc: the section or page behind it has a colour of its own. */
const stage =
    (drawing: ReactNode): VectorAsset =>
    ({width = 200, height = 120, style, testID}) => (
        <Svg width={width} height={height} viewBox="0 0 200 120" fill="none" style={style} testID={testID}>
            {drawing}
        </Svg>
    );

const Ground = ({color = INK, opacity = 0.14}: {color?: string; opacity?: number}) => (
    <Ellipse cx={100} cy={110} rx={74} ry={5} fill={color} opacity={opacity} />
);

/** For drawings in ink and paper, of which one would vanish on a dark page and the other on a light one. */
const Disc = ({color}: {color: string}) => <Circle cx={100} cy={60} r={60} fill={color} />;

/** Reaches in from the lower left and holds what stands in the middle: the fingers behind it, the thumb before it. */
const Arm = ({skin, sleeve}: {skin: string; sleeve: string}) => (
    <G>
        <Path d="M46 90 66 72 82 54" stroke={skin} strokeWidth={19} strokeLinecap="round" strokeLinejoin="round" />
        <Rect x={14} y={82} width={36} height={26} rx={6} fill={sleeve} transform="rotate(-42 40 92)" />
    </G>
);
const Thumb = ({skin}: {skin: string}) => <Path d="M66 75 85 68" stroke={skin} strokeWidth={10} strokeLinecap="round" />;
const MIRRORED = 'translate(200 0) scale(-1 1)';

const TopHat = ({x, y}: {x: number; y: number}) => (
    <G transform={`translate(${x} ${y})`}>
        <Path d="M8 0h44l-5 44H13L8 0Z" fill={INK} />
        <Path d="M10 14h40l-1 9H11l-1-9Z" fill={colors.pink500} />
        <Ellipse cx={30} cy={0} rx={32} ry={6} fill={colors.green700} />
        <Ellipse cx={30} cy={0} rx={21} ry={3.5} fill={INK} />
    </G>
);

/** The drawings behind the app's animations. */
export const sceneIllustrations = {
    AbracadabraScene: stage(
        <>
            <Disc color={colors.pink200} />
            <ReceiptShape x={80} y={14} turn={-8} />
            <TopHat x={70} y={64} />
            <Glint x={52} y={34} color={colors.yellow400} size={10} />
            <Glint x={146} y={26} color={colors.green400} size={8} />
            <Glint x={150} y={62} color={colors.pink400} size={6} />
        </>,
    ),
    FastMoneyScene: stage(
        <>
            <Ground />
            <Path d="M16 44h34M8 62h38M22 80h28" {...PEN} stroke={colors.green300} strokeWidth={5} />
            <PaymentCard x={62} y={32} width={88} turn={-6} />
            <Coin x={156} y={84} radius={16} />
        </>,
    ),
    FireworksScene: stage(
        <>
            {[0, 45, 90, 135, 180, 225, 270, 315].map((turn) => (
                <G key={turn} transform={`rotate(${turn} 100 60)`}>
                    <Path d="M100 40V28" stroke={turn % 90 ? colors.pink400 : colors.yellow400} strokeWidth={5} strokeLinecap="round" />
                    <Circle cx={100} cy={16} r={4} fill={turn % 90 ? colors.blue400 : colors.green400} />
                </G>
            ))}
            <TickBadge x={100} y={60} radius={17} />
            <Glint x={34} y={34} color={colors.tangerine400} size={9} />
            <Glint x={168} y={86} color={colors.ice500} size={9} />
        </>,
    ),
    HandsScene: stage(
        <>
            <Disc color={colors.green200} />
            <Arm skin={colors.tangerine300} sleeve={colors.blue400} />
            <G transform={MIRRORED}>
                <Arm skin={colors.yellow600} sleeve={colors.pink500} />
            </G>
            <G transform="translate(75 16) scale(1.25)">
                <ReceiptShape x={0} y={0} />
            </G>
            <Thumb skin={colors.tangerine300} />
            <G transform={MIRRORED}>
                <Thumb skin={colors.yellow600} />
            </G>
            <Glint x={30} y={30} color={colors.yellow400} size={9} />
            <Glint x={170} y={24} color={colors.green400} size={7} />
        </>,
    ),
    PreferencesDJScene: stage(
        <>
            <Rect x={30} y={52} width={140} height={54} rx={10} fill={colors.blue800} />
            <Circle cx={68} cy={79} r={20} fill={colors.pink400} />
            <Circle cx={68} cy={79} r={5} fill={INK} />
            <Circle cx={132} cy={79} r={20} fill={colors.yellow400} />
            <Circle cx={132} cy={79} r={5} fill={INK} />
            <Path d="M94 64v30M106 64v30" stroke={colors.blue200} strokeWidth={4} strokeLinecap="round" />
            <Path d="M90 74h8M102 86h8" stroke={colors.green400} strokeWidth={7} strokeLinecap="round" />
            <Circle cx={100} cy={30} r={18} fill={colors.tangerine300} />
            <Eyes x={100} y={30} />
            <Path d="M80 30a20 20 0 0 1 40 0" {...PEN} strokeWidth={4.5} />
            <Rect x={75} y={26} width={9} height={14} rx={4} fill={colors.green400} />
            <Rect x={116} y={26} width={9} height={14} rx={4} fill={colors.green400} />
        </>,
    ),
    ReviewingBankInfoScene: stage(
        <>
            <Disc color={colors.ice200} />
            <Path d="m58 46 42-24 42 24v8H58v-8Z" fill={colors.green700} />
            <Path d="M68 60v34M89 60v34M111 60v34M132 60v34" stroke={colors.green400} strokeWidth={9} />
            <Path d="M56 100h88" stroke={colors.green700} strokeWidth={8} strokeLinecap="round" />
            <Circle cx={142} cy={78} r={17} fill={colors.ice100} stroke={INK} strokeWidth={5} />
            <Path d="m155 91 12 12" {...PEN} strokeWidth={7} />
        </>,
    ),
    WorkspacePlanetScene: stage(
        <>
            <Glint x={36} y={32} color={colors.yellow400} size={7} />
            <Glint x={160} y={22} size={5} />
            <Glint x={46} y={102} size={4} />
            <G transform="rotate(-14 100 66)">
                <Path d="M40 66a60 15 0 0 1 120 0" {...PEN} stroke={colors.yellow600} strokeWidth={6} />
            </G>
            <Rect x={86} y={12} width={28} height={32} rx={2} fill={colors.blue300} />
            <Path d="M94 20h3M103 20h3M94 27h3M103 27h3" stroke={INK} strokeWidth={3} strokeLinecap="round" />
            <Circle cx={100} cy={68} r={36} fill={colors.pink500} />
            <Path d="M76 50c14 6 34 6 48 0M72 86c16 8 40 8 56 0" {...PEN} stroke={colors.pink600} strokeWidth={5} />
            <G transform="rotate(-14 100 66)">
                <Path d="M40 66a60 15 0 0 0 120 0" {...PEN} stroke={colors.yellow400} strokeWidth={6} />
            </G>
        </>,
    ),
    GoodspireScene: stage(
        <>
            <Ground />
            <Path d="M100 50c-9-16-34-12-34 7 0 18 22 29 34 40 12-11 34-22 34-40 0-19-25-23-34-7Z" fill={colors.red} />
            <Path d="M78 56c2-5 6-7 10-7" {...PEN} stroke={colors.tangerine100} strokeWidth={5} />
            <Path
                d="M100 42V18M100 26c6 0 12-3 13-11-8 0-13 4-13 11ZM100 32c-6 0-12-3-13-11 8 0 13 4 13 11Z"
                fill={colors.green400}
                stroke={colors.green600}
                strokeWidth={3}
                strokeLinejoin="round"
            />
        </>,
    ),
    SafeScene: stage(
        <>
            <Ground />
            <Path d="M62 104v8M138 104v8" {...PEN} strokeWidth={8} />
            <Rect x={48} y={18} width={104} height={88} rx={10} fill={colors.ice800} />
            <Rect x={58} y={28} width={84} height={68} rx={6} fill={colors.ice700} />
            <Circle cx={100} cy={62} r={20} fill={colors.yellow400} />
            <Path d="M100 48v28M86 62h28" {...PEN} strokeWidth={4.5} />
            <Circle cx={100} cy={62} r={6} fill={INK} />
            <Path d="M48 42h-6M48 82h-6" {...PEN} strokeWidth={7} />
        </>,
    ),
    MagicianScene: stage(
        <>
            <Disc color={colors.blue100} />
            <TopHat x={48} y={62} />
            <Path d="M80 58c2-20 12-30 30-34" {...PEN} stroke={colors.green400} strokeDasharray="1 9" strokeWidth={5} />
            <Path d="m122 74 34-40" stroke={INK} strokeWidth={7} strokeLinecap="round" />
            <Path d="m149 42 7-8" stroke={PAPER} strokeWidth={7} strokeLinecap="round" />
            <Glint x={164} y={24} color={colors.yellow400} size={12} />
            <Coin x={118} y={24} radius={9} />
        </>,
    ),
    UpdateScene: stage(
        <>
            <Disc color={colors.blue100} />
            <Rect x={74} y={12} width={52} height={94} rx={10} fill={INK} />
            <Rect x={80} y={20} width={40} height={74} rx={5} fill={colors.green100} />
            <Circle cx={100} cy={57} r={14} fill={colors.green400} />
            <Path d="M100 50v13M94 58l6 6 6-6" {...PEN} />
            <Path d="M48 48c6-12 10-16 18-20M152 72c-6 12-10 16-18 20" {...PEN} stroke={colors.blue400} strokeWidth={5} />
        </>,
    ),
    CoinScene: stage(
        <>
            <Ground />
            <Path d="M66 92v8c0 5 15 9 34 9s34-4 34-9v-8" fill={colors.yellow700} />
            <Ellipse cx={100} cy={92} rx={34} ry={9} fill={colors.yellow300} />
            <Coin x={100} y={46} radius={32} color={colors.yellow300} rim={colors.yellow500} />
            <Glint x={142} y={26} size={8} />
            <Glint x={54} y={60} size={6} />
        </>,
    ),
    DeskScene: stage(
        <>
            <Path d="M30 92h140M44 92v18M156 92v18" stroke={colors.tangerine300} strokeWidth={8} strokeLinecap="round" />
            <Rect x={64} y={30} width={72} height={46} rx={6} fill={INK} />
            <Rect x={70} y={36} width={60} height={34} rx={3} fill={colors.ice300} />
            <Path d="m80 46 7 6-7 6M92 60h14" {...PEN} />
            <Path d="M94 76h12v12H94z" fill={colors.blue200} />
            <Path d="M146 88V74h12v14" fill={colors.red} />
            <Path
                d="M44 88V70M44 74c-8 0-11-5-11-10 7 0 11 4 11 10ZM44 72c7 0 10-4 10-9-6 0-10 3-10 9Z"
                fill={colors.green400}
                stroke={colors.green500}
                strokeWidth={2.5}
            />
        </>,
    ),
    PlaneScene: stage(
        <>
            <Cloud x={18} y={72} scale={0.8} color={colors.ice200} />
            <Cloud x={138} y={18} scale={0.7} color={colors.ice200} />
            <Path d="M156 34 42 66l30 14 8 24 16-17 26 13 34-66Z" fill={colors.blue400} />
            <Path d="M156 34 72 80l8 24 16-17-8-4 68-49Z" fill={colors.blue600} />
            <Path d="M30 92c-8 4-14 10-18 16" {...PEN} stroke={colors.blue200} strokeDasharray="1 9" strokeWidth={4} />
        </>,
    ),
    GenericEmptyStateScene: stage(
        <>
            <Ground />
            <Sheet x={46} y={30} width={44} height={58} turn={-10} lines={[20, 26, 14]} color={colors.ice100} lineColor={colors.ice500} />
            <Sheet x={110} y={30} width={44} height={58} turn={10} lines={[20, 26, 14]} color={colors.pink100} lineColor={colors.pink400} />
            <ReceiptShape x={80} y={30} color={colors.green100} accent={colors.green500} />
            <Glint x={100} y={14} color={colors.yellow400} size={8} />
        </>,
    ),
    TripsEmptyStateScene: stage(
        <>
            <Disc color={colors.yellow100} />
            <Path d="M76 34V24a6 6 0 0 1 6-6h20a6 6 0 0 1 6 6v10" {...PEN} strokeWidth={6} />
            <Rect x={50} y={34} width={84} height={66} rx={10} fill={colors.tangerine400} />
            <Path d="M68 34v66M116 34v66" stroke={colors.tangerine600} strokeWidth={7} />
            <Circle cx={92} cy={66} r={12} fill={colors.yellow400} />
            <Wheel x={66} y={104} radius={6} />
            <Wheel x={118} y={104} radius={6} />
            <Path d="M178 34 148 44l8 5 2 9 5-5 8 4 7-23Z" fill={colors.blue400} />
        </>,
    ),
    BankVaultScene: stage(
        <>
            <Ground />
            <Rect x={52} y={14} width={96} height={92} rx={12} fill={colors.productDark600} />
            <Circle cx={100} cy={60} r={36} fill={colors.productLight500} />
            <Circle cx={100} cy={60} r={27} fill={colors.productLight300} />
            {[0, 60, 120].map((turn) => (
                <Path key={turn} d="M100 42v36" {...PEN} strokeWidth={5} transform={`rotate(${turn} 100 60)`} />
            ))}
            <Circle cx={100} cy={60} r={8} fill={colors.green400} />
            <Coin x={160} y={96} radius={11} />
            <Coin x={176} y={100} radius={8} />
        </>,
    ),
} as const;
