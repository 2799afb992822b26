/*
 * Shows a sheet at the bottom of the screen with a single entry, and leaves its visibility to the
 * parent. Pressing the entry only calls onSelect, so the parent's handler has to hide the sheet as
 * well.
 */
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {Modal} from '@/components/kit/overlays/Modal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {LedgerraIcons} from '@/styles';

type SelectionOfferProps = {isVisible: boolean; onClose: () => void; onSelect: () => void};

/** What a long press on a row offers on a phone: to tick several. */
export function SelectionOffer({isVisible, onClose, onSelect}: SelectionOfferProps) {
    const {translate} = useLocalize();
    return (
        <Modal isVisible={isVisible} type={CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED} onClose={onClose} accessibilityLabel={translate('common.select')}>
            <MenuItem title={translate('common.select')} icon={LedgerraIcons.Checkmark} onPress={onSelect} />
        </Modal>
    );
}
