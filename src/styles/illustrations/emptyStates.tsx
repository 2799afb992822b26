import {Circle, Path, Rect} from 'react-native-svg';
import {colors} from '../colors';
import {INK, PAPER, PEN, scene} from './kit';

/** Pictures that are looked up among the icons, so they travel with those and not with the other illustrations. */
export const emptyStateIllustrations = {
    EmptyStateSpyPigeon: scene(
        colors.productLight400,
        <>
            <Path d="M54 92v8M66 92v8" {...PEN} stroke={colors.tangerine400} />
            <Path d="M38 78c0-14 4-20 6-30 2-12 8-18 17-18s16 7 16 17c0 16 6 18 6 30 0 10-9 17-22 17s-23-6-23-16Z" fill={colors.blue300} />
            <Path d="M66 62c10 2 16 8 17 17 1 6-5 10-11 9-8-2-12-12-6-26Z" fill={colors.blue500} />
            <Path d="M76 47l10 3-9 5-1-8Z" fill={colors.tangerine400} />
            <Path d="M40 32h44" stroke={INK} strokeWidth={5} strokeLinecap="round" />
            <Path d="M48 32c0-9 5-14 13-14s13 5 13 14H48Z" fill={INK} />
            <Rect x={55} y={41} width={20} height={8} rx={4} fill={INK} />
            <Circle cx={65} cy={45} r={2} fill={PAPER} />
        </>,
    ),
    EmptyStateRoutePending: scene(
        colors.productLight400,
        <>
            <Path d="M36 88c20 4 30-6 22-16s4-20 24-18" {...PEN} strokeDasharray="1 9" strokeWidth={4.5} />
            <Circle cx={36} cy={88} r={7} fill={colors.green600} />
            <Path d="M84 22c9 0 16 7 16 16 0 11-16 24-16 24S68 49 68 38c0-9 7-16 16-16Z" fill={colors.red} />
            <Circle cx={84} cy={38} r={6} fill={PAPER} />
        </>,
    ),
} as const;
