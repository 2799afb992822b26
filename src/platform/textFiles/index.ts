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
