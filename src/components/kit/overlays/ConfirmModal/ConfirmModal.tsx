/*
 * Draws a question with a confirm button and, if wanted, a cancel button: docked to the bottom on
 * a small screen, as a confirm dialog otherwise. The component holds no state. The owner sets
 * `isVisible` and has to turn it off in its callbacks; buttons, backdrop and closing all pass
 * through `answer`, which drops them from then on. `onModalHide` is not filtered, because it
 * belongs to the time after the answer.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {Modal} from '@/components/kit/overlays/Modal';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ConfirmModalProps} from '@/hooks/overlays/useConfirmModal';

/** Asks a question before something happens. The first answer counts. */
export function ConfirmModal({
    isVisible,
    title = '',
    prompt,
    confirmText,
    cancelText,
    onConfirm,
    onCancel,
    onBackdropPress = onCancel,
    onModalHide,
    shouldShowCancelButton = true,
    danger = false,
    success = true,
    isConfirmLoading = false,
    shouldHandleNavigationBack,
    iconSource,
    iconFill,
    titleStyles,
    promptStyles,
    contentStyles,
}: ConfirmModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();

    // Nobody reads the question any more once the dialog leaves.
    const answer = (action?: () => void) => () => {
        // `isVisible` is the value of the render that made the handler, so presses are dropped
        // from the render in which the owner turned it off. As long as the owner leaves it on,
        // further presses get through this check. Without an action, such as a missing `onCancel`,
        // a press does nothing.
        if (isVisible) {
            action?.();
        }
    };

    // `danger` beats `success`: with `danger` true and `success` left at true, the confirm button
    // gets `true && !true`, so false. An empty button text falls back to the translated yes or no,
    // because `||` treats it as missing. A prompt given as an element cannot name the dialog, so
    // without a title the label is then undefined. The buttons stand outside the scroll view, so a
    // long prompt scrolls without carrying them along.
    return (
        <Modal
            isVisible={isVisible}
            type={isSmallScreenWidth ? CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED : CONST.MODAL.MODAL_TYPE.CONFIRM}
            role="alertdialog"
            accessibilityLabel={title || (typeof prompt === 'string' ? prompt : undefined)}
            onClose={answer(onCancel)}
            onBackdropPress={answer(onBackdropPress)}
            onModalHide={onModalHide}
            shouldHandleNavigationBack={shouldHandleNavigationBack}
        >
            <View style={[styles.p5, styles.flexShrink1, contentStyles]}>
                <ScrollView style={styles.flexShrink1} contentContainerStyle={styles.gap3}>
                    {!!iconSource && <Icon src={iconSource} fill={iconFill} large />}
                    {!!title && (
                        <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadline, titleStyles]}>
                            {title}
                        </Text>
                    )}
                    {typeof prompt === 'string' ? <Text style={[styles.textSupporting, promptStyles]}>{prompt}</Text> : prompt}
                </ScrollView>
                <View style={[styles.gap3, styles.pt5]}>
                    <Button
                        large
                        danger={danger}
                        success={success && !danger}
                        pressOnEnter
                        text={confirmText || translate('common.yes')}
                        onPress={answer(onConfirm)}
                        isLoading={isConfirmLoading}
                        testID="ConfirmModal-confirm"
                    />
                    {shouldShowCancelButton && (
                        <Button large text={cancelText || translate('common.no')} onPress={answer(onCancel)} testID="ConfirmModal-cancel" />
                    )}
                </View>
            </View>
        </Modal>
    );
}
