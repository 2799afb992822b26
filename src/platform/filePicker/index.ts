import {getDocumentAsync} from 'expo-document-picker';
import {launchImageLibraryAsync} from 'expo-image-picker';
import type {FileObject} from '@/types';
import type {PickOptions} from './types';

const nameOf = (uri: string) => uri.split('/').pop()?.split('?')[0];

async function pickImages(fileLimit: number): Promise<FileObject[]> {
    const {assets} = await launchImageLibraryAsync({mediaTypes: ['images'], allowsMultipleSelection: fileLimit > 1, selectionLimit: fileLimit});
    return (assets ?? []).map(({uri, fileName, fileSize, mimeType, width, height}) => ({
        uri,
        name: fileName ?? nameOf(uri),
        size: fileSize,
        type: mimeType ?? 'image/jpeg',
        width,
        height,
    }));
}

/** Lets the user choose files. An empty list means that nothing was chosen. */
export async function pickFiles({isImageOnly = false, fileLimit = 1}: PickOptions): Promise<FileObject[]> {
    if (isImageOnly) {
        return pickImages(fileLimit);
    }
    const {assets} = await getDocumentAsync({multiple: fileLimit > 1, copyToCacheDirectory: true});
    return (assets ?? []).map(({uri, name, size, mimeType}) => ({uri, name, size, type: mimeType}));
}

export type {PickOptions} from './types';
