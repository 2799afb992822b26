/*
 * Draws a submit button that gives way to a confirmation step while the submitting animation runs.
 * The button records its own width on layout, and the step takes that as its minimum width, so the
 * row does not shrink at the swap. onPress is not passed to the step.
 */
import {useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {Button, type ButtonProps} from '@/components/kit/buttons/Button';
import {ConfirmedStep} from '@/components/payments/SettlementButton';
import {useLocalize} from '@/hooks/look/useLocalize';

type AnimatedSubmitButtonProps = Pick<ButtonProps, 'isDisabled' | 'sentryLabel' | 'shouldStayNormalOnDisable' | 'success' | 'text'> & {
    onPress: () => void;
    isSubmittingAnimationRunning: boolean;
    onAnimationFinish: () => void;
    /** Another button comes after it. */
    isFollowed?: boolean;
    style?: StyleProp<ViewStyle>;
};

export function AnimatedSubmitButton({isSubmittingAnimationRunning, onAnimationFinish, isFollowed = false, ...button}: AnimatedSubmitButtonProps) {
    const {translate} = useLocalize();
    // Stays 0 until the button has been laid out once, so a step drawn before that has no minimum
    // width.
    const [width, setWidth] = useState(0);
    if (isSubmittingAnimationRunning) {
        return (
            <ConfirmedStep text={translate('common.submitted')} isFollowed={isFollowed} onFinish={onAnimationFinish} minWidth={width} style={button.style} />
        );
    }
    // The defaults stand before the spread so that a caller can override success and text.
    // onLayout stands after it, since the width must be recorded in any case.
    return <Button success text={translate('common.submit')} {...button} onLayout={(event) => setWidth(event.nativeEvent.layout.width)} />;
}
