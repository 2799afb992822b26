import {CONST} from '@/CONST';
import {addKeyCommandListener, type KeyCommand} from '@/platform/keyCommands';
import {getOperatingSystem} from '@/platform/operatingSystem';
import {bindHandlerToKeydownEvent, type HandlerTable} from './bindHandlerToKeydownEvent';

const DISPLAY_NAMES: Readonly<Record<string, string>> = CONST.KEYBOARD_SHORTCUT_KEY_DISPLAY_NAME;
const PLATFORM_KEYS: Readonly<Record<string, Readonly<Record<string, string>>>> = CONST.PLATFORM_SPECIFIC_KEYS;

/** How the keyboard's own service names keys without a letter. */
const SERVICE_KEY_NAMES: Readonly<Record<string, string>> = {
    keyinputenter: 'ENTER',
    keyinputescape: 'ESCAPE',
    keyinputuparrow: 'ARROWUP',
    keyinputdownarrow: 'ARROWDOWN',
    keyinputleftarrow: 'ARROWLEFT',
    keyinputrightarrow: 'ARROWRIGHT',
};

const handlers: HandlerTable = new Map();
let nextHandlerID = 0;
let isListening = false;

function getKeyName(key: string): string {
    return key === ' ' ? 'SPACE' : (SERVICE_KEY_NAMES[key.toLowerCase()] ?? key.toUpperCase());
}

/** The combination as people read it, which is also its name in the table: "Ctrl + K". */
function getDisplayName(key: string, modifiers?: string | readonly string[]): string {
    const prefix = typeof modifiers === 'string' ? [modifiers] : [...(modifiers ?? [])].sort();
    return [...prefix, getKeyName(key)].map((part) => DISPLAY_NAMES[part.toUpperCase()] ?? part).join(' + ');
}

function getPlatformEquivalentForKeys(keys: readonly string[]): string[] {
    return keys.map((key) => {
        const equivalents = PLATFORM_KEYS[key];
        return equivalents?.[getOperatingSystem()] ?? equivalents?.DEFAULT ?? key;
    });
}

function startListening() {
    if (!isListening) {
        isListening = true;
        addKeyCommandListener((event) => bindHandlerToKeydownEvent(getDisplayName, handlers, event));
    }
}

/**
 * Calls back when the combination is pressed and returns what ends that. `priority` is the place among the handlers of the
 * same combination: 0 is the front, so the newest comes first.
 */
function subscribe(
    shortcutKey: string,
    callback: (event?: KeyCommand) => void,
    _descriptionKey: string | null,
    modifiers: readonly string[] = ['CTRL'],
    captureOnInputs = false,
    shouldBubble = false,
    priority = 0,
    shouldPreventDefault = true,
    excludedNodes: readonly string[] = [],
    shouldStopPropagation = false,
    isInFront = () => true,
): () => void {
    startListening();
    const displayName = getDisplayName(shortcutKey, getPlatformEquivalentForKeys(modifiers));
    const list = handlers.get(displayName) ?? [];
    handlers.set(displayName, list);

    nextHandlerID += 1;
    const id = String(nextHandlerID);
    list.splice(priority, 0, {id, callback, captureOnInputs, shouldPreventDefault, shouldBubble, excludedNodes, shouldStopPropagation, isInFront});

    return () => {
        const index = list.findIndex((handler) => handler.id === id);
        if (index >= 0) {
            list.splice(index, 1);
        }
    };
}

/** Whether a key does something at this moment, wherever the focus is. */
const isBound = (shortcutKey: string): boolean => !!handlers.get(getDisplayName(shortcutKey))?.some(({isInFront}) => isInFront());

export const KeyboardShortcut = {subscribe, isBound, getDisplayName, getPlatformEquivalentForKeys};

export type {KeyCommand} from '@/platform/keyCommands';
