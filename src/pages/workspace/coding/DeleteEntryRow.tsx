import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {type Question, useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {Navigation} from '@/libs/Navigation';

type DeleteEntryRowProps = {
    title: string;
    /** What the row says, unless that is "Delete". */
    text?: string;
    prompt: string;
    /** Why it can't be deleted, in place of the question. */
    findObstacle?: () => Question | undefined;
    onDelete: () => void;
    /** The list that the entry was in. */
    backTo: string;
};

/** The last row on the page of a category, tag or tax rate. */
export function DeleteEntryRow({title, text, prompt, findObstacle, onDelete, backTo}: DeleteEntryRowProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const ask = async () => {
        const obstacle = findObstacle?.();
        const question = {title, prompt, confirmText: translate('common.delete'), cancelText: translate('common.cancel'), danger: true};
        const {action} = await showConfirmModal(obstacle ?? question);
        if (!obstacle && action === ModalActions.CONFIRM) {
            Navigation.goBack(backTo);
            onDelete();
        }
    };
    return <MenuItem icon="Trashcan" title={text ?? translate('common.delete')} accessibilityLabel={title} onPress={() => void ask()} />;
}
