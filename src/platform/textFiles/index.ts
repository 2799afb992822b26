import {File, Paths} from 'expo-file-system';
import {shareAsync} from 'expo-sharing';

/** Has the person choose where a text is saved. The app itself keeps no copy. */
export async function saveTextFile(fileName: string, text: string): Promise<void> {
    const file = new File(Paths.cache, fileName);
    file.create({overwrite: true});
    file.write(text);
    try {
        await shareAsync(file.uri, {mimeType: 'text/plain', UTI: 'public.plain-text'});
    } finally {
        file.delete();
    }
}

/** Puts a text into a file of the cache, which the system empties by itself. Gives its address and how many bytes it has. */
export async function createTextFile(fileName: string, text: string): Promise<{path: string; size: number}> {
    const file = new File(Paths.cache, fileName);
    file.create({overwrite: true});
    await file.write(text);
    return {path: file.uri, size: file.size};
}

export async function readTextFile(address: string): Promise<string> {
    const file = new File(address);
    if (!file.exists) {
        throw new Error('File does not exist');
    }
    return file.text();
}
