import {SCREENS} from '@/SCREENS';

export const navigationConstants = {
    /** Pages to which nobody wants to return when the app starts again. */
    EXCLUDE_FROM_LAST_VISITED_PATH: [
        SCREENS.NOT_FOUND,
        SCREENS.SAML_SIGN_IN,
        SCREENS.VALIDATE_LOGIN,
        SCREENS.UNLINK_LOGIN,
        SCREENS.TRANSITION_BETWEEN_APPS,
        SCREENS.MIGRATED_USER_WELCOME_MODAL.ROOT,
    ],
    NAVIGATION: {
        ACTION_TYPE: {
            // The navigation framework's own types
            NAVIGATE: 'NAVIGATE',
            PUSH: 'PUSH',
            REPLACE: 'REPLACE',
            POP_TO: 'POP_TO',
            PRELOAD: 'PRELOAD',
            // What the root stack's router knows beside them
            DISMISS_MODAL: 'DISMISS_MODAL',
            OPEN_WORKSPACE_SPLIT: 'OPEN_WORKSPACE_SPLIT',
            OPEN_DOMAIN_SPLIT: 'OPEN_DOMAIN_SPLIT',
            TOGGLE_SIDE_PANEL_WITH_HISTORY: 'TOGGLE_SIDE_PANEL_WITH_HISTORY',
        },
    },
    NAVIGATION_ACTIONS: {
        RESET: 'RESET',
    },
} as const;
