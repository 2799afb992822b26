/*
 * Swaps the settlement button for a confirmation while a payment or approval is being announced.
 * The resting button reports its width at layout, and the confirmation takes that as its minimum.
 * The confirmation calls onAnimationFinish when its time is up, but the button comes back only
 * once the parent has cleared both flags.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {useLocalize} from '@/hooks/look/useLocalize';
import {ConfirmedStep, STEP_BUTTON_GAP} from './ConfirmedStep';
import {SettlementButton} from './SettlementButton';
import type {SettlementButtonProps} from './types';

type AnimatedSettlementButtonProps = SettlementButtonProps & {
    isPaidAnimationRunning: boolean;
    isApprovedAnimationRunning: boolean;
    onAnimationFinish: () => void;
    shouldAddTopMargin?: boolean;
    canIOUBePaid: boolean;
};

/** Says "Approved" or "Payment complete" in its own place, and then folds away, unless there is something to pay. */
export function AnimatedSettlementButton({
    isPaidAnimationRunning,
    isApprovedAnimationRunning,
    onAnimationFinish,
    shouldAddTopMargin = false,
    canIOUBePaid,
    wrapperStyle,
    ...button
}: AnimatedSettlementButtonProps) {
    const {translate} = useLocalize();
    // Kept here and not in the view, so it outlives the swap. It is 0 until a first layout.
    const [width, setWidth] = useState(0);

    // If both flags are set, the payment is what gets announced.
    if (isPaidAnimationRunning || isApprovedAnimationRunning) {
        return (
            <ConfirmedStep
                text={translate(isPaidAnimationRunning ? 'reportHeader.paymentComplete' : 'iou.approved')}
                isFollowed={canIOUBePaid}
                onFinish={onAnimationFinish}
                minWidth={width}
                shouldAddTopMargin={shouldAddTopMargin}
                style={wrapperStyle}
            />
        );
    }
    return (
        <View style={[wrapperStyle, shouldAddTopMargin && {marginTop: STEP_BUTTON_GAP}]} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
            <SettlementButton {...button} />
        </View>
    );
}
