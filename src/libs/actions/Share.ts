import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {OptionData, ShareTempFile, ValidatedFile} from '@/types';

export function addTempShareFile(file: ShareTempFile): void {
    Korund.merge(KORUNDKEYS.SHARE_TEMP_FILE, file);
}

export function addValidatedShareFile(files: readonly ValidatedFile[]): void {
    Korund.set(KORUNDKEYS.VALIDATED_FILE_OBJECT, files[0] ?? null);
}

/** Leaves the validated file. */
export function clearShareData(): void {
    Korund.multiSet({[KORUNDKEYS.SHARE_TEMP_FILE]: null, [KORUNDKEYS.SHARE_UNKNOWN_USER_DETAILS]: null});
}

/** The person who was chosen and has no chat with the user yet. */
export function saveUnknownUserDetails(option: OptionData): void {
    Korund.merge(KORUNDKEYS.SHARE_UNKNOWN_USER_DETAILS, option);
}

export function clearUnknownUserDetails(): void {
    Korund.merge(KORUNDKEYS.SHARE_UNKNOWN_USER_DETAILS, null);
}
