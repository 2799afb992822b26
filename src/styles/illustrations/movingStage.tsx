import {type ReactNode, useContext, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {G, Svg} from 'react-native-svg';
import {SceneMotion} from '../contexts';
import type {VectorAsset} from '../icons/types';

const WIDTH = 200;
const HEIGHT = 120;
const MIDDLE = [WIDTH / 2, HEIGHT / 2] as const;

/** How a part stands for a moment, compared with the picture at rest. Lengths are those of the drawing. */
type Pose = {
    x?: number;
    y?: number;
    turn?: number;
    size?: number;
    /** Turns a flat thing away from who looks at it: 0 shows its edge. */
    breadth?: number;
    opacity?: number;
};

export type Part = {
    drawing: ReactNode;
    /** What happens between two moments of rest, in equal steps. A part without poses stands still. */
    poses?: readonly Pose[];
    /** The point that it turns and grows around. */
    around?: readonly [number, number];
};

const REST: Pose = {};

/** A wide stage without a disc: the section or page behind it has a colour of its own. Each part that moves has a layer. */
export function movingStage(roundMs: number, parts: readonly Part[]): VectorAsset {
    return ({width = WIDTH, height = HEIGHT, style, testID}) => {
        const motion = useContext(SceneMotion);
        const [size, setSize] = useState<{width: number; height: number}>();
        if (!motion) {
            return (
                <Svg width={width} height={height} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} fill="none" style={style} testID={testID}>
                    {parts.map(({drawing}, index) => (
                        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a scene never change places
                        <G key={index}>{drawing}</G>
                    ))}
                </Svg>
            );
        }
        return (
            <View style={[{width, height} as object, style]} testID={testID} onLayout={({nativeEvent: {layout}}) => setSize(layout)}>
                {parts.map(({drawing, poses, around}, index) => (
                    <Animated.View
                        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a scene never change places
                        key={index}
                        style={[
                            StyleSheet.absoluteFill,
                            !!poses &&
                                !!size && {
                                    ...buildMotion(poses, around, size),
                                    animationDuration: roundMs,
                                    animationIterationCount: motion === 'once' ? 1 : 'infinite',
                                    animationTimingFunction: 'ease-in-out',
                                },
                        ]}
                    >
                        <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`} fill="none">
                            {drawing}
                        </Svg>
                    </Animated.View>
                ))}
            </View>
        );
    };
}

/** A view is as large as the drawing or larger, with the drawing in its middle. */
function buildMotion(poses: readonly Pose[], [pivotX, pivotY]: readonly [number, number] = MIDDLE, {width, height}: {width: number; height: number}) {
    const scale = Math.min(width / WIDTH, height / HEIGHT);
    const moments = [REST, ...poses, REST].map(({x = 0, y = 0, turn = 0, size = 1, breadth = 1, opacity = 1}, index) => [
        `${(100 * index) / (poses.length + 1)}%`,
        {opacity, transform: [{translateX: x * scale}, {translateY: y * scale}, {rotate: `${turn}deg`}, {scaleX: size * breadth}, {scaleY: size}]},
    ]);
    return {
        animationName: Object.fromEntries(moments),
        transformOrigin: `${width / 2 + (pivotX - MIDDLE[0]) * scale}px ${height / 2 + (pivotY - MIDDLE[1]) * scale}px`,
    };
}
