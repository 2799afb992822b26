/*
 * Shows a docked panel on the right in which a value is picked from a list. The modal holds a
 * screen with a header and the list: label names both the panel and its header, and whatever is
 * not a property of the panel itself goes on to ValueSelectionList unchanged. The component keeps
 * no state, so the caller owns isVisible and has to turn it off in onClose.
 */
import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {Modal} from '@/components/Modal';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {ValueSelectionListProps} from './types';
import {ValueSelectionList} from './ValueSelectionList';

export type ValueSelectorModalProps = ValueSelectionListProps & {
    label?: string;
    isVisible: boolean;
    /**
     * Handed to the modal for closing and for having been hidden, and to the back button of the
     * header. One closing may therefore call it more than once, so it must do no harm when the
     * panel is already closed.
     */
    onClose: () => void;
    onBackdropPress?: () => void;
    shouldEnableKeyboardAvoidingView?: boolean;
};

export function ValueSelectorModal({
    label = '',
    isVisible,
    onClose,
    onBackdropPress,
    shouldEnableKeyboardAvoidingView = true,
    ...listProps
}: ValueSelectorModalProps) {
    return (
        <Modal
            isVisible={isVisible}
            type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
            accessibilityLabel={label}
            onClose={onClose}
            onModalHide={onClose}
            onBackdropPress={onBackdropPress}
            shouldHandleNavigationBack
            enableEdgeToEdgeBottomSafeAreaPadding
        >
            <ScreenWrapper
                includePaddingTop={false}
                enableEdgeToEdgeBottomSafeAreaPadding
                shouldEnableKeyboardAvoidingView={shouldEnableKeyboardAvoidingView}
                testID="ValueSelectorModal"
            >
                <HeaderWithBackButton title={label} onBackButtonPress={onClose} />
                <ValueSelectionList {...listProps} />
            </ScreenWrapper>
        </Modal>
    );
}
