import {CONST} from '@/CONST';
import {isOwnHost} from '@/libs/network/ApiUtils';
import {getFileName, splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {saveToCache} from '@/platform/cacheFiles';

/** Makes a picture of the server a local file, which can be cut or turned. No other host gets the token. */
export async function fetchImage(url: string, authToken: string): Promise<string> {
    const answer = await fetch(url, {headers: isOwnHost(url) ? {[CONST.CHAT_ATTACHMENT_TOKEN_KEY]: authToken} : {}});
    if (!answer.ok) {
        throw new Error(`The picture could not be fetched: ${answer.status}`);
    }
    const extension = splitExtensionFromFileName(getFileName(url)).fileExtension || CONST.IMAGE_FILE_FORMAT.JPG;
    return saveToCache(`temp_image_${Date.now()}.${extension}`, answer);
}
