import {Circle, Ellipse, G, Path, Rect} from 'react-native-svg';
import {colors} from '../colors';
import {Cloud, Coin, Eyes, Glint, INK, PAPER, PEN, Shadow, Sheet, ShieldShape, scene, TickBadge} from './kit';

/** Pictures for empty pages, waiting, safety and success. */
export const momentIllustrations = {
    BlueShield: scene(
        colors.blue100,
        <>
            <ShieldShape color={colors.blue400} shade={colors.blue500} />
            <Path d="m47 60 9 10 17-19" {...PEN} stroke={PAPER} strokeWidth={6} />
        </>,
    ),
    ShieldYellow: scene(
        colors.yellow100,
        <>
            <ShieldShape color={colors.yellow400} shade={colors.yellow500} />
            <Circle cx={60} cy={55} r={7.5} fill={INK} />
            <Path d="M60 58v16" stroke={INK} strokeWidth={7} strokeLinecap="round" />
        </>,
    ),
    LockClosed: scene(
        colors.green100,
        <>
            <Path d="M45 56V44a15 15 0 0 1 30 0v12" {...PEN} strokeWidth={8} />
            <Rect x={34} y={54} width={52} height={40} rx={9} fill={colors.green400} />
            <Circle cx={60} cy={71} r={5.5} fill={INK} />
            <Path d="M60 73v9" stroke={INK} strokeWidth={5} strokeLinecap="round" />
        </>,
    ),
    LockOpen: scene(
        colors.yellow100,
        <>
            <Path d="M45 56V40a15 15 0 0 1 29-5" {...PEN} strokeWidth={8} />
            <Rect x={34} y={54} width={52} height={40} rx={9} fill={colors.yellow400} />
            <Circle cx={60} cy={71} r={5.5} fill={INK} />
            <Path d="M60 73v9" stroke={INK} strokeWidth={5} strokeLinecap="round" />
        </>,
    ),
    CheckmarkCircle: scene(
        colors.green100,
        <>
            <TickBadge x={60} y={60} radius={34} />
            <Glint x={94} y={30} color={colors.yellow400} size={9} />
            <Glint x={26} y={88} color={colors.yellow400} size={7} />
        </>,
    ),
    BrokenMagnifyingGlass: scene(
        colors.pink100,
        <>
            <Path d="m72 74 20 20" stroke={colors.pink800} strokeWidth={11} strokeLinecap="round" />
            <Circle cx={54} cy={54} r={27} fill={colors.pink800} />
            <Circle cx={54} cy={54} r={19} fill={colors.ice200} />
            <Path d="m48 37 6 11-9 7 11 5-4 13" {...PEN} strokeWidth={3} />
        </>,
    ),
    Stopwatch: scene(
        colors.tangerine100,
        <>
            <Rect x={54} y={20} width={12} height={14} rx={3} fill={INK} />
            <Path d="m84 38 6-6" {...PEN} strokeWidth={7} />
            <Circle cx={60} cy={64} r={33} fill={colors.red} />
            <Circle cx={60} cy={64} r={24} fill={PAPER} />
            <Path d="M60 64V48M60 64l9 6" {...PEN} strokeWidth={4.5} />
        </>,
    ),
    Telescope: scene(
        colors.blue700,
        <>
            <Glint x={32} y={36} color={colors.yellow400} size={8} />
            <Glint x={52} y={24} size={4} />
            <Glint x={90} y={78} size={5} />
            <Path d="m58 70-14 28M62 70l14 28M60 70v28" stroke={colors.blue100} strokeWidth={4.5} strokeLinecap="round" />
            <G transform="rotate(-28 60 60)">
                <Rect x={28} y={50} width={30} height={18} rx={4} fill={colors.tangerine400} />
                <Rect x={54} y={47} width={36} height={24} rx={5} fill={colors.yellow400} />
                <Rect x={88} y={44} width={8} height={30} rx={4} fill={colors.tangerine500} />
            </G>
        </>,
    ),
    TazzleBehindCloud: scene(
        colors.ice200,
        <>
            <Path d="M38 70V52c0-16 9-26 22-26s22 10 22 26v18H38Z" fill={colors.green400} />
            <Path d="M46 32 40 20M74 32l6-12" {...PEN} stroke={colors.green600} strokeWidth={5} />
            <Eyes x={60} y={50} gap={16} size={4} />
            <Path d="M54 59c3 3 9 3 12 0" {...PEN} strokeWidth={3} />
            <Cloud x={16} y={62} scale={1} />
            <Cloud x={48} y={58} scale={1.05} />
        </>,
    ),
    Pillow: scene(
        colors.pink800,
        <>
            <Glint x={32} y={34} color={colors.yellow400} size={7} />
            <Path d="M86 22a14 14 0 1 0 12 21 16 16 0 0 1-12-21Z" fill={colors.yellow300} />
            <Path
                d="M26 62c-4-6 0-11 6-9 18 5 38 5 56 0 6-2 10 3 6 9-4 8-4 14 0 22 4 6 0 11-6 9-18-5-38-5-56 0-6 2-10-3-6-9 4-8 4-14 0-22Z"
                fill={colors.pink200}
            />
            <Path d="M46 70c2 3 6 3 8 0M66 70c2 3 6 3 8 0M56 80c2 2 6 2 8 0" {...PEN} strokeWidth={3} />
        </>,
    ),
    Puzzle: scene(
        colors.yellow100,
        <>
            <Path d="M28 42a5 5 0 0 1 5-5h10a8 8 0 1 1 14 0h10v12a8 8 0 1 1 0 14v12H33a5 5 0 0 1-5-5V42Z" fill={colors.blue400} transform="translate(-1 8)" />
            <Path
                d="M72 41a5 5 0 0 1 5-5h14a5 5 0 0 1 5 5v28a5 5 0 0 1-5 5H72V63a8 8 0 1 0 0-14v-8Z"
                fill={colors.tangerine400}
                transform="rotate(10 84 55) translate(4 4)"
            />
        </>,
    ),
    MushroomTopHat: scene(
        colors.green100,
        <>
            <Shadow width={24} />
            <Path d="M50 66h20l4 24c1 5-3 8-7 8H53c-4 0-8-3-7-8l4-24Z" fill={colors.productLight200} />
            <Path d="M26 66c0-16 15-26 34-26s34 10 34 26c0 4-3 6-7 6H33c-4 0-7-2-7-6Z" fill={colors.red} />
            <Circle cx={42} cy={58} r={5} fill={PAPER} />
            <Circle cx={76} cy={56} r={6} fill={PAPER} />
            <Path d="M48 20a3 3 0 0 1 3-3h18a3 3 0 0 1 3 3v20H48V20Z" fill={INK} />
            <Path d="M40 41h40" stroke={INK} strokeWidth={6} strokeLinecap="round" />
            <Path d="M48 33h24" stroke={colors.yellow400} strokeWidth={4} />
            <Eyes x={60} y={82} gap={10} size={2.6} />
        </>,
    ),
    TreasureChest: scene(
        colors.tangerine100,
        <>
            <Coin x={46} y={48} radius={9} />
            <Coin x={62} y={43} radius={10} />
            <Coin x={77} y={49} radius={9} />
            <Path d="M28 44c0-12 8-18 18-18h28c10 0 18 6 18 18l-6-4H34l-6 4Z" fill={colors.yellow700} />
            <Rect x={28} y={56} width={64} height={36} rx={5} fill={colors.yellow600} />
            <Path d="M40 56v36M80 56v36" stroke={colors.yellow700} strokeWidth={6} />
            <Rect x={52} y={60} width={16} height={17} rx={4} fill={colors.yellow400} />
            <Path d="M60 67v4" {...PEN} />
        </>,
    ),
    Mailbox: scene(
        colors.blue100,
        <>
            <Path d="M57 74h8v26h-8z" fill={colors.yellow700} />
            <Path d="M26 56a16 16 0 0 1 16-16h36a16 16 0 0 1 16 16v22H26V56Z" fill={colors.blue500} />
            <Path d="M26 56a16 16 0 0 1 32 0v22H26V56Z" fill={colors.blue700} />
            <Path d="M34 62h16" stroke={colors.blue200} strokeWidth={4} strokeLinecap="round" />
            <Path d="M74 58V30h14v10H74" fill={colors.red} />
            <Path d="M74 58V30" {...PEN} stroke={colors.red} strokeWidth={4} />
        </>,
    ),
    Shopfront: scene(
        colors.green100,
        <>
            <Rect x={30} y={50} width={60} height={42} rx={4} fill={colors.green400} />
            <Path d="M26 52l6-22h56l6 22H26Z" fill={colors.green700} />
            <Path d="M26 52a8.5 8.5 0 0 0 17 0a8.5 8.5 0 0 0 17 0a8.5 8.5 0 0 0 17 0a8.5 8.5 0 0 0 17 0" fill={colors.yellow400} />
            <Rect x={38} y={68} width={20} height={14} rx={3} fill={PAPER} />
            <Path d="M66 92V70a3 3 0 0 1 3-3h10a3 3 0 0 1 3 3v22Z" fill={colors.green700} />
            <Path d="M26 92h68" {...PEN} />
        </>,
    ),
    Toolbox: scene(
        colors.blue100,
        <>
            <Path d="M46 48v-8a6 6 0 0 1 6-6h16a6 6 0 0 1 6 6v8" {...PEN} strokeWidth={5} />
            <Rect x={26} y={48} width={68} height={40} rx={6} fill={colors.blue500} />
            <Path d="M26 62h68" stroke={colors.blue700} strokeWidth={6} />
            <Rect x={51} y={56} width={18} height={14} rx={3} fill={colors.yellow400} />
            <Path d="M60 61v4" {...PEN} />
        </>,
    ),
    BookWithHeart: scene(
        colors.pink100,
        <>
            <Path d="M26 42c12-5 24-4 34 3 10-7 22-8 34-3v44c-12-4-24-3-34 4-10-7-22-8-34-4V42Z" fill={colors.tangerine400} />
            <Path d="M31 40c11-4 21-3 29 4 8-7 18-8 29-4v40c-11-3-21-2-29 4-8-6-18-7-29-4V40Z" fill={PAPER} />
            <Path d="M60 44v40" {...PEN} />
            <Path d="M38 52c5-1 9 0 14 2M38 62c5-1 9 0 14 2" stroke={colors.productLight600} strokeWidth={3.5} strokeLinecap="round" />
            <Path d="M75 70c-6-4-9-7-9-11 0-5 6-7 9-2 3-5 9-3 9 2 0 4-3 7-9 11Z" fill={colors.red} />
        </>,
    ),
    EmptyShelf: scene(
        colors.productLight300,
        <>
            <Sheet x={30} y={40} width={34} height={44} turn={-10} lines={[16, 10]} />
            <Sheet x={56} y={36} width={34} height={44} turn={8} lines={[16, 12]} />
            <Path d="M26 92h68" {...PEN} strokeWidth={5} />
            <Ellipse cx={60} cy={28} rx={4} ry={4} fill={colors.green400} />
        </>,
    ),
} as const;
