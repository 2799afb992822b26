/*
 * Draws a dialog with a title, an optional prompt and one or two large buttons below each other.
 * It holds no state and hands its callbacks on as they are, so a press closes nothing by itself:
 * the owner does that by changing `isVisible`.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {Modal} from '@/components/kit/overlays/Modal';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type DecisionModalProps = {
    isVisible: boolean;
    title: string;
    prompt?: string;
    /** Shown only with something to do for it. */
    firstOptionText?: string;
    /**
     * Needed together with `firstOptionText`; if either is missing, the first button is not drawn.
     */
    onFirstOptionSubmit?: () => void;
    /**
     * Swaps the look of the first button from success to danger, so it has one of the two and not
     * both.
     */
    isFirstOptionDanger?: boolean;
    secondOptionText: string;
    onSecondOptionSubmit: () => void;
    onClose: () => void;
    onModalHide?: () => void;
    /** The window decides when it is not given. */
    isSmallScreenWidth?: boolean;
};

/** Two ways on, of which neither is a mere "no". */
export function DecisionModal({
    isVisible,
    title,
    prompt = '',
    firstOptionText,
    onFirstOptionSubmit,
    isFirstOptionDanger = false,
    secondOptionText,
    onSecondOptionSubmit,
    onClose,
    onModalHide,
    isSmallScreenWidth: givenIsSmallScreenWidth,
}: DecisionModalProps) {
    const styles = useThemeStyles();
    const layout = useResponsiveLayout();
    // `??` lets a given `false` stand: on a narrow window `false` still yields the centred type,
    // and the layout is asked only when nothing was passed.
    const isSmallScreenWidth = givenIsSmallScreenWidth ?? layout.isSmallScreenWidth;

    // With a first option on offer the second button does not take Enter, so a key pressed by
    // habit does not choose between two real actions. Without one, the second button takes Enter
    // and also the top margin that the first would have had.
    return (
        <Modal
            isVisible={isVisible}
            type={isSmallScreenWidth ? CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED : CONST.MODAL.MODAL_TYPE.CONFIRM}
            role="alertdialog"
            accessibilityLabel={title}
            onClose={onClose}
            onModalHide={onModalHide}
        >
            <View style={[styles.p5, styles.gap3]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadline}>
                    {title}
                </Text>
                {!!prompt && <Text style={styles.textSupporting}>{prompt}</Text>}
                {!!firstOptionText && !!onFirstOptionSubmit && (
                    <Button
                        large
                        success={!isFirstOptionDanger}
                        danger={isFirstOptionDanger}
                        text={firstOptionText}
                        onPress={onFirstOptionSubmit}
                        style={styles.mt2}
                    />
                )}
                <Button large text={secondOptionText} onPress={onSecondOptionSubmit} pressOnEnter={!firstOptionText} style={!firstOptionText && styles.mt2} />
            </View>
        </Modal>
    );
}
