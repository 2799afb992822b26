/*
 * Shows a label with the chosen value and opens a popover with the caller's choices. A press
 * measures the button and then shows the popover; it closes through the popover itself, through
 * the callback handed to the choices, or when the stored modal state reports an interruption. The
 * chosen value stays with the caller, and only the open state and the position live here.
 */
import {type ComponentType, useEffect, useRef, useState} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {CaretWrapper} from '@/components/kit/buttons/CaretWrapper';
import {PopoverWithMeasuredContent} from '@/components/kit/overlays/Popover';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {joinByColon} from '@/libs/text/Localize';
import {isRHPVisibleSelector, willAlertModalBecomeVisibleSelector} from './modalSelectors';

const ALIGNMENT = {
    horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT,
    vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP,
};
/**
 * Both option objects are created once, outside the component, so the store hook gets the same
 * object on every render.
 */
const ALERT_OPTIONS = {selector: willAlertModalBecomeVisibleSelector};
const PANEL_OPTIONS = {selector: isRHPVisibleSelector};

export type DropdownButtonProps = {
    label: string;
    /** What has been chosen, shown after the label. */
    value?: string | readonly string[] | null;
    /** Draws the choices. */
    PopoverComponent: ComponentType<{closeOverlay: () => void}>;
    /** Takes the keyboard when it appears. */
    autoFocus?: boolean;
    testID?: string;
};

/** Opens choices below itself. */
export function DropdownButton({label, value, PopoverComponent, autoFocus = false, testID}: DropdownButtonProps) {
    const styles = useThemeStyles();
    const {calculatePopoverPosition} = usePopoverPosition();
    const button = useRef<PressableInstance>(null);
    const [isOpen, setIsOpen] = useState(false);
    const [anchorPosition, setAnchorPosition] = useState<AnchorPosition>({horizontal: 0, vertical: 0});
    // Two selectors read the same stored modal state, and both must hold before the popover is
    // closed: either one alone leaves it open.
    const [willAlertModalBecomeVisible] = useKorundWithSnapshot(KORUNDKEYS.MODAL, ALERT_OPTIONS);
    const [isRHPVisible] = useKorundWithSnapshot(KORUNDKEYS.MODAL, PANEL_OPTIONS);

    // A panel that opens at the side needs the whole attention.
    const isInterrupted = isRHPVisible && willAlertModalBecomeVisible;
    useEffect(() => {
        if (isInterrupted) {
            setIsOpen(false);
        }
    }, [isInterrupted]);

    // Runs after mounting, when the ref is filled, and again only if autoFocus changes, so
    // ordinary renders do not pull the focus back.
    useEffect(() => {
        if (autoFocus) {
            button.current?.focus();
        }
    }, [autoFocus]);

    // Measured anew on each press, because the button may have moved or grown with its text since
    // the last time.
    const open = async () => {
        setAnchorPosition(await calculatePopoverPosition(button, ALIGNMENT));
        setIsOpen(true);
    };
    const close = () => setIsOpen(false);
    // A list such as ['A', 'B'] becomes 'A, B'. Null, an empty string and an empty list all end up
    // falsy, so the label then stands alone without a colon.
    const valueText = typeof value === 'string' ? value : value?.join(', ');
    const text = valueText ? joinByColon(label, valueText) : label;

    // The choices are mounted only while open, so any state they keep themselves starts afresh at
    // the next opening.
    return (
        <>
            <PressableWithFeedback
                ref={button}
                role="button"
                accessibilityLabel={text}
                aria-expanded={isOpen}
                onPress={open}
                style={({hovered, pressed}) => [styles.dropdownButton, (hovered || isOpen) && styles.buttonHoveredBG, pressed && styles.activeComponentBG]}
                testID={testID}
            >
                <CaretWrapper style={styles.mw100}>
                    <Text numberOfLines={1} style={[styles.labelStrong, styles.flexShrink1]}>
                        {text}
                    </Text>
                </CaretWrapper>
            </PressableWithFeedback>
            <PopoverWithMeasuredContent
                anchorRef={button}
                isVisible={isOpen}
                onClose={close}
                anchorPosition={anchorPosition}
                anchorAlignment={ALIGNMENT}
                accessibilityLabel={label}
                shouldEnableNewFocusManagement
                shouldSwitchPositionIfOverflow
            >
                <View style={styles.flexShrink1}>{isOpen && <PopoverComponent closeOverlay={close} />}</View>
            </PopoverWithMeasuredContent>
        </>
    );
}
