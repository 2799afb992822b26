/*
 * A menu item that loads exported state from a file. Pressing it runs one chain: pick a file, ask
 * for confirmation, import. The loading flag belongs to the parent and is set only around the
 * import itself. A failed import ends in a dialog and is not passed on to the parent.
 */
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {importKorundFile} from '@/libs/actions/Troubleshoot/importState';
import {pickFiles} from '@/platform/filePicker';

/** Shows the app as it was on another device, from a file that was exported there. */
export function ImportKorundState({setIsLoading}: {setIsLoading: (isLoading: boolean) => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();

    const readFile = async () => {
        // Only the first file counts. If none was picked, or it has no uri, nothing further
        // happens.
        const [file] = await pickFiles({acceptedFileTypes: ['txt', 'json']});
        if (!file?.uri) {
            return;
        }
        const {action} = await showConfirmModal({
            title: translate('initialSettingsPage.troubleshoot.importStateQuestion'),
            prompt: translate('initialSettingsPage.troubleshoot.importStateText'),
            confirmText: translate('initialSettingsPage.troubleshoot.importState'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Closing the question counts as a no, and up to here nothing has been imported.
        if (action !== ModalActions.CONFIRM) {
            return;
        }
        // Set only after the confirmation, so the parent doesn't show loading during the picker
        // and the question.
        setIsLoading(true);
        try {
            await importKorundFile(file.uri);
        } catch (error) {
            // Not into the log, which leaves the device: the error may quote the file.
            console.error('Error importing state:', error);
            // Not awaited, so the finally block ends the loading state at once and not when the
            // dialog is closed.
            showConfirmModal({
                title: translate('initialSettingsPage.troubleshoot.importFailed'),
                prompt: translate('initialSettingsPage.troubleshoot.importFailedText'),
                confirmText: translate('common.buttonConfirm'),
                shouldShowCancelButton: false,
            });
        } finally {
            setIsLoading(false);
        }
    };

    return (
        <MenuItem
            icon="Upload"
            wrapperStyle={styles.sectionMenuItemTopDescription}
            title={translate('initialSettingsPage.troubleshoot.importState')}
            onPress={readFile}
        />
    );
}
