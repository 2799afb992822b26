import type {KeyCommand} from '@/platform/keyCommands';

export type ShortcutHandler = {
    id: string;
    callback: (event?: KeyCommand) => void;
    captureOnInputs: boolean;
    shouldPreventDefault: boolean;
    shouldBubble: boolean;
    excludedNodes: readonly string[];
    shouldStopPropagation: boolean;
    /** False while something lies over what the handler belongs to. */
    isInFront: () => boolean;
};

export type HandlerTable = Map<string, ShortcutHandler[]>;

const TEXT_FIELDS = ['INPUT', 'TEXTAREA'];

function acceptsTarget({captureOnInputs, excludedNodes}: ShortcutHandler, targetKind: string | undefined): boolean {
    if (targetKind === undefined) {
        return true;
    }
    return !excludedNodes.includes(targetKind) && (captureOnInputs || !TEXT_FIELDS.includes(targetKind));
}

/** Offers a key to the handlers of its combination, in their order, until one keeps it to itself. */
export function bindHandlerToKeydownEvent(getDisplayName: (key: string, modifiers: string[]) => string, handlers: HandlerTable, event: KeyCommand): void {
    // A copy, because handlers come and go while they are called.
    const candidates = [...(handlers.get(getDisplayName(event.key, event.modifiers)) ?? [])];
    for (const handler of candidates) {
        if (!acceptsTarget(handler, event.targetKind) || !handler.isInFront()) {
            continue;
        }
        handler.callback(event);
        if (handler.shouldPreventDefault) {
            event.preventDefault();
        }
        if (handler.shouldStopPropagation) {
            event.stopPropagation();
        }
        if (!handler.shouldBubble) {
            return;
        }
    }
}
