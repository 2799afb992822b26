/*
 * Draws the app's scenes on a stage of 200 by 120 units and says how they move. Every entry of
 * sceneIllustrations gives movingStage the length of a round in milliseconds and a list of parts,
 * and gets back a component. Parts are painted in list order, so a later one covers an earlier
 * one. A pose tells only the difference from rest: {} is rest itself, and two equal poses in a row
 * hold a part still. The drawings at rest must also make a whole picture, as that is what shows
 * when there is no motion.
 */
import {Circle, Ellipse, G, Path, Rect} from 'react-native-svg';
import {colors} from '../colors';
import {Cloud, Coin, Eyes, Glint, INK, PAPER, PaymentCard, PEN, ReceiptShape, Sheet, TickBadge, Wheel} from './kit';
import {movingStage} from './movingStage';

/**
 * The shadow reaches from x 26 to 174 and from y 105 to 115, and has to come first in its scene so
 * that things stand on it and not under it. Where it moves, in FastMoneyScene, it turns around its
 * own centre, [100, 110]. That keeps it on the floor: at size 0.9 its half width goes from 74 to
 * 66.6 while its centre stays at y 110. Around the middle of the stage, which is what a part gets
 * without a point of its own, the same pose would lift it to 60 + 50 * 0.9 = 105.
 */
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
/**
 * Stands apart from Arm because SVG paints in document order: HandsScene draws both arms, then the
 * receipt, then both thumbs, which puts the paper between fingers and thumb. It starts at (66,
 * 75), inside the 19 wide stroke of the arm that bends at (66, 72), so the seam doesn't show as
 * long as both get the same skin. Move one and the other has to follow. Its round end reaches x
 * 90, and that of the mirrored thumb x 110, which leaves 20 units of the receipt free between
 * them.
 */
const Thumb = ({skin}: {skin: string}) => <Path d="M66 75 85 68" stroke={skin} strokeWidth={10} strokeLinecap="round" />;
/**
 * Mirrors a drawing at the upright line x = 100, so that one Arm and one Thumb serve for both
 * hands. The last transform in the list works first: x is negated, then 200 is added, which makes
 * the thumb's end at (85, 68) land on (115, 68). In the other order it would land on x -285, far
 * outside the stage. The 200 has to be equal to the stage's width in movingStage. Arm and Thumb
 * both need this transform, or the right thumb would lie on the left hand; the receipt stays out
 * of it and isn't flipped.
 */
const MIRRORED = 'translate(200 0) scale(-1 1)';

/**
 * The hat stands on its crown with the opening up. Its x and y are not the middle of the brim,
 * which lies 30 units further right, and the crown ends 44 units below y. At (70, 64) the brim's
 * middle is therefore (100, 64) and the foot is at (100, 108), the point around which
 * AbracadabraScene tilts it. What comes out of the hat has to stand before it in the list of
 * parts. The coin of MagicianScene shows why: its poses take it from (118, 24) to (78, 70), below
 * the brim at y 62, where the hat covers it.
 */
const TopHat = ({x, y}: {x: number; y: number}) => (
    <G transform={`translate(${x} ${y})`}>
        <Path d="M8 0h44l-5 44H13L8 0Z" fill={INK} />
        <Path d="M10 14h40l-1 9H11l-1-9Z" fill={colors.pink500} />
        <Ellipse cx={30} cy={0} rx={32} ry={6} fill={colors.green700} />
        <Ellipse cx={30} cy={0} rx={21} ry={3.5} fill={INK} />
    </G>
);

/**
 * The turns are degrees, clockwise from straight up, and serve as React keys too, so a list must
 * not hold the same number twice. 0 and 360 would pass as keys but draw one ray on top of the
 * other. FireworksScene splits eight directions over two lists, 0, 90, 180, 270 and 45, 135, 225,
 * 315, so that the rays of one burst fall in the gaps of the other and each burst can have its own
 * poses. The ray and the spark are colours: of the line and of the dot beyond its end. An empty
 * list draws nothing.
 */
type RaysProps = {turns: readonly number[]; ray: string; spark: string};
/**
 * A ray is drawn once, pointing up from (100, 60), and then turned around that point: at 90 the
 * spark at (100, 16) comes to (144, 60). The stage's middle is also where a part grows when it
 * names no point, so a change of size sends the sparks straight outwards. At 1.15 they reach 48 *
 * 1.15 = 55.2 units, still within the 60 above the middle. Both bursts grow while they fade, then
 * shrink to 0.3 unseen. With three poses in 3200 ms a step takes 800 ms, and the second burst goes
 * out one step after the first.
 */
const Rays = ({turns, ray, spark}: RaysProps) => (
    <G>
        {turns.map((turn) => (
            <G key={turn} transform={`rotate(${turn} 100 60)`}>
                <Path d="M100 40V28" stroke={ray} strokeWidth={5} strokeLinecap="round" />
                <Circle cx={100} cy={16} r={4} fill={spark} />
            </G>
        ))}
    </G>
);

/**
 * Only x can be chosen: the record's middle is at y 79, so a scene that turns it has to pass [x,
 * 79] as the point, as with [68, 79] and [132, 79], or the record would swing about instead of
 * spinning. The two arcs lie 13 units from that middle, on opposite sides, and are what makes the
 * turning visible, as plain circles look the same at any angle. The stroke stands after the spread
 * of PEN because the later prop wins. At x 68 and 132 the records end at 88 and 112, which leaves
 * room for the sliders at 94 and 106.
 */
const Vinyl = ({x, color, shine}: {x: number; color: string; shine: string}) => (
    <G>
        <Circle cx={x} cy={79} r={20} fill={color} />
        <Path d={`M${x} 66a13 13 0 0 1 11.3 6.5M${x} 92a13 13 0 0 1-11.3-6.5`} {...PEN} stroke={shine} strokeWidth={3} />
        <Circle cx={x} cy={79} r={5} fill={INK} />
    </G>
);

/** Half a planet's ring: the other half lies on the planet's other side. */
const Ring = ({d, color}: {d: string; color: string}) => (
    <G transform="rotate(-14 100 66)">
        <Path d={d} {...PEN} stroke={color} strokeWidth={6} />
    </G>
);
/**
 * Both halves of the ring share these poses and the point [100, 66]; with different ones they
 * would come apart where they meet, at the planet's sides. Three poses make four steps, so in a
 * round of 6000 ms the turn is 0, 7, 0, -7 and 0 again, 1500 ms apart. The empty pose keeps the
 * pace even: without it the ring would swing 14 degrees in one step and 7 in the others. Ring is
 * already tilted by -14 around the same point, so the angles add up, and the ring seen on screen
 * sways between -7 and -21.
 */
const SWAYING_RING = [{turn: 7}, {}, {turn: -7}];

/**
 * Used twice in SafeScene, once on the door and once as a layer that turns, and the two must match
 * exactly for the change between them to go unseen. The cross helps: it looks the same after 180
 * degrees, so the turned copy can fade and leave the unturned wheel in its place. Five poses make
 * six steps of about 1167 ms. The copy is gone after the second step, just when the door starts to
 * narrow. Its poses repeat the turn of 180 while it is invisible, since a turn left out means 0
 * and would spin it back during the fade.
 */
const SafeWheel = () => (
    <G>
        <Circle cx={100} cy={62} r={20} fill={colors.yellow400} />
        <Path d="M100 48v28M86 62h28" {...PEN} strokeWidth={4.5} />
        <Circle cx={100} cy={62} r={6} fill={INK} />
    </G>
);

/** Stars that go out one after the other. */
const TWINKLE = [{size: 0.3, opacity: 0.4}, {}, {size: 1.3}];

/** The drawings behind the app's animations, and how they move: each as what it shows. */
export const sceneIllustrations = {
    AbracadabraScene: movingStage(5000, [
        {drawing: <Disc color={colors.pink200} />},
        {drawing: <ReceiptShape x={80} y={14} turn={-8} />, poses: [{y: 40, size: 0.5}, {y: 40, size: 0.5}, {y: -6}], around: [100, 42]},
        {drawing: <TopHat x={70} y={64} />, poses: [{}, {turn: -3}, {turn: 3}], around: [100, 108]},
        {drawing: <Glint x={52} y={34} color={colors.yellow400} size={10} />, poses: TWINKLE, around: [52, 34]},
        {drawing: <Glint x={146} y={26} color={colors.green400} size={8} />, poses: TWINKLE, around: [146, 26]},
        {drawing: <Glint x={150} y={62} color={colors.pink400} size={6} />, poses: TWINKLE, around: [150, 62]},
    ]),
    FastMoneyScene: movingStage(2800, [
        {drawing: <Ground />, poses: [{x: -6}, {x: 8, size: 0.9}], around: [100, 110]},
        {
            drawing: <Path d="M16 44h34M8 62h38M22 80h28" {...PEN} stroke={colors.green300} strokeWidth={5} />,
            poses: [
                {x: -30, opacity: 0},
                {x: 24, opacity: 0},
            ],
        },
        {
            drawing: <PaymentCard x={62} y={32} width={88} turn={-6} />,
            poses: [
                {x: -10, turn: -4},
                {x: 12, y: -5, turn: 3},
            ],
        },
        {
            drawing: <Coin x={156} y={84} radius={16} />,
            poses: [
                {x: -16, turn: -120},
                {x: 16, turn: 120},
            ],
            around: [156, 84],
        },
    ]),
    FireworksScene: movingStage(3200, [
        {
            drawing: <Rays turns={[0, 90, 180, 270]} ray={colors.yellow400} spark={colors.green400} />,
            poses: [{size: 1.15, opacity: 0}, {size: 0.3, opacity: 0}, {size: 0.9}],
        },
        {
            drawing: <Rays turns={[45, 135, 225, 315]} ray={colors.pink400} spark={colors.blue400} />,
            poses: [{}, {size: 1.15, opacity: 0}, {size: 0.3, opacity: 0}],
        },
        {drawing: <TickBadge x={100} y={60} radius={17} />, poses: [{size: 0.9}, {size: 1.1}, {size: 0.95}]},
        {drawing: <Glint x={34} y={34} color={colors.tangerine400} size={9} />, poses: TWINKLE, around: [34, 34]},
        {drawing: <Glint x={168} y={86} color={colors.ice500} size={9} />, poses: TWINKLE, around: [168, 86]},
    ]),
    HandsScene: movingStage(4800, [
        {drawing: <Disc color={colors.green200} />},
        {
            drawing: (
                <>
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
                </>
            ),
            poses: [{x: -5, turn: -4}, {y: -3}, {x: 5, turn: 4}],
            around: [100, 90],
        },
        {drawing: <Glint x={30} y={30} color={colors.yellow400} size={9} />, poses: TWINKLE, around: [30, 30]},
        {drawing: <Glint x={170} y={24} color={colors.green400} size={7} />, poses: TWINKLE, around: [170, 24]},
    ]),
    PreferencesDJScene: movingStage(4000, [
        {drawing: <Rect x={30} y={52} width={140} height={54} rx={10} fill={colors.blue800} />},
        {
            drawing: <Vinyl x={68} color={colors.pink400} shine={colors.pink200} />,
            poses: [{turn: 90}, {turn: 60}, {turn: 180}, {turn: 140}, {turn: 270}],
            around: [68, 79],
        },
        {
            drawing: <Vinyl x={132} color={colors.yellow400} shine={colors.yellow200} />,
            poses: [{turn: 60}, {turn: 120}, {turn: 180}, {turn: 240}, {turn: 300}],
            around: [132, 79],
        },
        {drawing: <Path d="M94 64v30M106 64v30" stroke={colors.blue200} strokeWidth={4} strokeLinecap="round" />},
        {drawing: <Path d="M90 74h8" stroke={colors.green400} strokeWidth={7} strokeLinecap="round" />, poses: [{y: 12}, {y: 4}, {y: 14}]},
        {drawing: <Path d="M102 86h8" stroke={colors.green400} strokeWidth={7} strokeLinecap="round" />, poses: [{y: -14}, {y: -4}, {y: -10}]},
        {
            drawing: (
                <>
                    <Circle cx={100} cy={30} r={18} fill={colors.tangerine300} />
                    <Eyes x={100} y={30} />
                    <Path d="M80 30a20 20 0 0 1 40 0" {...PEN} strokeWidth={4.5} />
                    <Rect x={75} y={26} width={9} height={14} rx={4} fill={colors.green400} />
                    <Rect x={116} y={26} width={9} height={14} rx={4} fill={colors.green400} />
                </>
            ),
            poses: [{y: 3, turn: -5}, {}, {y: 3, turn: 5}, {}, {y: 3, turn: -5}, {}, {y: 3, turn: 5}],
            around: [100, 48],
        },
    ]),
    ReviewingBankInfoScene: movingStage(5600, [
        {
            drawing: (
                <>
                    <Disc color={colors.ice200} />
                    <Path d="m58 46 42-24 42 24v8H58v-8Z" fill={colors.green700} />
                    <Path d="M68 60v34M89 60v34M111 60v34M132 60v34" stroke={colors.green400} strokeWidth={9} />
                    <Path d="M56 100h88" stroke={colors.green700} strokeWidth={8} strokeLinecap="round" />
                </>
            ),
        },
        {
            drawing: (
                <>
                    <Circle cx={142} cy={78} r={17} fill={colors.ice100} stroke={INK} strokeWidth={5} />
                    <Path d="m155 91 12 12" {...PEN} strokeWidth={7} />
                </>
            ),
            poses: [
                {x: -36, y: 4},
                {x: -66, y: -14},
                {x: -40, y: -32},
            ],
        },
    ]),
    WorkspacePlanetScene: movingStage(6000, [
        {drawing: <Glint x={36} y={32} color={colors.yellow400} size={7} />, poses: TWINKLE, around: [36, 32]},
        {drawing: <Glint x={160} y={22} size={5} />, poses: TWINKLE, around: [160, 22]},
        {drawing: <Glint x={46} y={102} size={4} />, poses: TWINKLE, around: [46, 102]},
        {drawing: <Ring d="M40 66a60 15 0 0 1 120 0" color={colors.yellow600} />, poses: SWAYING_RING, around: [100, 66]},
        {
            drawing: (
                <>
                    <Rect x={86} y={12} width={28} height={32} rx={2} fill={colors.blue300} />
                    <Path d="M94 20h3M103 20h3M94 27h3M103 27h3" stroke={INK} strokeWidth={3} strokeLinecap="round" />
                    <Circle cx={100} cy={68} r={36} fill={colors.pink500} />
                    <Path d="M76 50c14 6 34 6 48 0M72 86c16 8 40 8 56 0" {...PEN} stroke={colors.pink600} strokeWidth={5} />
                </>
            ),
            poses: [{turn: -8}, {}, {turn: 8}],
            around: [100, 68],
        },
        {drawing: <Ring d="M40 66a60 15 0 0 0 120 0" color={colors.yellow400} />, poses: SWAYING_RING, around: [100, 66]},
    ]),
    GoodspireScene: movingStage(3000, [
        {drawing: <Ground />},
        {
            drawing: (
                <>
                    <Path d="M100 50c-9-16-34-12-34 7 0 18 22 29 34 40 12-11 34-22 34-40 0-19-25-23-34-7Z" fill={colors.red} />
                    <Path d="M78 56c2-5 6-7 10-7" {...PEN} stroke={colors.tangerine100} strokeWidth={5} />
                </>
            ),
            poses: [{}, {size: 1.08}, {}, {size: 1.08}],
            around: [100, 97],
        },
        {
            drawing: (
                <Path
                    d="M100 42V18M100 26c6 0 12-3 13-11-8 0-13 4-13 11ZM100 32c-6 0-12-3-13-11 8 0 13 4 13 11Z"
                    fill={colors.green400}
                    stroke={colors.green600}
                    strokeWidth={3}
                    strokeLinejoin="round"
                />
            ),
            poses: [{turn: -6}, {y: -4}, {turn: 6}, {y: -4}],
            around: [100, 42],
        },
    ]),
    SafeScene: movingStage(7000, [
        {
            drawing: (
                <>
                    <Ground />
                    <Path d="M62 104v8M138 104v8" {...PEN} strokeWidth={8} />
                    <Rect x={48} y={18} width={104} height={88} rx={10} fill={colors.ice800} />
                    <Rect x={58} y={28} width={84} height={68} rx={6} fill={INK} />
                    <Coin x={90} y={84} radius={11} />
                    <Coin x={112} y={84} radius={11} />
                    <Coin x={101} y={66} radius={11} />
                    <Path d="M48 42h-6M48 82h-6" {...PEN} strokeWidth={7} />
                </>
            ),
        },
        {
            drawing: (
                <>
                    <Rect x={58} y={28} width={84} height={68} rx={6} fill={colors.ice700} />
                    <SafeWheel />
                </>
            ),
            poses: [{}, {}, {breadth: 0.15}, {breadth: 0.15}, {}],
            around: [58, 62],
        },
        // The wheel that is turned hides the one on the door, and lets it go when the door opens.
        {
            drawing: <SafeWheel />,
            poses: [{turn: 180}, {turn: 180, opacity: 0}, {turn: 180, opacity: 0}, {turn: 180, opacity: 0}, {turn: 180}],
            around: [100, 62],
        },
    ]),
    MagicianScene: movingStage(4200, [
        {drawing: <Disc color={colors.blue100} />},
        {
            drawing: <Coin x={118} y={24} radius={9} />,
            poses: [
                {x: -40, y: 46, size: 0.4},
                {x: -40, y: 46, size: 0.4},
                {x: -24, y: -2},
            ],
            around: [118, 24],
        },
        {
            drawing: <Path d="M80 58c2-20 12-30 30-34" {...PEN} stroke={colors.green400} strokeDasharray="1 9" strokeWidth={5} />,
            poses: [{opacity: 0}, {opacity: 0}, {opacity: 0.5}],
        },
        {drawing: <TopHat x={48} y={62} />},
        {
            drawing: (
                <>
                    <Path d="m122 74 34-40" stroke={INK} strokeWidth={7} strokeLinecap="round" />
                    <Path d="m149 42 7-8" stroke={PAPER} strokeWidth={7} strokeLinecap="round" />
                    <Glint x={164} y={24} color={colors.yellow400} size={12} />
                </>
            ),
            poses: [{turn: -26}, {turn: -18}, {turn: 8}],
            around: [122, 74],
        },
    ]),
    UpdateScene: movingStage(3600, [
        {drawing: <Disc color={colors.blue100} />},
        {
            drawing: (
                <>
                    <Rect x={74} y={12} width={52} height={94} rx={10} fill={INK} />
                    <Rect x={80} y={20} width={40} height={74} rx={5} fill={colors.green100} />
                    <Circle cx={100} cy={57} r={14} fill={colors.green400} />
                </>
            ),
        },
        {
            drawing: <Path d="M100 50v13M94 58l6 6 6-6" {...PEN} />,
            poses: [
                {y: 8, opacity: 0},
                {y: -8, opacity: 0},
            ],
        },
        {
            drawing: <Path d="M48 48c6-12 10-16 18-20M152 72c-6 12-10 16-18 20" {...PEN} stroke={colors.blue400} strokeWidth={5} />,
            poses: [{turn: 14}, {turn: -10}],
        },
    ]),
    CoinScene: movingStage(3600, [
        {
            drawing: (
                <>
                    <Ground />
                    <Path d="M66 92v8c0 5 15 9 34 9s34-4 34-9v-8" fill={colors.yellow700} />
                    <Ellipse cx={100} cy={92} rx={34} ry={9} fill={colors.yellow300} />
                </>
            ),
        },
        {
            drawing: <Coin x={100} y={46} radius={32} color={colors.yellow300} rim={colors.yellow500} />,
            poses: [{}, {y: -6, breadth: 0.08}, {y: -8}, {y: -6, breadth: 0.08}],
            around: [100, 46],
        },
        {drawing: <Glint x={142} y={26} size={8} />, poses: TWINKLE, around: [142, 26]},
        {drawing: <Glint x={54} y={60} size={6} />, poses: TWINKLE, around: [54, 60]},
    ]),
    DeskScene: movingStage(3600, [
        {
            drawing: (
                <>
                    <Path d="M30 92h140M44 92v18M156 92v18" stroke={colors.tangerine300} strokeWidth={8} strokeLinecap="round" />
                    <Rect x={64} y={30} width={72} height={46} rx={6} fill={INK} />
                    <Rect x={70} y={36} width={60} height={34} rx={3} fill={colors.ice300} />
                    <Path d="m80 46 7 6-7 6" {...PEN} />
                    <Path d="M94 76h12v12H94z" fill={colors.blue200} />
                    <Path d="M146 88V74h12v14" fill={colors.red} />
                </>
            ),
        },
        {drawing: <Path d="M92 60h14" {...PEN} />, poses: [{opacity: 0}, {}, {opacity: 0}, {}, {opacity: 0}]},
        {
            drawing: (
                <Path
                    d="M44 88V70M44 74c-8 0-11-5-11-10 7 0 11 4 11 10ZM44 72c7 0 10-4 10-9-6 0-10 3-10 9Z"
                    fill={colors.green400}
                    stroke={colors.green500}
                    strokeWidth={2.5}
                />
            ),
            poses: [{turn: -7}, {}, {turn: 7}],
            around: [44, 88],
        },
    ]),
    PlaneScene: movingStage(5000, [
        {
            drawing: <Cloud x={18} y={72} scale={0.8} color={colors.ice200} />,
            poses: [
                {x: -40, opacity: 0},
                {x: 40, opacity: 0},
            ],
        },
        {drawing: <Cloud x={138} y={18} scale={0.7} color={colors.ice200} />, poses: [{x: -20}, {x: -60, opacity: 0}, {x: 30, opacity: 0}]},
        {
            drawing: (
                <>
                    <Path d="M156 34 42 66l30 14 8 24 16-17 26 13 34-66Z" fill={colors.blue400} />
                    <Path d="M156 34 72 80l8 24 16-17-8-4 68-49Z" fill={colors.blue600} />
                    <Path d="M30 92c-8 4-14 10-18 16" {...PEN} stroke={colors.blue200} strokeDasharray="1 9" strokeWidth={4} />
                </>
            ),
            poses: [
                {x: 6, y: -5, turn: -4},
                {x: 2, y: 2, turn: 2},
                {x: -4, y: 4, turn: 4},
            ],
        },
    ]),
    GenericEmptyStateScene: movingStage(5000, [
        {drawing: <Ground />},
        {
            drawing: <Sheet x={46} y={30} width={44} height={58} turn={-10} lines={[20, 26, 14]} color={colors.ice100} lineColor={colors.ice500} />,
            poses: [
                {x: 20, turn: 8},
                {x: 20, turn: 8},
                {x: -4, turn: -4},
            ],
            around: [68, 88],
        },
        {
            drawing: <Sheet x={110} y={30} width={44} height={58} turn={10} lines={[20, 26, 14]} color={colors.pink100} lineColor={colors.pink400} />,
            poses: [
                {x: -20, turn: -8},
                {x: -20, turn: -8},
                {x: 4, turn: 4},
            ],
            around: [132, 88],
        },
        {drawing: <ReceiptShape x={80} y={30} color={colors.green100} accent={colors.green500} />, poses: [{}, {}, {y: -4}]},
        {
            drawing: <Glint x={100} y={14} color={colors.yellow400} size={8} />,
            poses: [{size: 0, opacity: 0}, {size: 0, opacity: 0}, {size: 1.3}],
            around: [100, 14],
        },
    ]),
    TripsEmptyStateScene: movingStage(5000, [
        {drawing: <Disc color={colors.yellow100} />},
        {
            drawing: (
                <>
                    <Path d="M76 34V24a6 6 0 0 1 6-6h20a6 6 0 0 1 6 6v10" {...PEN} strokeWidth={6} />
                    <Rect x={50} y={34} width={84} height={66} rx={10} fill={colors.tangerine400} />
                    <Path d="M68 34v66M116 34v66" stroke={colors.tangerine600} strokeWidth={7} />
                    <Circle cx={92} cy={66} r={12} fill={colors.yellow400} />
                    <Wheel x={66} y={104} radius={6} />
                    <Wheel x={118} y={104} radius={6} />
                </>
            ),
            poses: [{x: 3}, {x: 3, turn: 4}, {x: -3}],
            around: [118, 110],
        },
        {
            drawing: <Path d="M178 34 148 44l8 5 2 9 5-5 8 4 7-23Z" fill={colors.blue400} />,
            poses: [
                {x: 24, y: -26, opacity: 0},
                {x: -60, y: 24, opacity: 0},
            ],
        },
    ]),
    BankVaultScene: movingStage(5600, [
        {
            drawing: (
                <>
                    <Ground />
                    <Rect x={52} y={14} width={96} height={92} rx={12} fill={colors.productDark600} />
                    <Circle cx={100} cy={60} r={36} fill={colors.productLight500} />
                    <Circle cx={100} cy={60} r={27} fill={colors.productLight300} />
                </>
            ),
        },
        {
            drawing: (
                <>
                    {[0, 60, 120].map((turn) => (
                        <Path key={turn} d="M100 42v36" {...PEN} strokeWidth={5} transform={`rotate(${turn} 100 60)`} />
                    ))}
                    <Circle cx={100} cy={60} r={8} fill={colors.green400} />
                </>
            ),
            poses: [{turn: 120}, {turn: 120}, {turn: -60}, {turn: -60}],
        },
        {drawing: <Coin x={160} y={96} radius={11} />, poses: [{}, {y: -14}, {}, {}]},
        {drawing: <Coin x={176} y={100} radius={8} />, poses: [{}, {}, {y: -12}, {}]},
    ]),
} as const;
