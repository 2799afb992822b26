/*
 * Keeps the state of a crop: picture size, offset, zoom and rotation as shared values, window and
 * track size as React state. Drags of the picture go to updateImageOffset; the knob, taps on the
 * track and arrow keys go to zoomTo, which scales the offset and passes it on to updateImageOffset
 * as well. A new imageUri puts the picture back to its start before the real size is loaded, and
 * isImageReady stays false until then.
 */
import {useEffect, useState} from 'react';
import {Gesture} from 'react-native-gesture-handler';
import {useSharedValue} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {clamp} from '@/common/NumberUtils';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {getSize} from '@/platform/pictures';
import {getMaxOffset, newScaleValue, rescaleOffset} from './cropMath';

const {INITIAL_SIZE, MIN_SCALE} = CONST.AVATAR_CROP_MODAL;
const QUARTER_TURN = 90;
/** Of the track, for one press of an arrow key. */
const KEY_STEP = 0.05;

/** Where the picture lies under the crop window, and what moves it there. */
export function useCropValues(imageUri: string) {
    const originalImageWidth = useSharedValue<number>(INITIAL_SIZE);
    const originalImageHeight = useSharedValue<number>(INITIAL_SIZE);
    const translateX = useSharedValue(0);
    const translateY = useSharedValue(0);
    const scale = useSharedValue<number>(MIN_SCALE);
    const rotation = useSharedValue(0);
    const translateSlider = useSharedValue(0);
    // Off while the knob is held, so that trackGesture passes over a tap that ends meanwhile.
    const isPressableEnabled = useSharedValue(true);
    const [imageContainerSize, setImageContainerSize] = useState<number>(INITIAL_SIZE);
    const [sliderContainerSize, setSliderContainerSize] = useState<number>(INITIAL_SIZE);
    const [isImageReady, setIsImageReady] = useState(false);

    const getImage = () => {
        'worklet';
        return {width: originalImageWidth.get(), height: originalImageHeight.get()};
    };

    // Offsets count from the middle, so the limits lie evenly on both sides. For 1200 by 800 in a
    // window of 200 at scale 1 they are 50 and 0, and (80, 10) becomes (50, 0).
    const updateImageOffset = (offsetX: number, offsetY: number) => {
        'worklet';
        const {x, y} = getMaxOffset(getImage(), imageContainerSize, scale.get());
        translateX.set(clamp(offsetX, -x, x));
        translateY.set(clamp(offsetY, -y, y));
    };

    // With a zoom range from 1 to 10, position 75 on a track of 300 gives scale 3.25. The ratio is
    // taken before the scale is overwritten. The offset grows by it, which keeps the same spot in
    // the middle of the window until an edge is reached.
    const zoomTo = (sliderPosition: number) => {
        'worklet';
        const position = clamp(sliderPosition, 0, sliderContainerSize);
        const nextScale = newScaleValue(position, sliderContainerSize);
        const ratio = nextScale / scale.get();
        scale.set(nextScale);
        translateSlider.set(position);
        updateImageOffset(translateX.get() * ratio, translateY.get() * ratio);
    };

    const reset = useStableCallback(() => {
        originalImageWidth.set(INITIAL_SIZE);
        originalImageHeight.set(INITIAL_SIZE);
        translateX.set(0);
        translateY.set(0);
        scale.set(MIN_SCALE);
        rotation.set(0);
        translateSlider.set(0);
        setIsImageReady(false);
    });

    useEffect(() => {
        if (!imageUri) {
            return;
        }
        // Turns false when imageUri changes or the component goes away, so that a slow answer for
        // an earlier picture cannot overwrite the size of the next.
        let isCurrent = true;
        reset();
        getSize(imageUri).then(
            ({width, height, rotation: storedRotation}) => {
                if (!isCurrent) {
                    return;
                }
                // The size comes without its rotation applied: 4000 by 3000 with 90 is seen as
                // 3000 by 4000.
                const isLyingDown = storedRotation === 90 || storedRotation === 270;
                originalImageWidth.set(isLyingDown ? height : width);
                originalImageHeight.set(isLyingDown ? width : height);
                setIsImageReady(true);
            },
            // Without a size there is nothing to crop, and the button stays off.
            () => {},
        );
        return () => {
            isCurrent = false;
        };
    }, [imageUri, reset, originalImageWidth, originalImageHeight]);

    const resizeContainer = (size: number) => {
        if (size <= 0 || size === imageContainerSize) {
            return;
        }
        // The offset keeps its share of the limit: 50 of 50 in a window of 200 becomes 100 of 100
        // in one of 400.
        const previous = getMaxOffset(getImage(), imageContainerSize, scale.get());
        const next = getMaxOffset(getImage(), size, scale.get());
        translateX.set(rescaleOffset(translateX.get(), previous.x, next.x));
        translateY.set(rescaleOffset(translateY.get(), previous.y, next.y));
        setImageContainerSize(size);
    };

    // Keeps the knob's share of the track, so the scale can stay as it is: 75 of 300 becomes 100
    // of 400.
    const resizeSlider = (size: number) => {
        if (size > 0 && size !== sliderContainerSize) {
            translateSlider.set((translateSlider.get() / sliderContainerSize) * size);
            setSliderContainerSize(size);
        }
    };

    /** A quarter to the left. What was in the middle of the window stays there. */
    const rotate = () => {
        const {width, height} = getImage();
        const [x, y] = [translateX.get(), translateY.get()];
        // Not wrapped at a full turn: five presses give -450, which getCropSteps brings to -90.
        rotation.set(rotation.get() - QUARTER_TURN);
        originalImageWidth.set(height);
        originalImageHeight.set(width);
        // A quarter to the left takes right to up, so an offset of (30, 0) becomes (0, -30).
        updateImageOffset(y, -x);
    };

    const panGesture = Gesture.Pan().onChange((event) => {
        updateImageOffset(translateX.get() + event.changeX, translateY.get() + event.changeY);
    });

    const gestureCallbacks = {
        onBegin: () => {
            'worklet';
            isPressableEnabled.set(false);
        },
        onChange: ({changeX}: {changeX: number}) => {
            'worklet';
            // changeX is the move since the last event. As the stored position is already clamped,
            // a knob dragged past the end follows at once when the finger turns back.
            zoomTo(translateSlider.get() + changeX);
        },
        onFinalize: () => {
            'worklet';
            isPressableEnabled.set(true);
        },
    };

    // No plain press: in a browser the toolkit gives that up when the slider takes the focus from the panel around it.
    const trackGesture = Gesture.Tap().onEnd(({x}) => {
        if (x && isPressableEnabled.get()) {
            zoomTo(x);
        }
    });
    const stepSlider = (direction: 1 | -1) => zoomTo(translateSlider.get() + direction * KEY_STEP * sliderContainerSize);

    return {
        values: {originalImageWidth, originalImageHeight, translateX, translateY, scale, rotation},
        translateSlider,
        imageContainerSize,
        isImageReady,
        panGesture,
        gestureCallbacks,
        resizeContainer,
        resizeSlider,
        rotate,
        trackGesture,
        stepSlider,
        // Reads the shared values when called, not while rendering, and gives them in the shape
        // that getCropSteps takes.
        getCrop: () => ({
            image: getImage(),
            containerSize: imageContainerSize,
            scale: scale.get(),
            offset: {x: translateX.get(), y: translateY.get()},
            rotation: rotation.get(),
        }),
    };
}
