import {use, useEffect} from 'react';
import {ProductTrainingContext, type ProductTrainingTooltipName} from '@/hooks/account/ProductTrainingContext';
import {KeyboardStateContext} from '@/hooks/layout/useKeyboardState';
import {SidePanelContext} from '@/hooks/overlays/useSidePanel';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isProductTrainingElementDismissed} from '@/libs/model/UserUtils';
import {TrainingBubble} from './TrainingBubble';
import {TRAINING_TOOLTIP_TABLE} from './tooltips';

type Handlers = {
    /** The bubble's action button was pressed. */
    onConfirm?: () => void;
};

/**
 * A one-time hint for a control. Hand the first two members to an `EducationalTooltip` around it, and call the third when the control is used.
 *
 * @param isWanted false while the control is not in sight, or is not the one that the hint is about
 */
export function useProductTrainingContext(name: ProductTrainingTooltipName, isWanted = true, {onConfirm}: Handlers = {}) {
    const {shouldRenderTooltip, registerTooltip, unregisterTooltip} = use(ProductTrainingContext);
    // Most rows of a list want no hint, and need not be drawn again when the help panel moves.
    const isInSight = isWanted && !use(SidePanelContext).shouldHideToolTip && !use(KeyboardStateContext).isKeyboardShown;

    useEffect(() => {
        if (!isInSight) {
            return;
        }
        registerTooltip(name);
        return () => unregisterTooltip(name);
    }, [name, isInSight, registerTooltip, unregisterTooltip]);

    const isShown = isInSight && shouldRenderTooltip(name);
    const isOpen = () => isShown && !isProductTrainingElementDismissed(name, Korund.get(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING));

    /** Does nothing for a hint that isn't shown: it is kept for a time when it can be. */
    const hide = useStableCallback((isDismissedUsingCloseButton: boolean = false) => {
        if (isOpen()) {
            TRAINING_TOOLTIP_TABLE[name].onHideTooltip(isDismissedUsingCloseButton);
        }
    });
    const confirm = useStableCallback(() => {
        if (isOpen()) {
            hide();
            onConfirm?.();
        }
    });

    return {
        shouldShowProductTrainingTooltip: isShown,
        renderProductTrainingTooltip: () => <TrainingBubble name={name} onClose={() => hide(true)} onConfirm={confirm} />,
        hideProductTrainingTooltip: hide,
    };
}
