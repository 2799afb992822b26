import type {KeyCommand} from './types';

function getModifiers(event: KeyboardEvent): string[] {
    return [event.ctrlKey && 'CTRL', event.metaKey && 'META', event.shiftKey && 'SHIFT', event.altKey && 'ALT'].filter((modifier) => modifier !== false);
}

/** Any element can be made a field that is written in. To those who ask, it is one with several lines. */
function getKind(target: EventTarget | null): string | undefined {
    if (!(target instanceof HTMLElement)) {
        return undefined;
    }
    return target.isContentEditable ? 'TEXTAREA' : target.nodeName;
}

/** Every key that goes down anywhere in the page, except while a text is being composed from several keys. */
export function addKeyCommandListener(listener: (command: KeyCommand) => void): () => void {
    if (typeof document === 'undefined') {
        return () => {};
    }
    const onKeyDown = (event: KeyboardEvent) => {
        // A browser that fills in a saved login reports a key without a name.
        if (event.isComposing || !event.key) {
            return;
        }
        listener({
            key: event.key,
            modifiers: getModifiers(event),
            targetKind: getKind(event.target),
            isRepeat: event.repeat,
            preventDefault: () => event.preventDefault(),
            stopPropagation: () => event.stopPropagation(),
        });
    };
    document.addEventListener('keydown', onKeyDown, {capture: true});
    return () => document.removeEventListener('keydown', onKeyDown, {capture: true});
}

export type {KeyCommand} from './types';
