/*
 * Draws a decorative SVG that fills its parent. It is hidden from screen readers and lets touches
 * through, so it can't get in the way of the content. Parents should render it before their other
 * children, which then paint on top of it.
 */
import {StyleSheet, View} from 'react-native';
import {Circle, Defs, Path, RadialGradient, Rect, Stop, Svg} from 'react-native-svg';
import {colors} from '@/styles';

/** Behind the hero: a light from above and the lines of a ledger that rise like hills. */
export function SignInBackground() {
    // The slice setting scales the 800 by 900 drawing until it covers the box, and xMidYMax keeps
    // the bottom edge and the horizontal middle. A box of 800 by 450 thus loses the upper 450
    // units and keeps the hills. The stroked path repeats both hill tops 28 units lower, from 770
    // and 834 instead of 742 and 806.
    return (
        <View aria-hidden style={[StyleSheet.absoluteFill, {overflow: 'hidden', pointerEvents: 'none'}]}>
            <Svg width="100%" height="100%" viewBox="0 0 800 900" preserveAspectRatio="xMidYMax slice" fill="none">
                <Defs>
                    <RadialGradient id="signInLight" cx="50%" cy="38%" r="62%">
                        <Stop offset="0" stopColor={colors.green600} stopOpacity={0.55} />
                        <Stop offset="1" stopColor={colors.green800} stopOpacity={0} />
                    </RadialGradient>
                </Defs>
                <Rect width={800} height={900} fill="url(#signInLight)" />
                <Path d="M0 742c150-72 284-70 424-16s250 44 376-30v204H0V742Z" fill={colors.green700} opacity={0.5} />
                <Path d="M0 806c120-44 262-48 392-12s268 32 408-34v140H0v-94Z" fill={colors.green700} opacity={0.75} />
                <Path
                    d="M0 770c150-72 284-70 424-16s250 44 376-30M0 834c120-44 262-48 392-12s268 32 408-34"
                    stroke={colors.green500}
                    strokeWidth={1.5}
                    opacity={0.35}
                />
                <Circle cx={108} cy={168} r={5} fill={colors.yellow400} opacity={0.8} />
                <Circle cx={694} cy={122} r={7} fill={colors.green300} opacity={0.6} />
                <Circle cx={724} cy={560} r={4} fill={colors.pink300} opacity={0.8} />
                <Circle cx={76} cy={574} r={6} fill={colors.ice400} opacity={0.5} />
            </Svg>
        </View>
    );
}
