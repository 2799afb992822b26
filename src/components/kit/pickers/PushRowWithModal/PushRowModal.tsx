/*
 * Puts the option list into a panel and closes it with each choice.
 */
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {PushRowList, type PushRowListProps} from './PushRowList';

export type PushRowModalProps = PushRowListProps & {
    isVisible: boolean;
    onClose: () => void;
    onBackdropPress?: () => void;
    headerTitle: string;
};

/** A long list of choices over the page. */
export function PushRowModal({isVisible, onOptionChange, onClose, onBackdropPress, headerTitle, ...list}: PushRowModalProps) {
    // The choice is reported before the close: PushRowWithModal clears its blur flag in the first
    // callback and reads it in the second, so the other order would count a choice as leaving the
    // field.
    const choose = (optionKey: string) => {
        onOptionChange(optionKey);
        onClose();
    };
    return (
        <PanelModal title={headerTitle} isVisible={isVisible} onClose={onClose} onBackdropPress={onBackdropPress} testID="PushRowModal">
            <PushRowList {...list} onOptionChange={choose} />
        </PanelModal>
    );
}
