import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper, type ScreenWrapperProps} from '@/components/kit/layout/ScreenWrapper';
import {Modal, type ModalProps} from '@/components/kit/overlays/Modal';

export type PanelModalProps = Pick<ModalProps, 'isVisible' | 'onBackdropPress' | 'onModalHide'> &
    Pick<ScreenWrapperProps, 'shouldEnableKeyboardAvoidingView' | 'shouldEnableMaxHeight' | 'testID'> & {
        title: string;
        onClose: () => void;
        /** Reaches down to the edge of the screen and keeps its own end clear of the device's bar (`addBottomSafeAreaPadding`). */
        children: ReactNode;
    };

/** What a field opens beside the page, or over it on a phone: a header with the way back, and the content below. */
export function PanelModal({title, isVisible, onClose, onModalHide, onBackdropPress, children, ...screenProps}: PanelModalProps) {
    return (
        <Modal
            isVisible={isVisible}
            type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
            accessibilityLabel={title}
            onClose={onClose}
            onModalHide={onModalHide}
            onBackdropPress={onBackdropPress}
            shouldHandleNavigationBack
        >
            <ScreenWrapper includePaddingTop={false} enableEdgeToEdgeBottomSafeAreaPadding {...screenProps}>
                <HeaderWithBackButton title={title} onBackButtonPress={onClose} />
                {children}
            </ScreenWrapper>
        </Modal>
    );
}
