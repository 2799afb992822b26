/*
 * Gives its children an `openPicker` function and shows a bottom menu of sources when it is
 * called. The callbacks wait in state while the menu is open. Choosing an entry or dismissing the
 * menu only starts the closing, and the actual picking begins when the modal reports that it is
 * hidden. An empty result, whether from a dismissed menu, a cancelled picker or an error, ends in
 * `onCanceled`.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {Modal} from '@/components/kit/overlays/Modal';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PickSource} from '@/platform/filePicker';
import {chooseFiles} from './chooseFiles';
import type {AttachmentPickerProps, PickerCallbacks} from './types';

const ICONS = ['Camera', 'Gallery', 'Attachment'] as const;

const ENTRIES = [
    {source: 'camera', icon: 'Camera', text: 'attachmentPicker.takePhoto'},
    {source: 'library', icon: 'Gallery', text: 'attachmentPicker.chooseFromGallery'},
    {source: 'documents', icon: 'Attachment', text: 'attachmentPicker.chooseDocument'},
] as const;

/**
 * One opening of the menu, from `openPicker` until the modal is hidden. No `source` means that it
 * was dismissed.
 */
type Choice = {callbacks: PickerCallbacks; isOpen: boolean; source?: PickSource};

/** Hands its content a way to let the user choose files: with the camera, from the library or among the documents. */
export function AttachmentPicker({
    type = CONST.ATTACHMENT_PICKER_TYPE.FILE,
    acceptedFileTypes,
    fileLimit = 1,
    shouldValidateImage = true,
    children,
}: AttachmentPickerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const [choice, setChoice] = useState<Choice>();
    const isImageOnly = type === CONST.ATTACHMENT_PICKER_TYPE.IMAGE;

    // Only the first close counts. After a press on the camera entry the state is `{isOpen: false,
    // source: 'camera'}`, and a later `onClose` from the modal leaves it alone instead of erasing
    // the source.
    const close = (source?: PickSource) => setChoice((current) => (current?.isOpen ? {...current, isOpen: false, source} : current));

    // The system shows no picker of its own while the menu is leaving.
    const pick = async ({callbacks: {onPicked, onCanceled, onClosed}, source}: Choice) => {
        // Cleared before the wait, so the modal is unmounted and `openPicker` can be called again
        // while files are still being prepared. The callbacks live on in the parameter.
        setChoice(undefined);
        onClosed?.();
        const files = source ? await chooseFiles({source, isImageOnly, acceptedFileTypes, fileLimit}, shouldValidateImage, translate) : [];
        if (files.length > 0) {
            onPicked(files);
        } else {
            onCanceled?.();
        }
    };

    // The modal stays mounted with `isVisible` false until `onModalHide`, which gives it time to
    // leave and keeps `choice` for `pick`. An image-only picker leaves out the documents entry.
    return (
        <>
            {children({openPicker: (callbacks) => setChoice({callbacks, isOpen: true})})}
            {!!choice && (
                <Modal
                    isVisible={choice.isOpen}
                    type={CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED}
                    accessibilityLabel={translate('reportActionCompose.addAttachment')}
                    onClose={() => close()}
                    onModalHide={() => pick(choice)}
                >
                    <View style={styles.pv4}>
                        {ENTRIES.filter(({source}) => !isImageOnly || source !== 'documents').map(({source, icon, text}) => (
                            <MenuItem key={source} icon={icons[icon]} title={translate(text)} onPress={() => close(source)} />
                        ))}
                    </View>
                </Modal>
            )}
        </>
    );
}
