/*
 * Builds the menu for editing a profile picture. The hook returns a function rather than the
 * items, because the picker's `openPicker` is known only inside the render function of
 * `AttachmentPicker`. Uploading and removing are handed back to the caller through callbacks,
 * whereas viewing is done here by way of the attachment context and a route.
 */
import type {OpenPicker} from '@/components/kit/files/AttachmentPicker';
import {useAttachmentModalContext} from '@/hooks/attachments/AttachmentModalContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {AvatarSource} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {FileObject} from '@/types';

type AvatarMenuProps = {
    /** Everybody begins with this picture: there is nothing to remove or to look at. */
    shouldHideAvatarEdit: boolean;
    accountID: number;
    onImageRemoved: () => void;
    /**
     * Receives the picked file as it is. `AvatarPage` passes `pick`, which checks the file before
     * any cropping starts.
     */
    showAvatarCropModal: (file: FileObject) => void;
    clearError: () => void;
    source: AvatarSource;
    originalFileName?: string;
};

/** What one can do with one's picture. */
export function useAvatarMenu({shouldHideAvatarEdit, accountID, onImageRemoved, showAvatarCropModal, clearError, source, originalFileName}: AvatarMenuProps) {
    const {translate} = useLocalize();
    const {setCurrentAttachment} = useAttachmentModalContext();

    const createMenuItems = (openPicker: OpenPicker) => {
        const upload = {
            value: undefined,
            icon: 'Upload' as const,
            text: translate('avatarWithImagePicker.uploadPhoto'),
            shouldCallAfterModalHide: true,
            // An empty selection becomes an empty object, which `pick` ignores because it has no
            // `uri`.
            onSelected: () => openPicker({onPicked: ([file = {}]) => showAvatarCropModal(file)}),
        };
        if (shouldHideAvatarEdit) {
            return [upload];
        }
        return [
            upload,
            {
                value: undefined,
                icon: 'Trashcan' as const,
                text: translate('avatarWithImagePicker.removePhoto'),
                shouldCallAfterModalHide: true,
                onSelected: () => {
                    // A message about a rejected photo has no meaning once the picture is being
                    // removed.
                    clearError();
                    onImageRemoved();
                },
            },
            {
                value: undefined,
                icon: 'Eye' as const,
                text: translate('avatarWithImagePicker.viewPhoto'),
                shouldCallAfterModalHide: true,
                onSelected: () => {
                    // The attachment is set before the route changes, so that it is in place for
                    // the page being opened. A source that isn't a string can't be passed on this
                    // way, and undefined then replaces whatever was set before.
                    setCurrentAttachment(typeof source === 'string' ? {source, originalFileName} : undefined);
                    Navigation.navigate(ROUTES.PROFILE_AVATAR.getRoute(accountID));
                },
            },
        ];
    };
    return {createMenuItems};
}
