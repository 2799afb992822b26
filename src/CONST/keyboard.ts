/*
 * Builds the app's table of keyboard shortcuts and the lookup tables for showing their keys and
 * for choosing on-screen keyboards. Each shortcut names its key twice: `shortcutKey` with
 * `modifiers` in the terms of key events, and, where there is a `trigger`, the input and modifier
 * flags for the key-command service. The two forms are written by hand, so a change to one needs
 * the same change in the other. Two small functions build the triggers that depend on the platform
 * while the module loads, and everything leaves through one read-only export.
 */
import {generalConstants} from './general';

/**
 * These values become property keys in the triggers and in `PLATFORM_SPECIFIC_KEYS`, so a lookup
 * has to use the same OS names. They must be set before the shortcut table is built: the functions
 * below are hoisted, but calling them before this line has run would throw a ReferenceError.
 */
const {IOS, MAC_OS} = generalConstants.OS;

// Texts by which the key-command service names the keys without a letter
const KEY_INPUT = {
    ENTER: 'keyInputEnter',
    ESCAPE: 'keyInputEscape',
    ARROW_UP: 'keyInputUpArrow',
    ARROW_DOWN: 'keyInputDownArrow',
    ARROW_LEFT: 'keyInputLeftArrow',
    ARROW_RIGHT: 'keyInputRightArrow',
} as const;

/** Control and a key, which is Command and the key on Apple's keyboards. */
function commandTrigger<Key extends string>(input: Key) {
    // `commandTrigger('k')` gives 'k' with 'control' under `DEFAULT` and 'k' with 'command' under
    // the two Apple keys. A platform without an entry of its own has to fall back to `DEFAULT`.
    // The type parameter and `as const` keep the texts as literal types instead of widening them
    // to string.
    return {
        DEFAULT: {input, modifierFlags: 'control'},
        [MAC_OS]: {input, modifierFlags: 'command'},
        [IOS]: {input, modifierFlags: 'command'},
    } as const;
}

/** The trigger of a shortcut that is pressed with the command key and Shift. */
function shiftedCommandTrigger<Key extends string>(input: Key) {
    // Both modifiers are joined in one flag text here, while `modifiers` lists them separately as
    // 'CTRL' and 'SHIFT'. The input stays a lower-case 'k' for `NEW_CHAT`, so only the flags tell
    // its trigger from that of `SEARCH`.
    return {
        DEFAULT: {input, modifierFlags: 'shiftControl'},
        [MAC_OS]: {input, modifierFlags: 'shiftCommand'},
        [IOS]: {input, modifierFlags: 'shiftCommand'},
    } as const;
}

/** `shortcutKey` is the name of the key in key events, `descriptionKey` ends the translation key of the entry in the list of shortcuts. */
const KEYBOARD_SHORTCUTS = {
    SEARCH: {shortcutKey: 'K', modifiers: ['CTRL'], descriptionKey: 'search', trigger: commandTrigger('k'), type: 'appShortcut'},
    NEW_CHAT: {shortcutKey: 'K', modifiers: ['CTRL', 'SHIFT'], descriptionKey: 'newChat', trigger: shiftedCommandTrigger('k'), type: 'appShortcut'},
    SHORTCUTS: {shortcutKey: 'J', modifiers: ['CTRL'], descriptionKey: 'openShortcutDialog', trigger: commandTrigger('j'), type: 'appShortcut'},
    DEBUG: {shortcutKey: 'D', modifiers: ['CTRL'], descriptionKey: 'openDebug', trigger: commandTrigger('d'), type: 'appShortcut'},
    COPY: {shortcutKey: 'C', modifiers: ['CTRL'], descriptionKey: 'copy', trigger: commandTrigger('c'), type: 'appShortcut'},
    MARK_ALL_MESSAGES_AS_READ: {
        shortcutKey: 'Escape',
        modifiers: ['SHIFT'],
        descriptionKey: 'markAllMessagesAsRead',
        trigger: {DEFAULT: {input: KEY_INPUT.ESCAPE, modifierFlags: 'shift'}},
        type: 'appShortcut',
    },
    ESCAPE: {shortcutKey: 'Escape', modifiers: [], descriptionKey: 'escape', trigger: {DEFAULT: {input: KEY_INPUT.ESCAPE}}, type: 'appShortcut'},
    ENTER: {shortcutKey: 'Enter', modifiers: [], descriptionKey: null, trigger: {DEFAULT: {input: KEY_INPUT.ENTER}}, type: 'navigationShortcut'},
    CTRL_ENTER: {shortcutKey: 'Enter', modifiers: ['CTRL'], descriptionKey: null, trigger: commandTrigger(KEY_INPUT.ENTER), type: 'navigationShortcut'},
    ARROW_UP: {shortcutKey: 'ArrowUp', modifiers: [], descriptionKey: null, trigger: {DEFAULT: {input: KEY_INPUT.ARROW_UP}}, type: 'navigationShortcut'},
    ARROW_DOWN: {shortcutKey: 'ArrowDown', modifiers: [], descriptionKey: null, trigger: {DEFAULT: {input: KEY_INPUT.ARROW_DOWN}}, type: 'navigationShortcut'},
    ARROW_LEFT: {shortcutKey: 'ArrowLeft', modifiers: [], descriptionKey: null, trigger: {DEFAULT: {input: KEY_INPUT.ARROW_LEFT}}, type: 'navigationShortcut'},
    ARROW_RIGHT: {
        shortcutKey: 'ArrowRight',
        modifiers: [],
        descriptionKey: null,
        trigger: {DEFAULT: {input: KEY_INPUT.ARROW_RIGHT}},
        type: 'navigationShortcut',
    },
    HOME: {shortcutKey: 'Home', modifiers: [], descriptionKey: null, type: 'navigationShortcut'},
    END: {shortcutKey: 'End', modifiers: [], descriptionKey: null, type: 'navigationShortcut'},
    // Known by name only: inputs deal with these keys themselves
    SPACE: {shortcutKey: ' ', modifiers: [], descriptionKey: null, type: 'navigationShortcut'},
    TAB: {shortcutKey: 'Tab', modifiers: [], descriptionKey: null, type: 'navigationShortcut'},
    BACKSPACE: {shortcutKey: 'Backspace', modifiers: [], descriptionKey: null, type: 'navigationShortcut'},
} as const;

/**
 * The `type` texts in the shortcut table are written out again, so they must stay equal to the
 * values of `KEYBOARD_SHORTCUTS_TYPES`. Shortcuts list 'CTRL' on every platform;
 * `PLATFORM_SPECIFIC_KEYS` maps it to 'META' on Apple systems, whose display name is 'Cmd'.
 */
export const keyboardConstants = {
    KEYBOARD_SHORTCUTS,
    KEYBOARD_SHORTCUTS_TYPES: {
        /** Opens or does something anywhere in the app. */
        APP_SHORTCUT: 'appShortcut',
        /** Moves the focus or presses what has it. */
        NAVIGATION_SHORTCUT: 'navigationShortcut',
    },
    KEYBOARD_SHORTCUT_KEY_DISPLAY_NAME: {
        CTRL: 'Ctrl',
        META: 'Cmd',
        SHIFT: 'Shift',
        ALT: 'Alt',
        ENTER: 'Enter',
        ESCAPE: 'Esc',
        BACKSPACE: 'Backspace',
        TAB: 'Tab',
        SPACE: 'Space',
        ARROWUP: '↑',
        ARROWDOWN: '↓',
        ARROWLEFT: '←',
        ARROWRIGHT: '→',
    },
    PLATFORM_SPECIFIC_KEYS: {
        CTRL: {
            DEFAULT: 'CTRL',
            [MAC_OS]: 'META',
            [IOS]: 'META',
        },
    },

    /** On-screen keyboard of a text field. */
    INPUT_MODE: {
        NONE: 'none',
        TEXT: 'text',
        DECIMAL: 'decimal',
        NUMERIC: 'numeric',
        TEL: 'tel',
        SEARCH: 'search',
        EMAIL: 'email',
        URL: 'url',
    },
    KEYBOARD_TYPE: {
        DEFAULT: 'default',
        NUMBER_PAD: 'number-pad',
        DECIMAL_PAD: 'decimal-pad',
        NUMBERS_AND_PUNCTUATION: 'numbers-and-punctuation',
        PHONE_PAD: 'phone-pad',
        EMAIL_ADDRESS: 'email-address',
        URL: 'url',
    },
} as const;
