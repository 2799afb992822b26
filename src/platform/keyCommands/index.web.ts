import type {KeyCommand} from './types';

function getModifiers(event: KeyboardEvent): string[] {
    return [event.ctrlKey && 'CTRL', event.metaKey && 'META', event.shiftKey && 'SHIFT', event.altKey && 'ALT'].filter((modifier) => modifier !== false);
}

/** Every key that goes down anywhere in the page, except while a text is being composed from several keys. */
export function addKeyCommandListener(listener: (command: KeyCommand) => void): () => void {
    if (typeof document === 'undefined') {
        return () => {};
    }
    const onKeyDown = (event: KeyboardEvent) => {
        if (event.isComposing) {
            return;
        }
        listener({
            key: event.key,
            modifiers: getModifiers(event),
            targetKind: event.target instanceof HTMLElement ? event.target.nodeName : undefined,
            preventDefault: () => event.preventDefault(),
            stopPropagation: () => event.stopPropagation(),
        });
    };
    document.addEventListener('keydown', onKeyDown, {capture: true});
    return () => document.removeEventListener('keydown', onKeyDown, {capture: true});
}

export type {KeyCommand} from './types';
