import {useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getJPEGName} from '@/libs/ui/files';
import {type AvatarError, validateAvatarImage} from '@/libs/ui/validateAvatarImage';
import {saveHeicAsJPEG} from '@/platform/heic';
import type {SavedPicture} from '@/platform/pictures';
import type {FileObject} from '@/types';

type PickedPhoto = {uri: string; name: string; type: string; file?: SavedPicture};

const NO_PHOTO: PickedPhoto = {uri: '', name: '', type: ''};
const DAMAGED: AvatarError = {errorKey: 'attachmentPicker.errorWhileSelectingCorruptedAttachment', errorParams: {}};
const HEIC_NAME = /\.hei[cf]$/i;

/** Phones turn such pictures into JPEGs as they hand them out, browsers don't. */
const makeReadable = (file: FileObject): FileObject | Promise<FileObject> =>
    HEIC_NAME.test(file.name ?? '') ? saveHeicAsJPEG(file.uri ?? '', getJPEGName(file)) : file;

/** A photo on its way to become somebody's picture: it is checked, then cut out. */
export function usePickedPhoto() {
    const {translate} = useLocalize();
    const [photo, setPhoto] = useState(NO_PHOTO);
    const [error, setError] = useState<AvatarError>();
    const [isChecking, setIsChecking] = useState(false);

    const pick = async (picked: FileObject) => {
        if (!picked.uri) {
            return;
        }
        setIsChecking(true);
        try {
            const file = await makeReadable(picked);
            const result = await validateAvatarImage(file);
            if (!result.isValid) {
                setError(result);
                return;
            }
            setError(undefined);
            setPhoto({uri: file.uri ?? '', name: file.name ?? '', type: file.type ?? ''});
        } catch {
            setError(DAMAGED);
        } finally {
            setIsChecking(false);
        }
    };

    // Each error has its own parameters, so the compiler wants them one by one
    const describe = (found: AvatarError): string => {
        switch (found.errorKey) {
            case 'avatarWithImagePicker.notAllowedExtension':
                return translate(found.errorKey, found.errorParams);
            case 'avatarWithImagePicker.sizeExceeded':
                return translate(found.errorKey, found.errorParams);
            case 'avatarWithImagePicker.resolutionConstraints':
                return translate(found.errorKey, found.errorParams);
            default:
                return translate(found.errorKey);
        }
    };

    return {
        photo,
        /** Some kinds of pictures take seconds to be read. */
        isChecking,
        isCropping: !!photo.uri && !photo.file,
        errorText: error && describe(error),
        pick,
        keepCropped: (file: SavedPicture) => setPhoto((current) => ({...current, file})),
        /** Gives up a photo that nobody has cut out. */
        stopCropping: () => setPhoto((current) => (current.file ? current : NO_PHOTO)),
        forget: () => setPhoto(NO_PHOTO),
        clearError: () => setError(undefined),
    };
}
