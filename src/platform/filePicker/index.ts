/*
 * Opens the system's document picker, photo library or camera and turns the answer into one list
 * of file objects. The source decides the path: documents return early, while library and camera
 * share their options and the mapping of the result. A refused camera permission is thrown as a
 * PickError, unlike a cancelled choice, which gives an empty list.
 */
import {getDocumentAsync} from 'expo-document-picker';
import {
    type ImagePickerOptions,
    type ImagePickerResult,
    launchCameraAsync,
    launchImageLibraryAsync,
    requestCameraPermissionsAsync,
    UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type {FileObject} from '@/types';
import {PickError, type PickOptions} from './types';

const nameOf = (uri: string) => uri.split('/').pop()?.split('?')[0];

async function launchCamera(options: ImagePickerOptions): Promise<ImagePickerResult> {
    // Asked before each launch; the system shows its question only while the answer is still open.
    if (!(await requestCameraPermissionsAsync()).granted) {
        throw new PickError('User did not grant permissions', 'permission');
    }
    // A video would need the microphone too.
    return launchCameraAsync({...options, mediaTypes: ['images']});
}

/** Lets the user choose files. An empty list means that nothing was chosen. */
export async function pickFiles({source = 'documents', isImageOnly = false, fileLimit = 1}: PickOptions): Promise<FileObject[]> {
    if (source === 'documents') {
        const {assets} = await getDocumentAsync({multiple: fileLimit > 1, copyToCacheDirectory: true});
        return (assets ?? []).map(({uri, name, size, mimeType}) => ({uri, name, size, type: mimeType}));
    }
    const launch = source === 'camera' ? launchCamera : launchImageLibraryAsync;
    const {assets} = await launch({
        mediaTypes: isImageOnly ? ['images'] : ['images', 'videos'],
        allowsMultipleSelection: fileLimit > 1,
        selectionLimit: fileLimit,
        orderedSelection: true,
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Current,
    });
    // The assets are null after a cancelled choice. A width or height of 0 becomes undefined, so
    // that it isn't taken for a real measure.
    return (assets ?? []).map(({uri, fileName, fileSize, mimeType, width, height}) => ({
        uri,
        name: fileName || nameOf(uri),
        size: fileSize,
        type: mimeType ?? 'image/jpeg',
        width: width || undefined,
        height: height || undefined,
    }));
}

export {PickError, type PickOptions, type PickSource} from './types';
