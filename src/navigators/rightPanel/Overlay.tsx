import {Animated, StyleSheet} from 'react-native';
import {CONST} from '@/CONST';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {StyleVariables} from '@/styles';

type OverlayProps = {
    /** From 0, not there, to 1. */
    progress: Animated.Value | Animated.AnimatedInterpolation<number>;
    /** How far from the window's right edge the layer ends. */
    positionRightValue?: Animated.Value | Animated.AnimatedAddition | number;
    /** How far the layer reaches beyond the left edge, for where it slides along with a panel. */
    overhang?: number;
    onPress: () => void;
};

/** Dims what lies beside a panel. A press on it closes the panel. */
export function Overlay({progress, positionRightValue = 0, overhang = 0, onPress}: OverlayProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    const opacity = Animated.multiply(progress, StyleVariables.overlayOpacity);
    return (
        <Animated.View style={[StyleSheet.absoluteFill, {left: -overhang, right: positionRightValue, backgroundColor: theme.overlay, opacity}]}>
            <PressableWithoutFeedback
                style={StyleSheet.absoluteFill}
                onPress={onPress}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.close')}
                tabIndex={-1}
            />
        </Animated.View>
    );
}
