import {useCallback} from 'react';
import {CONST} from '@/CONST';
import {useActiveElementRole} from '@/hooks/input/useActiveElementRole';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useIsCoveredByModal} from '@/hooks/overlays/useIsCoveredByModal';
import {validateSubmitShortcut} from '@/libs/ui/validateSubmitShortcut';
import type {KeyCommand} from '@/platform/keyCommands';

type KeyboardShortcutComponentProps = {
    isDisabled?: boolean;
    isLoading?: boolean;
    onPress?: () => unknown;
    pressOnEnter?: boolean;
    allowBubble?: boolean;
    enterKeyEventListenerPriority?: number;
    /** Keeps the key bound while another screen is in front. */
    isPressOnEnterActive?: boolean;
    /** False: the key belongs to a text field that has the keyboard. */
    shouldPressOnEnterInTextFields?: boolean;
};

const nothing = () => {};
const ROLES: ReadonlySet<string> = new Set(Object.values(CONST.ROLE));
/** Roles that are no controls: a dialog or a page that has just opened has the keyboard itself, or its heading. */
const CONTAINER_ROLES: ReadonlySet<string> = new Set([CONST.ROLE.PRESENTATION, CONST.ROLE.DIALOG, CONST.ROLE.HEADER]);

/** Binds the Enter key to a button. Another control that has the keyboard keeps the key to itself, and so does a modal above. */
export function KeyboardShortcutComponent({
    isDisabled = false,
    isLoading = false,
    onPress = nothing,
    pressOnEnter = false,
    allowBubble = false,
    enterKeyEventListenerPriority = 0,
    isPressOnEnterActive = false,
    shouldPressOnEnterInTextFields = true,
}: KeyboardShortcutComponentProps) {
    const isScreenFocused = useIsScreenFocused();
    const isCovered = useIsCoveredByModal();
    const activeElementRole = useActiveElementRole() ?? '';
    const isTakenByFocusedControl = ROLES.has(activeElementRole) && !CONTAINER_ROLES.has(activeElementRole);

    const pressOnKey = useCallback(
        (event?: KeyCommand) => {
            if (validateSubmitShortcut(isDisabled, isLoading, event)) {
                onPress();
            }
        },
        [isDisabled, isLoading, onPress],
    );

    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ENTER, pressOnKey, {
        isActive: pressOnEnter && !isCovered && !isTakenByFocusedControl && (isScreenFocused || isPressOnEnterActive),
        captureOnInputs: shouldPressOnEnterInTextFields,
        shouldBubble: allowBubble,
        priority: enterKeyEventListenerPriority,
        shouldPreventDefault: false,
        isAlwaysInFront: isPressOnEnterActive,
    });
    return null;
}
