import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {read, write} from '@/libs/network/API';

/** Loads who may act for whom. */
export function openSecuritySettingsPage(): void {
    read(READ_COMMANDS.OPEN_SECURITY_SETTINGS_PAGE, {});
}

/**
 * Sends the magic code that is asked for before somebody is let in.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function requestValidationCode(): void {
    write(WRITE_COMMANDS.RESEND_VALIDATE_CODE, {});
}
