/*
 * Puts the selection list into a panel with the label as its title, and passes all props that the
 * panel does not use on to the list.
 */
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import type {ValueSelectionListProps} from './types';
import {ValueSelectionList} from './ValueSelectionList';

export type ValueSelectorModalProps = ValueSelectionListProps & {
    label?: string;
    isVisible: boolean;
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
    // `onClose` is also called once the modal has hidden, so it may run twice for one closing and
    // must tolerate that.
    return (
        <PanelModal
            title={label}
            isVisible={isVisible}
            onClose={onClose}
            onModalHide={onClose}
            onBackdropPress={onBackdropPress}
            shouldEnableKeyboardAvoidingView={shouldEnableKeyboardAvoidingView}
            testID="ValueSelectorModal"
        >
            <ValueSelectionList {...listProps} />
        </PanelModal>
    );
}
