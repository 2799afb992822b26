/** A key of a hardware keyboard that went down, as `CONST.KEYBOARD_SHORTCUTS` names keys and modifiers. */
export type KeyCommand = {
    key: string;
    modifiers: string[];
    /** Kind of the element that had the keyboard, in capitals ("INPUT"), or nothing. */
    targetKind: string | undefined;
    /** The key is being held, and this is not its first report. */
    isRepeat?: boolean;
    preventDefault: () => void;
    stopPropagation: () => void;
};
