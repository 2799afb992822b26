import type {KeyCommand} from '@/platform/keyCommands';

/** Whether the Enter key may press a button from afar. In a field of several lines it begins a new line instead. */
export function validateSubmitShortcut(isDisabled: boolean, isLoading: boolean, event?: KeyCommand): boolean {
    return !isDisabled && !isLoading && !event?.isRepeat && event?.targetKind !== 'TEXTAREA';
}
