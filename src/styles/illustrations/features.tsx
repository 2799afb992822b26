import {Circle, G, Path, Rect} from 'react-native-svg';
import {colors} from '../colors';
import {Cloud, Coin, INK, PAPER, PaymentCard, PEN, ReceiptShape, Shadow, Sheet, scene, TickBadge, Wheel} from './kit';

/** Head and shoulders, with the middle of the head at this place. */
const Person = ({x, y, size = 1, color}: {x: number; y: number; size?: number; color: string}) => (
    <G transform={`translate(${x} ${y}) scale(${size})`}>
        <Path d="M-20 36a20 20 0 0 1 40 0v3h-40Z" fill={color} />
        <Circle r={12} fill={color} stroke={PAPER} strokeWidth={3} />
    </G>
);

/** Pictures for the features of a workspace and for what expenses are made of. */
export const featureIllustrations = {
    Accounting: scene(
        colors.ice200,
        <>
            <Rect x={34} y={24} width={52} height={72} rx={8} fill={colors.ice800} />
            <Rect x={42} y={32} width={36} height={16} rx={4} fill={colors.ice300} />
            <Path d="M64 40h8" {...PEN} />
            {[57, 70, 83].map((y) => [47, 60, 73].map((x) => <Circle key={`${x}-${y}`} cx={x} cy={y} r={4.4} fill={x === 73 ? colors.yellow400 : PAPER} />))}
        </>,
    ),
    CompanyCard: scene(
        colors.pink100,
        <>
            <Path d="M30 92V44a4 4 0 0 1 4-4h24a4 4 0 0 1 4 4v48H30Z" fill={colors.pink700} />
            <Path d="M39 51h4M49 51h4M39 62h4M49 62h4M39 73h4M49 73h4" stroke={colors.pink300} strokeWidth={5} strokeLinecap="round" />
            <PaymentCard x={42} y={56} width={56} color={colors.pink600} accent={colors.pink100} turn={-8} />
        </>,
    ),
    CreditCardsNew: scene(
        colors.green100,
        <>
            <PaymentCard x={34} y={30} width={60} color={colors.blue400} accent={colors.blue100} turn={14} />
            <PaymentCard x={24} y={48} width={66} turn={-6} />
            <TickBadge x={90} y={84} />
        </>,
    ),
    CreditCardEyes: scene(
        colors.yellow100,
        <>
            <Rect x={24} y={38} width={72} height={48} rx={8} fill={colors.green600} />
            <Rect x={24} y={46} width={72} height={9} fill={INK} />
            <Circle cx={49} cy={70} r={8} fill={PAPER} />
            <Circle cx={71} cy={70} r={8} fill={PAPER} />
            <Circle cx={51} cy={71} r={3.6} fill={INK} />
            <Circle cx={73} cy={71} r={3.6} fill={INK} />
        </>,
    ),
    HandCard: scene(
        colors.tangerine100,
        <>
            <PaymentCard x={30} y={26} width={60} turn={-10} />
            <Path d="M36 100V78c0-5 4-8 8-8h18c5 0 8 3 8 7s-3 7-8 7h-8" fill={colors.tangerine300} />
            <Path d="M36 100V74a8 8 0 0 1 8-8h20a7 7 0 0 1 0 14h-8c12 4 22-2 28-8 4-4 10 1 7 6-6 12-17 22-33 22H36Z" fill={colors.tangerine300} />
            <Path d="M56 80h8a7 7 0 0 0 5-2" {...PEN} strokeWidth={3} />
        </>,
    ),
    LedgerraCard: scene(colors.green200, <PaymentCard x={22} y={37} width={76} turn={-8} />),
    FolderOpen: scene(
        colors.yellow100,
        <>
            <Path d="M26 40a6 6 0 0 1 6-6h16l8 8h32a6 6 0 0 1 6 6v38H26V40Z" fill={colors.yellow600} />
            <Sheet x={40} y={36} width={44} height={40} lines={[26, 18]} />
            <Path d="M24 60a5 5 0 0 1 5-6h62a5 5 0 0 1 5 6l-4 26a6 6 0 0 1-6 5H34a6 6 0 0 1-6-5l-4-26Z" fill={colors.yellow400} />
        </>,
    ),
    Tag: scene(
        colors.blue100,
        <>
            <G transform="rotate(-12 60 60)">
                <Path
                    d="M30 50a8 8 0 0 1 2-5l15-15a8 8 0 0 1 6-2h34a6 6 0 0 1 6 6v52a6 6 0 0 1-6 6H36a6 6 0 0 1-6-6V50Z"
                    fill={colors.blue400}
                    transform="rotate(45 60 60) scale(.82) translate(13 13)"
                />
                <Circle cx={60} cy={32} r={5} fill={colors.blue100} />
            </G>
            <Path d="M50 58h18M46 70h26" stroke={PAPER} strokeWidth={4.5} strokeLinecap="round" transform="rotate(-12 60 60)" />
        </>,
    ),
    Workflows: scene(
        colors.green100,
        <>
            <Path d="M40 40h22a8 8 0 0 1 8 8v24a8 8 0 0 0 8 8h4" {...PEN} strokeWidth={4} />
            <Rect x={22} y={28} width={26} height={24} rx={7} fill={colors.green600} />
            <Rect x={57} y={48} width={26} height={24} rx={7} fill={colors.yellow400} />
            <TickBadge x={86} y={82} radius={14} />
        </>,
    ),
    Rules: scene(
        colors.pink100,
        <>
            <Sheet x={34} y={24} width={52} height={70} />
            <Path d="m43 42 4 4 7-8M43 60l4 4 7-8" {...PEN} stroke={colors.green500} />
            <Path d="m44 74 8 8M52 74l-8 8" {...PEN} stroke={colors.red} />
            <Path d="M62 43h14M62 61h14M62 78h10" stroke={colors.productLight600} strokeWidth={4} strokeLinecap="round" />
        </>,
    ),
    InvoiceBlue: scene(
        colors.blue100,
        <>
            <Sheet x={32} y={24} width={50} height={68} color={colors.blue500} lines={[18]} lineColor={PAPER} />
            <Path d="M41 50h32M41 60h32M41 70h16" stroke={colors.blue200} strokeWidth={4} strokeLinecap="round" />
            <Coin x={82} y={82} radius={15} />
        </>,
    ),
    PerDiem: scene(
        colors.tangerine100,
        <>
            <Rect x={28} y={32} width={64} height={58} rx={8} fill={PAPER} />
            <Path d="M28 40a8 8 0 0 1 8-8h48a8 8 0 0 1 8 8v10H28V40Z" fill={colors.red} />
            <Path d="M44 26v12M76 26v12" {...PEN} />
            <Coin x={60} y={70} radius={14} />
        </>,
    ),
    Car: scene(
        colors.ice200,
        <>
            <Shadow y={90} width={38} />
            <Path d="M22 70c0-6 3-9 9-10l8-1 9-14a8 8 0 0 1 7-4h18a10 10 0 0 1 8 4l9 14 3 1c5 1 7 4 7 8v14H22V70Z" fill={colors.tangerine500} />
            <Path d="M47 59l6-10c1-1 2-2 4-2h5v12H47ZM67 47h6c2 0 3 1 4 2l6 10H67V47Z" fill={colors.ice100} />
            <Wheel x={41} y={82} />
            <Wheel x={80} y={82} />
            <Path d="M94 67h4" stroke={colors.yellow400} strokeWidth={5} strokeLinecap="round" />
        </>,
    ),
    Tire: scene(
        colors.yellow100,
        <>
            <Circle cx={60} cy={60} r={34} fill={INK} />
            <Circle cx={60} cy={60} r={20} fill={colors.productLight400} />
            <Circle cx={60} cy={60} r={7} fill={INK} />
            {[0, 72, 144, 216, 288].map((turn) => (
                <Circle key={turn} cx={60} cy={46.5} r={2.6} fill={INK} transform={`rotate(${turn} 60 60)`} />
            ))}
        </>,
    ),
    ReceiptLocationMarker: scene(
        colors.green100,
        <>
            <ReceiptShape x={28} y={34} turn={-8} />
            <Path d="M78 30c11 0 18 8 18 18 0 13-18 28-18 28S60 61 60 48c0-10 7-18 18-18Z" fill={colors.red} />
            <Circle cx={78} cy={48} r={7} fill={PAPER} />
        </>,
    ),
    RealtimeReport: scene(
        colors.blue100,
        <>
            <Sheet x={30} y={26} width={50} height={66} lines={[30, 20]} />
            <Path d="M40 80V66M51 80V58M62 80v-9" stroke={colors.blue400} strokeWidth={6} strokeLinecap="round" />
            <Path d="M84 34 72 56h10l-4 18 14-24H82l2-16Z" fill={colors.yellow400} />
        </>,
    ),
    HoldExpense: scene(
        colors.yellow100,
        <>
            <ReceiptShape x={40} y={28} />
            <Circle cx={80} cy={76} r={17} fill={colors.red} />
            <Path d="M75 69v14M85 69v14" stroke={PAPER} strokeWidth={5} strokeLinecap="round" />
        </>,
    ),
    SpreadsheetComputer: scene(
        colors.green100,
        <>
            <Rect x={24} y={30} width={72} height={48} rx={7} fill={INK} />
            <Rect x={30} y={36} width={60} height={36} rx={3} fill={PAPER} />
            <Rect x={30} y={36} width={60} height={9} rx={3} fill={colors.green400} />
            <Path d="M30 54h60M30 63h60M50 45v27M70 45v27" stroke={colors.green200} strokeWidth={2} />
            <Path d="M52 78h16l3 10H49l3-10Z" fill={colors.productLight700} />
            <Path d="M42 90h36" {...PEN} strokeWidth={5} />
        </>,
    ),
    ReceiptUpload: scene(
        colors.ice200,
        <>
            <ReceiptShape x={40} y={34} />
            <Circle cx={80} cy={44} r={16} fill={colors.green400} />
            <Path d="M80 51V37M74 43l6-6 6 6" {...PEN} />
        </>,
    ),
    SplitBill: scene(
        colors.pink100,
        <>
            <ReceiptShape x={26} y={34} turn={-6} />
            <ReceiptShape x={56} y={30} turn={8} accent={colors.pink500} />
            <Path d="M60 22v76" {...PEN} strokeDasharray="1 9" />
        </>,
    ),
    PiggyBank: scene(
        colors.ice200,
        <>
            <Coin x={60} y={28} radius={10} />
            <Path
                d="M84 52c2-5 6-7 9-7-1 4-1 7 0 10 4 3 6 7 6 9l-2 8-7 1c-2 5-5 8-9 11v8H70v-5H50v5H39v-9c-8-5-12-13-12-21 0-15 14-24 33-24 9 0 18 3 24 14Z"
                fill={colors.pink400}
            />
            <Circle cx={80} cy={61} r={3} fill={INK} />
            <Path d="M52 47c5-2 11-2 16 0" {...PEN} />
            <Path d="M27 60c-6 0-7-6-3-8" {...PEN} stroke={colors.pink600} />
        </>,
    ),
    PercentSign: scene(
        colors.tangerine100,
        <>
            <Circle cx={60} cy={60} r={34} fill={colors.tangerine400} />
            <Path d="M73 45 47 75" {...PEN} strokeWidth={6.5} />
            <Circle cx={48} cy={49} r={6.5} {...PEN} strokeWidth={5} />
            <Circle cx={72} cy={71} r={6.5} {...PEN} strokeWidth={5} />
        </>,
    ),
    Team: scene(
        colors.blue100,
        <>
            <Person x={38} y={50} size={0.85} color={colors.pink400} />
            <Person x={82} y={50} size={0.85} color={colors.yellow400} />
            <Person x={60} y={52} size={1.05} color={colors.blue400} />
        </>,
    ),
    Portrait: scene(
        colors.green100,
        <>
            <Rect x={30} y={24} width={60} height={72} rx={8} fill={PAPER} />
            <Person x={60} y={48} size={0.9} color={colors.green400} />
        </>,
    ),
    ChatBubbles: scene(
        colors.blue100,
        <>
            <Path d="M26 42a10 10 0 0 1 10-10h34a10 10 0 0 1 10 10v18a10 10 0 0 1-10 10H46L34 80V70h2a10 10 0 0 1-10-10V42Z" fill={colors.blue400} />
            <Path d="M38 47h30M38 57h18" stroke={PAPER} strokeWidth={4.5} strokeLinecap="round" />
            <Path d="M52 76h24a8 8 0 0 0 8-8V54h4a8 8 0 0 1 8 8v18a8 8 0 0 1-8 8v10l-12-10H60a8 8 0 0 1-8-8v-4Z" fill={colors.green400} />
        </>,
    ),
    PendingTravel: scene(
        colors.blue100,
        <>
            <Cloud x={20} y={66} scale={0.7} />
            <Path d="M94 34c4-4 1-9-4-7L74 36 42 28l-6 5 25 12-13 11-11-2-5 4 14 7 7 14 4-5-2-11 11-13 12 25 5-6-8-32 19-3Z" fill={colors.blue600} />
            <Circle cx={84} cy={84} r={15} fill={colors.yellow400} />
            <Path d="M84 76v9l6 4" {...PEN} />
        </>,
    ),
} as const;
