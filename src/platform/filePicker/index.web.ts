import {createFileAddress} from '@/platform/localFiles';
import type {FileObject} from '@/types';
import type {PickOptions} from './types';

const toFileObject = (file: File): FileObject => ({uri: createFileAddress(file), name: file.name, size: file.size, type: file.type});

/** Lets the user choose files. An empty list means that nothing was chosen. */
export function pickFiles({isImageOnly = false, acceptedFileTypes = [], fileLimit = 1}: PickOptions): Promise<FileObject[]> {
    return new Promise((resolve) => {
        const input = document.createElement('input');
        input.type = 'file';
        input.multiple = fileLimit > 1;
        input.accept = isImageOnly ? 'image/*' : acceptedFileTypes.map((extension) => `.${extension}`).join(',');
        input.style.display = 'none';
        const finish = () => {
            input.remove();
            resolve([...(input.files ?? [])].map(toFileObject));
        };
        input.addEventListener('change', finish);
        input.addEventListener('cancel', finish);
        // Some browsers only open the dialog of an element that is in the page.
        document.body.append(input);
        input.click();
    });
}

export {PickError, type PickOptions, type PickSource} from './types';
