import {Animated} from 'react-native';

const ARRIVED = new Animated.Value(1);

/** The system moves the cards itself and doesn't tell how far they are, so what goes along with them is there from the start. */
export function useCardProgress(): Animated.Value {
    return ARRIVED;
}
