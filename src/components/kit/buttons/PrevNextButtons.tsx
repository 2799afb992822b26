/*
 * Draws two arrow buttons side by side, one back and one forward, from a single arrow component
 * and a single icon. The caller steers them through the handlers alone: a missing handler leaves
 * its arrow in place, but faded and unpressable, so the pair keeps its layout at either end of a
 * list.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

/**
 * A horizontal scale of -1 flips the right arrow to point left, so no second icon is needed.
 */
const MIRRORED = {transform: [{scaleX: -1}]};

type PrevNextButtonsProps = {
    previousLabel: string;
    nextLabel: string;
    /** Without it the arrow is disabled. */
    onPrevious?: () => void;
    onNext?: () => void;
};

/**
 * `onPress` decides both `disabled` and the faded style, so the two can't disagree.
 */
function Arrow({pointsBack = false, label, onPress}: {pointsBack?: boolean; label: string; onPress?: () => void}) {
    const styles = useThemeStyles();
    return (
        <PressableWithFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={label}
            disabled={!onPress}
            shouldUseAutoHitSlop
            style={[styles.pagingArrow, !onPress && styles.buttonOpacityDisabled]}
            onPress={() => onPress?.()}
        >
            <View style={pointsBack && MIRRORED}>
                <Icon small src={LedgerraIcons.ArrowRight} />
            </View>
        </PressableWithFeedback>
    );
}

export function PrevNextButtons({previousLabel, nextLabel, onPrevious, onNext}: PrevNextButtonsProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.gap3]}>
            <Arrow pointsBack label={previousLabel} onPress={onPrevious} />
            <Arrow label={nextLabel} onPress={onNext} />
        </View>
    );
}
