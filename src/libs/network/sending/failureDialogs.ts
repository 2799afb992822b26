import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Opens or closes the dialog that tells that the app could not load its data. */
export function setIsOpenAppFailureModalOpen(isOpen: boolean): void {
    Korund.merge(KORUNDKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN, isOpen);
}

/** Tells a support agent that the customer's session does not allow this command. */
export function showTendaraPermissionDenied(denied: string | {command: string}): void {
    Korund.set(KORUNDKEYS.TENDARA_PERMISSION_DENIED, {command: typeof denied === 'string' ? denied : denied.command});
}

export function clearTendaraPermissionDenied(): void {
    Korund.set(KORUNDKEYS.TENDARA_PERMISSION_DENIED, null);
}
