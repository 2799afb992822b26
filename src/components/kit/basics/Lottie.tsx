import type {Ref} from 'react';
import {useEffect, useState} from 'react';
import {Platform, type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import Animated, {cancelAnimation, Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useMemoizedLazyAsset} from '@/hooks/look/useLazyAsset';
import {type LottieAnimation, loadIllustration} from '@/styles';

const HALF_CYCLE_MS = 2400;
const LIFT = 6;

export type LottieProps = {
    source: LottieAnimation;
    autoPlay?: boolean;
    loop?: boolean;
    /** Leaves the first moments to what people are doing, such as the opening of the screen. */
    shouldLoadAfterInteractions?: boolean;
    style?: StyleProp<ViewStyle>;
    /** Counts in the browser only. */
    webStyle?: StyleProp<ViewStyle>;
    ref?: Ref<ViewInstance>;
    testID?: string;
};

/** Plays an entry of `LottieAnimations`: a scene that breathes slowly, or stands still for those who asked for less motion. */
export function Lottie({source, autoPlay = true, loop = true, shouldLoadAfterInteractions = false, style, webStyle, testID, ref}: LottieProps) {
    const [isReady, setIsReady] = useState(!shouldLoadAfterInteractions);
    useEffect(() => (shouldLoadAfterInteractions ? runAfterInteractions(() => setIsReady(true)) : undefined), [shouldLoadAfterInteractions]);

    return (
        <View
            ref={ref}
            aria-hidden
            style={[
                {width: '100%', aspectRatio: source.w / source.h, alignItems: 'center', justifyContent: 'center', backgroundColor: source.backgroundColor},
                style,
                Platform.OS === 'web' && webStyle,
            ]}
            testID={testID}
        >
            {isReady && <BreathingScene key={source.file} name={source.file} isPlaying={autoPlay} isLooping={loop} />}
        </View>
    );
}

function BreathingScene({name, isPlaying, isLooping}: {name: LottieAnimation['file']; isPlaying: boolean; isLooping: boolean}) {
    const {asset: Scene} = useMemoizedLazyAsset(() => loadIllustration(name));
    const phase = useSharedValue(0);

    useEffect(() => {
        if (isPlaying) {
            const rise = withTiming(1, {duration: HALF_CYCLE_MS, easing: Easing.inOut(Easing.sin), reduceMotion: ReduceMotion.System});
            phase.set(withRepeat(rise, isLooping ? -1 : 2, true, undefined, ReduceMotion.System));
        }
        return () => cancelAnimation(phase);
    }, [isPlaying, isLooping, phase]);

    const motion = useAnimatedStyle(() => ({transform: [{translateY: LIFT / 2 - LIFT * phase.get()}, {rotate: `${-1.2 + 2.4 * phase.get()}deg`}]}));

    return <Animated.View style={[{width: '86%', height: '86%'}, motion]}>{!!Scene && <Scene width="100%" height="100%" />}</Animated.View>;
}
