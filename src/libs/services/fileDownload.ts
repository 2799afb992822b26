import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Translate} from '@/languages';
import {Log} from '@/libs/base/Log';
import {cleanFileName, getFileName, isLocalFile} from '@/libs/ui/fileAddresses';
import {Growl} from '@/libs/ui/Growl';
import {RefusedDownload, saveDownload} from '@/platform/downloads';

export function showSuccessAlert(translate: Translate, successMessage?: string): void {
    Growl.success(successMessage || translate('fileDownload.success.message'));
}

export function showGeneralErrorAlert(translate: Translate): void {
    Growl.error(translate('fileDownload.generalError.message'));
}

/** Names come from other people's messages and from links. */
function getSavedName(fileName: string | undefined, url: string): string {
    const name = fileName || getFileName(url);
    return cleanFileName(name.split(/[/\\]/).at(-1) ?? '');
}

/**
 * Saves a file on the device and tells the person how it went. Never fails. A caller with `onFailure` tells of a failure itself, and gets the code of a
 * command that was refused.
 * The address is asked as it is given: whether it gets the token is decided by `addEncryptedAuthTokenToURL`.
 */
export async function fileDownload(
    translate: Translate,
    url: string,
    fileName?: string,
    successMessage?: string,
    _shouldOpenExternalLink?: boolean,
    formData?: FormData,
    requestMethod: string = CONST.NETWORK.METHOD.GET,
    onFailure?: (jsonCode?: number) => void,
): Promise<void> {
    const name = getSavedName(fileName, url);
    try {
        const outcome = await saveDownload({
            url,
            fileName: name,
            isLocal: isLocalFile(url),
            isMedia: Str.isImage(name) || Str.isVideo(name),
            form: requestMethod === CONST.NETWORK.METHOD.POST ? formData : undefined,
        });
        if (outcome === 'notAllowed') {
            Growl.error(translate('fileDownload.permissionError.message'));
        } else if (outcome === 'saved' || successMessage) {
            showSuccessAlert(translate, successMessage);
        }
    } catch (error) {
        // The error's own text may hold the address, and so the token.
        Log.hmmm('A file could not be downloaded');
        if (onFailure) {
            onFailure(error instanceof RefusedDownload ? error.jsonCode : undefined);
        } else {
            showGeneralErrorAlert(translate);
        }
    }
}
