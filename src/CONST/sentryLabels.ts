/** What the tracing service calls the elements that people press. */
export const sentryLabelConstants = {
    SENTRY_LABEL: {
        SIDEBAR: {
            SIGN_IN_BUTTON: 'Sidebar-SignInButton',
        },
        FAB_MENU: {
            QUICK_ACTION: 'FabMenu-QuickAction',
        },
        SEARCH: {
            SEARCH_BUTTON: 'Search-SearchButton',
        },
        REPORT: {
            LIST_BOUNDARY_LOADER_RETRY: 'Report-ListBoundaryLoaderRetry',
        },
        REPORT_PREVIEW: {
            ADD_EXPENSE_BUTTON: 'ReportPreview-AddExpenseButton',
            SUBMIT_BUTTON: 'ReportPreview-SubmitButton',
            APPROVE_BUTTON: 'ReportPreview-ApproveButton',
            PAY_BUTTON: 'ReportPreview-PayButton',
            EXPORT_BUTTON: 'ReportPreview-ExportButton',
            VIEW_BUTTON: 'ReportPreview-ViewButton',
        },
        MORE_MENU: {
            ADD_EXPENSE_CREATE: 'MoreMenu-AddExpenseCreate',
            ADD_EXPENSE_TRACK_DISTANCE: 'MoreMenu-AddExpenseTrackDistance',
            ADD_EXPENSE_UNREPORTED: 'MoreMenu-AddExpenseUnreported',
            EXPORT_FILE: 'MoreMenu-ExportFile',
        },
        TASK: {
            VIEW_TITLE: 'Task-ViewTitle',
            VIEW_CHECKBOX: 'Task-ViewCheckbox',
        },
        RECEIPT: {
            IMAGE: 'Receipt-Image',
        },
        RECEIPT_MODAL: {
            REPLACE_RECEIPT: 'ReceiptModal-ReplaceReceipt',
            DOWNLOAD_RECEIPT: 'ReceiptModal-DownloadReceipt',
            DELETE_RECEIPT: 'ReceiptModal-DeleteReceipt',
        },
        ATTACHMENT_CAROUSEL: {
            ITEM: 'AttachmentCarousel-Item',
            PREVIOUS_BUTTON: 'AttachmentCarousel-PreviousButton',
            NEXT_BUTTON: 'AttachmentCarousel-NextButton',
            MODERATION_BUTTON: 'AttachmentCarousel-ModerationButton',
        },
        EMOJI_PICKER: {
            BUTTON: 'EmojiPicker-Button',
            SEARCH_INPUT: 'EmojiPicker-SearchInput',
            CATEGORY_SHORTCUT: 'EmojiPicker-CategoryShortcut',
        },
        VIDEO_PLAYER: {
            VIDEO: 'VideoPlayer-Video',
            MUTE_BUTTON: 'VideoPlayer-MuteButton',
        },
    },
} as const;
