import {SensorType, useAnimatedSensor, useAnimatedStyle, useReducedMotion, useSharedValue, withSpring} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {clamp} from '@/common/NumberUtils';

const MAX_OFFSET_X = 30;
const MAX_OFFSET_Y = 20;
/** The picture is larger than its place, so that no edge shows while it moves. */
const SCALE = 1.15;

/** Follows the turning of the phone, a little and never far. */
export function useDriftStyle(isEnabled: boolean) {
    const isMotionReduced = useReducedMotion();
    const {sensor} = useAnimatedSensor(SensorType.GYROSCOPE);
    const offsetX = useSharedValue(0);
    const offsetY = useSharedValue(0);

    return useAnimatedStyle(() => {
        if (!isEnabled || isMotionReduced) {
            return {};
        }
        const {x, y} = sensor.get();
        offsetX.set(clamp(offsetX.get() + y * CONST.ANIMATION_GYROSCOPE_VALUE, -MAX_OFFSET_X, MAX_OFFSET_X));
        offsetY.set(clamp(offsetY.get() - x * CONST.ANIMATION_GYROSCOPE_VALUE, -MAX_OFFSET_Y, MAX_OFFSET_Y));
        return {
            transform: [{translateX: withSpring(offsetX.get())}, {translateY: withSpring(offsetY.get(), {overshootClamping: true})}, {scale: SCALE}],
        };
    }, [isEnabled, isMotionReduced]);
}
