/*
 * Edits a number in a panel and hands it out only when the save button is pressed and the form
 * finds no fault. The draft lives in NumberWithSymbolForm and is read through its handle, so no
 * copy is kept here. Saving does not close the panel: the parent does that by changing isVisible.
 */
import {useRef} from 'react';
import {Button} from '@/components/kit/buttons/Button';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {NumberWithSymbolForm, type NumberWithSymbolFormHandle, type NumberWithSymbolFormProps} from '@/components/kit/inputs/NumberWithSymbolForm';
import type {TextInputRef} from '@/components/kit/inputs/TextInput';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useDelayedAutoFocus} from '@/hooks/input/useDelayedAutoFocus';
import {useLocalize} from '@/hooks/look/useLocalize';

export type AmountSelectorModalProps = Omit<NumberWithSymbolFormProps, 'value' | 'footer' | 'numberFormRef' | 'ref'> & {
    value?: string;
    /** Title of the modal. */
    description?: string;
    isVisible: boolean;
    /**
     * Goes to PanelModal as onClose and as onModalHide, so it must bear being called more than
     * once for one closing.
     */
    onClose: () => void;
    onValueSelected?: (value: string) => void;
};

/** Edits one amount in a panel of its own. */
export function AmountSelectorModal({value = '', description = '', isVisible, onClose, onValueSelected, ...formProps}: AmountSelectorModalProps) {
    const {translate} = useLocalize();
    const inputRef = useRef<TextInputRef>(null);
    const form = useRef<NumberWithSymbolFormHandle>(null);

    useDelayedAutoFocus(inputRef, isVisible);
    // With a fault nothing is reported, and the panel stays open for the number to be corrected.
    const save = () => {
        if (!form.current?.findFault()) {
            onValueSelected?.(form.current?.getNumber() ?? '');
        }
    };

    // formProps may replace the accessibility label, but not value, the refs or the footer, which
    // come after the spread.
    return (
        <PanelModal title={description} isVisible={isVisible} onClose={onClose} onModalHide={onClose} shouldEnableMaxHeight testID="AmountSelectorModal">
            <FormScrollView addBottomSafeAreaPadding>
                <NumberWithSymbolForm
                    accessibilityLabel={description}
                    {...formProps}
                    value={value}
                    ref={inputRef}
                    numberFormRef={form}
                    footer={<Button success large pressOnEnter text={translate('common.save')} onPress={save} />}
                />
            </FormScrollView>
        </PanelModal>
    );
}
