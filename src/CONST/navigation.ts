export const navigationConstants = {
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
