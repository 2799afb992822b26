import type {ContextType, Ref} from 'react';
import {useEffect, useState} from 'react';
import {Platform, type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useMemoizedLazyAsset} from '@/hooks/look/useLazyAsset';
import {type LottieAnimation, loadIllustration, SceneMotion} from '@/styles';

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

/** Plays an entry of `LottieAnimations`: a scene that moves as what it shows, or stands still for those who asked for less motion. */
export function Lottie({source, autoPlay = true, loop = true, shouldLoadAfterInteractions = false, style, webStyle, testID, ref}: LottieProps) {
    const isStill = useReducedMotion() || !autoPlay;
    const motion = isStill ? undefined : loop ? 'endless' : 'once';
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
            {isReady && <MovingScene key={source.file} name={source.file} motion={motion} />}
        </View>
    );
}

function MovingScene({name, motion}: {name: LottieAnimation['file']; motion: ContextType<typeof SceneMotion>}) {
    const {asset: Scene} = useMemoizedLazyAsset(() => loadIllustration(name));
    return (
        <View style={{width: '86%', height: '86%'}}>
            <SceneMotion value={motion}>{!!Scene && <Scene width="100%" height="100%" />}</SceneMotion>
        </View>
    );
}
