import {Asset} from 'expo-asset';
import {File, Paths} from 'expo-file-system';

/** Copies a file that came with the app into the cache, and gives the address of the copy. While developing it comes from the bundler. */
export async function getFile(asset: number | string, name: string): Promise<string> {
    const {localUri, uri} = await Asset.fromModule(asset).downloadAsync();
    const copy = new File(Paths.cache, name);
    await new File(localUri ?? uri).copy(copy);
    return copy.uri;
}
