/*
 * Offers the rows for reopening and deleting a task, each only if the task allows it. Both ways
 * dismiss the modal that holds the details before they change the task. Deleting asks for
 * confirmation first and may then lead on to another page.
 */
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {deleteTask, reopenTask} from '@/libs/actions/Task';
import {isCompletedTaskReport} from '@/libs/model/ReportUtils';
import {canActionTask, canDeleteTask} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {LedgerraIcons} from '@/styles';
import type {Report} from '@/types';

export function TaskRows({task}: {task: Report}) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    // Reopening needs a completed task as well as the right to act on it, so an open task has no
    // such row. Deletion is judged by itself, and it is possible that neither row appears.
    const can = useComputed(() => ({reopen: isCompletedTaskReport(task) && canActionTask(task), delete: canDeleteTask(task)}), [task]);

    const reopen = () => {
        Navigation.dismissModal();
        reopenTask(task);
    };
    // Deletes first, because the route to go to is the result of the deletion. Without a route the
    // user stays where dismissing the modal has led.
    const deleteAndLeave = () => {
        const route = deleteTask(task);
        if (route) {
            Navigation.navigate(route);
        }
    };
    const askAndDelete = async () => {
        const {action} = await showConfirmModal({
            title: translate('task.deleteTask'),
            prompt: translate('task.deleteConfirmation'),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Whatever else closes the dialog, such as cancelling, leaves both the task and the page
        // alone.
        if (action === ModalActions.CONFIRM) {
            // The deletion is passed as the callback and not run here, which ties it to the
            // dismissal: its navigation would otherwise compete with the closing modal.
            Navigation.dismissModal({callback: deleteAndLeave});
        }
    };

    return (
        <>
            {can.reopen && <MenuItem title={translate('task.markAsIncomplete')} icon={LedgerraIcons.Checkmark} onPress={reopen} />}
            {can.delete && <MenuItem title={translate('task.deleteTask')} icon={LedgerraIcons.Trashcan} onPress={askAndDelete} />}
        </>
    );
}
