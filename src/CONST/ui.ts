/** Kinds, measures and times of the UI kit. Measures are in points, times in milliseconds. */
export const uiConstants = {
    AVATAR_SIZE: {
        MENTION_ICON: 'mention-icon',
        SMALL_SUBSCRIPT: 'small-subscript',
        MID_SUBSCRIPT: 'mid-subscript',
        SUBSCRIPT: 'subscript',
        SMALLER: 'smaller',
        SMALL: 'small',
        SMALL_NORMAL: 'small-normal',
        DEFAULT: 'default',
        MEDIUM: 'medium',
        LARGE: 'large',
        X_LARGE: 'x-large',
        XX_LARGE: 'xx-large',
    },
    ICON_TYPE_ICON: 'icon',
    ICON_TYPE_AVATAR: 'avatar',
    ICON_TYPE_WORKSPACE: 'workspace',
    ICON_TYPE_PLAID: 'plaid',

    BUTTON_STATES: {
        DEFAULT: 'default',
        ACTIVE: 'active',
        PRESSED: 'pressed',
        COMPLETE: 'complete',
        DISABLED: 'disabled',
    },
    DROPDOWN_BUTTON_SIZE: {
        EXTRA_SMALL: 'extra-small',
        SMALL: 'small',
        MEDIUM: 'medium',
        LARGE: 'large',
    },
    /** The toolkit's own names for its spinner. */
    ACTIVITY_INDICATOR_SIZE: {
        SMALL: 'small',
        LARGE: 'large',
    },
    DIRECTION: {
        LEFT: 'left',
        RIGHT: 'right',
        UP: 'up',
        DOWN: 'down',
    },
    LAYOUT_WIDTH: {
        NARROW: 'narrow',
        WIDE: 'wide',
    },
    OPTION_MODE: {
        DEFAULT: 'default',
        COMPACT: 'compact',
    },
    LIST_BEHAVIOR: {
        REGULAR: 'regular',
        INVERTED: 'inverted',
    },
    LIST_COMPONENTS: {
        HEADER: 'header',
        FOOTER: 'footer',
    },
    SEARCH_SELECTOR: {
        SELECTION_MODE_SINGLE: 'single',
        SELECTION_MODE_MULTI: 'multi',
    },
    CONTEXT_MENU_TYPES: {
        LINK: 'link',
        EMAIL: 'email',
        TEXT: 'text',
        REPORT: 'report',
        REPORT_ACTION: 'reportAction',
    },
    /** What the phone draws below the app. */
    NAVIGATION_BAR_TYPE: {
        NONE: 'none',
        SOFT_KEYS: 'soft-keys',
        GESTURE_BAR: 'gesture-bar',
    },
    EMPTY_STATE_MEDIA: {
        ANIMATION: 'animation',
        ILLUSTRATION: 'illustration',
        VIDEO: 'video',
    },
    TIME_PERIOD: {
        AM: 'AM',
        PM: 'PM',
    },

    /** Names by which screen readers know what an element is. */
    ROLE: {
        ALERT: 'alert',
        BUTTON: 'button',
        CHECKBOX: 'checkbox',
        COMBOBOX: 'combobox',
        DIALOG: 'dialog',
        FORM: 'form',
        GROUP: 'group',
        HEADER: 'heading',
        IMG: 'img',
        LINK: 'link',
        LIST: 'list',
        LIST_ITEM: 'listitem',
        MENU: 'menu',
        MENUITEM: 'menuitem',
        NAVIGATION: 'navigation',
        NONE: 'none',
        OPTION: 'option',
        PRESENTATION: 'presentation',
        PROGRESSBAR: 'progressbar',
        RADIO: 'radio',
        RADIOGROUP: 'radiogroup',
        SEARCHBOX: 'searchbox',
        SLIDER: 'slider',
        SWITCH: 'switch',
        TAB: 'tab',
        TABLIST: 'tablist',
        TOOLBAR: 'toolbar',
    },
    /** The keys of their texts. */
    ACCESSIBILITY_LABELS: {
        EXPAND: 'composer.expand',
        COLLAPSE: 'composer.collapse',
    },

    MODAL: {
        MODAL_TYPE: {
            CENTERED: 'centered',
            CENTERED_UNSWIPEABLE: 'centered_unswipeable',
            CENTERED_SMALL: 'centered_small',
            CONFIRM: 'confirm',
            BOTTOM_DOCKED: 'bottom_docked',
            RIGHT_DOCKED: 'right_docked',
            POPOVER: 'popover',
            FULLSCREEN: 'fullscreen',
        },
        ANCHOR_ORIGIN_HORIZONTAL: {
            LEFT: 'left',
            CENTER: 'center',
            RIGHT: 'right',
        },
        ANCHOR_ORIGIN_VERTICAL: {
            TOP: 'top',
            CENTER: 'center',
            BOTTOM: 'bottom',
        },
        /** Where the focus goes when a popover closes. */
        RESTORE_FOCUS_TYPE: {
            /** Back to where it was. */
            DEFAULT: 'default',
            /** Nowhere, and the place is forgotten. */
            DELETE: 'delete',
            /** Back, but only once the next popover has closed too. */
            PRESERVE: 'preserve',
        },
        ANIMATION_TIMING: {
            DEFAULT_IN: 300,
            DEFAULT_OUT: 200,
        },
        POPOVER_MENU_PADDING: 8,
    },
    MODAL_EVENTS: {
        CLOSED: 'modalClosed',
    },
    EVENTS: {
        SCROLLING: 'scrolling',
    },
    GROWL: {
        SUCCESS: 'success',
        ERROR: 'error',
        WARNING: 'warning',
        DURATION: 2000,
        DURATION_LONG: 3500,
    },

    /** With its border as wide as a field of the right-hand panel. */
    POPOVER_DATE_WIDTH: 333,
    POPOVER_DATE_MIN_HEIGHT: 322,
    POPOVER_DATE_MAX_HEIGHT: 366,
    POPOVER_DROPDOWN_WIDTH: 336,
    POPOVER_DROPDOWN_MAX_HEIGHT: 416,
    /** About the width of one digit in an amount field. */
    CHARACTER_WIDTH: 8,
    OFFLINE_INDICATOR_HEIGHT: 25,
    COMPOSER_MAX_HEIGHT: 125,
    CHAT_FOOTER_SECONDARY_ROW_HEIGHT: 15,
    CHAT_FOOTER_SECONDARY_ROW_PADDING: 5,
    LHN_SKELETON_VIEW_ITEM_HEIGHT: 64,
    CHAT_SKELETON_VIEW: {
        AVERAGE_ROW_HEIGHT: 80,
        /** By the number of lines in the message, at most 3. */
        HEIGHT_FOR_ROW_COUNT: {1: 60, 2: 80, 3: 100},
    },
    HORIZONTAL_SPACER: {
        DEFAULT_BORDER_BOTTOM_WIDTH: 1,
        DEFAULT_MARGIN_VERTICAL: 8,
        HIDDEN_BORDER_BOTTOM_WIDTH: 0,
        HIDDEN_MARGIN_VERTICAL: 0,
    },
    EMPTY_STATE_BACKGROUND: {
        SMALL_SCREEN: {IMAGE_HEIGHT: 300},
        WIDE_SCREEN: {IMAGE_HEIGHT: 450},
    },
    /** How far the background follows the phone's movement. */
    ANIMATION_GYROSCOPE_VALUE: 0.4,
    /** Width by height of the pictures above teaching dialogs. */
    ILLUSTRATION_ASPECT_RATIO: 39 / 22,
    DROPDOWN_SCROLL_THRESHOLD: 5,
    AUTO_COMPLETE_SUGGESTER: {
        SUGGESTER_INNER_PADDING: 8,
        SUGGESTION_ROW_HEIGHT: 40,
        MAX_AMOUNT_OF_SUGGESTIONS: 20,
        MAX_AMOUNT_OF_VISIBLE_SUGGESTIONS_IN_CONTAINER: 5,
        /** Mentions everybody in the chat. */
        HERE_TEXT: '@here',
    },

    ANIMATED_TRANSITION: 300,
    SIDE_PANEL_ANIMATED_TRANSITION: 300,
    TOOLTIP_ANIMATION_DURATION: 500,
    COMPOSER_FOCUS_DELAY: 150,
    /** Some screens never report the end of their transition. */
    SCREEN_TRANSITION_END_TIMEOUT: 1000,
    // The highlight of a new row: it opens, lights up, and fades
    ANIMATED_HIGHLIGHT_ENTRY_DELAY: 50,
    ANIMATED_HIGHLIGHT_ENTRY_DURATION: 300,
    ANIMATED_HIGHLIGHT_START_DELAY: 10,
    ANIMATED_HIGHLIGHT_START_DURATION: 300,
    ANIMATED_HIGHLIGHT_END_DELAY: 800,
    ANIMATED_HIGHLIGHT_END_DURATION: 2000,
    // How long a feature that was just switched on stays highlighted in a workspace's menu
    ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DELAY: 7000,
    ANIMATED_HIGHLIGHT_WORKSPACE_FEATURE_ITEM_END_DURATION: 3000,

    // Elements that others look for by name
    BACK_BUTTON_NATIVE_ID: 'backButton',
    EMOJI_PICKER_BUTTON_NATIVE_ID: 'emojiPickerButton',
    OVERLAY: {
        TOP_BUTTON_NATIVE_ID: 'overLayTopButton',
        BOTTOM_BUTTON_NATIVE_ID: 'overLayBottomButton',
    },
    /** Marks what is left out when messages are selected and copied. */
    SELECTION_SCRAPER_HIDDEN_ELEMENT: 'selection-scrapper-hidden-element',
    INNER_BOX_SHADOW_ELEMENT: 'inner-box-shadow-element',

    /** Tabs. Their values are names of screens too, so each is unlike every other. */
    TAB: {
        IOU_REQUEST_TYPE: 'iouRequestType',
        DISTANCE_REQUEST_TYPE: 'distanceRequestType',
        SPLIT_EXPENSE_TAB_ID: 'SplitExpenseTabs',
        NEW_CHAT_TAB_ID: 'NewChatTabs',
        NEW_CHAT: 'chat',
        NEW_ROOM: 'room',
        DEBUG_TAB_ID: 'DebugTabs',
        SHARE: {
            NAVIGATOR_ID: 'ShareTabs',
            SHARE: 'share',
            SUBMIT: 'submit',
        },
        SPLIT: {
            AMOUNT: 'split-amount',
            PERCENTAGE: 'split-percentage',
            DATE: 'split-date',
        },
        RECEIPT_PARTNERS: {
            NAVIGATOR_ID: 'ReceiptPartnersTabs',
            ALL: 'all',
            LINKED: 'linked',
            OUTSTANDING: 'outstanding',
        },
    },

    /** What the assistant answers to an opinion of the app. */
    APP_REVIEW_REPLIES: {
        positive: "Hi there! I'm glad to hear you're enjoying Ledgerra. What's your favorite thing about the app? Thanks!",
        negative: "Hi there! I'm sorry to hear you aren't fully satisfied with Ledgerra. What's your #1 frustration? Thanks!",
    },
} as const;
