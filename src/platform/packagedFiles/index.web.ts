import {Asset} from 'expo-asset';
import {createFileAddress} from '@/platform/localFiles';

/** Fetches a file that came with the app, and gives the address of the copy. */
export async function getFile(asset: number | string, name: string): Promise<string> {
    const answer = await fetch(Asset.fromModule(asset).uri);
    if (!answer.ok) {
        throw new Error(`The file for "${name}" could not be fetched: ${answer.status}`);
    }
    return createFileAddress(await answer.blob());
}
