export const messageConstants = {
    // Attributes of attachments in a message's HTML. The HTML engine knows only lower case.
    ATTACHMENT_ID_ATTRIBUTE: 'data-attachment-id',
    ATTACHMENT_SOURCE_ATTRIBUTE: 'data-ledgerra-source',
    /** Where the file lay before it was sent. No other attribute may contain this text. */
    ATTACHMENT_OPTIMISTIC_SOURCE_ATTRIBUTE: 'data-optimistic-src',
    ATTACHMENT_PREVIEW_ATTRIBUTE: 'data-preview-src',
    ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE: 'data-name',
    ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE: 'data-thumbnail-url',
    ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE: 'data-thumbnail-width',
    ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE: 'data-thumbnail-height',
    ATTACHMENT_DURATION_ATTRIBUTE: 'data-duration',
    REVERSED_TRANSACTION_ATTRIBUTE: 'is-reversed-transaction',
    HIDDEN_MESSAGE_ATTRIBUTE: 'is-hidden-message',

    /** Formatting that a task's title does without, because it is one line of plain type. */
    TASK_TITLE_DISABLED_RULES: ['heading1', 'newline', 'reportMentions'],

    // Emoji
    /** No skin tone chosen: the yellow one. The others are 0 to 4, from dark to light. */
    EMOJI_DEFAULT_SKIN_TONE: -1,
    /** In px, where it is no sheet over the whole width. */
    EMOJI_PICKER_SIZE: {WIDTH: 344, HEIGHT: 470},
    EMOJI_NUM_PER_ROW: 8,
    EMOJI_PICKER_HEADER_HEIGHT: 40,
    /** The search field and the foot of the picker, with the room around them and above the sheet. */
    EMOJI_PICKER_TEXT_INPUT_SIZES: 200,
    NON_NATIVE_EMOJI_PICKER_LIST_HEIGHT: 300,
    CATEGORY_SHORTCUT_BAR_HEIGHT: 40,
    /** Characters that join emoji or choose their look, and show nothing themselves. */
    INVISIBLE_CODEPOINTS: ['\u200D', '\uFE0E', '\uFE0F', '\u2060'],
} as const;
