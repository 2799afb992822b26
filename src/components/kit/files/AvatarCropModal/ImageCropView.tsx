/*
 * Draws the picture inside a square crop window, dims what falls outside the mask and hands drags
 * to the pan gesture it is given. It holds no crop state: the shared values come in from the
 * parent, and an animated style turns them into a transform, so a moving finger needs no React
 * render. Nothing here limits the offset; that is up to whoever writes the values.
 */
import {Image, StyleSheet, View} from 'react-native';
import {type Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const FILL = {width: '100%', height: '100%'} as const;

export type CropValues = {
    originalImageWidth: SharedValue<number>;
    originalImageHeight: SharedValue<number>;
    /** How far the picture's middle is from that of the window. */
    translateX: SharedValue<number>;
    translateY: SharedValue<number>;
    scale: SharedValue<number>;
    rotation: SharedValue<number>;
};

type ImageCropViewProps = CropValues & {
    imageUri: string;
    /** Side of the square window. */
    containerSize: number;
    panGesture: ReturnType<typeof Gesture.Pan>;
    /** Corners of the part that is kept in sight. */
    maskRadius: number;
};

/** The picture under its window. What will be cut off is dimmed. */
export function ImageCropView({
    imageUri,
    containerSize,
    panGesture,
    maskRadius,
    originalImageWidth,
    originalImageHeight,
    translateX,
    translateY,
    scale,
    rotation,
}: ImageCropViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();

    // The contain mode fits the longer side, so the aspect ratio is multiplied in to make the
    // shorter side fill the window. At scale 1, 1200 by 800 in a window of 200 is drawn as 300 by
    // 200, the same as getDisplayedImageSize gives. The moves stand first in the list, which keeps
    // them in window units whatever the scale and rotation.
    const imageStyle = useAnimatedStyle(() => {
        const [width, height] = [originalImageWidth.get(), originalImageHeight.get()];
        const aspectRatio = Math.max(width, height) / Math.min(width, height);
        return {
            transform: [{translateX: translateX.get()}, {translateY: translateY.get()}, {scale: scale.get() * aspectRatio}, {rotate: `${rotation.get()}deg`}],
        };
    });

    // The bordered view lets touches through to the picture. Its shadow spreads by a whole
    // containerSize, and overflowHidden cuts that off at the window's edge.
    return (
        <GestureDetector gesture={panGesture}>
            <View
                style={[{width: containerSize, height: containerSize}, styles.overflowHidden, styles.br4, styles.highlightBG, styles.cursorGrab]}
                testID="avatar-crop-area"
            >
                <Animated.View style={[FILL, imageStyle]}>
                    <Image source={{uri: imageUri}} resizeMode="contain" style={FILL} />
                </Animated.View>
                <View
                    style={[
                        StyleSheet.absoluteFill,
                        styles.pointerEventsNone,
                        {
                            borderRadius: maskRadius,
                            boxShadow: `0px 0px 0px ${containerSize}px ${theme.overlay}99`,
                            borderWidth: 2,
                            borderColor: theme.textLight,
                        },
                    ]}
                />
            </View>
        </GestureDetector>
    );
}
