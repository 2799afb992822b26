import {CONST} from '@/CONST';
import {close} from '@/libs/actions/Modal';
import {markAllMessagesAsRead} from '@/libs/actions/Report';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {toggleTestToolsModal} from '@/libs/actions/Troubleshoot/testToolsModal';
import {Navigation} from '@/libs/Navigation';
import {KeyboardShortcut} from '@/libs/ui/KeyboardShortcut';
import {ROUTES} from '@/ROUTES';

const {SHORTCUTS, SEARCH, NEW_CHAT, DEBUG, MARK_ALL_MESSAGES_AS_READ} = CONST.KEYBOARD_SHORTCUTS;

type ShortcutActions = {
    /** Absent while there is no search to open. */
    toggleSearch?: () => void;
};

function openShortcutsPage(): void {
    close(() => {
        if (Navigation.isOnboardingFlow()) {
            return;
        }
        const activeRoute = Navigation.getActiveRoute();
        if (!activeRoute.startsWith(`/${ROUTES.KEYBOARD_SHORTCUTS.route}`)) {
            Navigation.navigate(ROUTES.KEYBOARD_SHORTCUTS.getRoute(activeRoute));
        }
    });
}

/** The key combinations that work everywhere in the signed-in app, while one types too. Returns what removes them. */
export function registerAppShortcuts({toggleSearch}: ShortcutActions): () => void {
    const search = callFunctionIfActionIsAllowed(() => {
        if (!Navigation.isOnboardingFlow()) {
            toggleSearch?.();
        }
    });
    const startChat = callFunctionIfActionIsAllowed(() => {
        if (!Navigation.isOnboardingFlow()) {
            close(() => Navigation.navigate(ROUTES.NEW));
        }
    });
    const removals = [
        KeyboardShortcut.subscribe(SHORTCUTS.shortcutKey, openShortcutsPage, SHORTCUTS.descriptionKey, SHORTCUTS.modifiers, true),
        KeyboardShortcut.subscribe(SEARCH.shortcutKey, search, SHORTCUTS.descriptionKey, SHORTCUTS.modifiers, true),
        KeyboardShortcut.subscribe(DEBUG.shortcutKey, toggleTestToolsModal, DEBUG.descriptionKey, DEBUG.modifiers, true),
        KeyboardShortcut.subscribe(NEW_CHAT.shortcutKey, startChat, NEW_CHAT.descriptionKey, NEW_CHAT.modifiers, true),
        KeyboardShortcut.subscribe(
            MARK_ALL_MESSAGES_AS_READ.shortcutKey,
            markAllMessagesAsRead,
            MARK_ALL_MESSAGES_AS_READ.descriptionKey,
            MARK_ALL_MESSAGES_AS_READ.modifiers,
            true,
        ),
    ];
    return () => {
        for (const remove of removals) {
            remove();
        }
    };
}
