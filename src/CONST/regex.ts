import {LEDGERRA_DOMAIN} from './urls';

// One emoji: a flag of two letters, or a picture with its skin tone, its keycap, the pictures joined to it and the letters of a regional flag
const EMOJI =
    /\p{RI}{2}|(?:\p{Emoji_Modifier_Base}\p{Emoji_Modifier}|\p{Emoji_Presentation}|\p{Emoji}\uFE0F)\u20E3?(?:\u200D(?:\p{Emoji_Modifier_Base}\p{Emoji_Modifier}|\p{Emoji}\uFE0F?))*[\u{E0020}-\u{E007F}]*/u
        .source;

/**
 * Patterns marked "all" have the global flag and find every match. They remember where they stopped, so use them with `match`, `matchAll`
 * and `replace`, never with `test`.
 */
export const regexConstants = {
    REGEX: {
        // Characters
        /** All. */
        ANY_SPACE: /\s/g,
        WHITESPACE: /\s+/,
        /** All. */
        NON_NUMERIC: /\D/g,
        /** All. What people write into phone numbers besides digits and "+". */
        SPECIAL_CHARS_WITHOUT_NEWLINE: /[^\S\n]|[().\-/\u2010-\u2015\u00A0]/g,

        // Phone numbers
        DIGITS_AND_PLUS: /^\+?[\d\s().\-\u00A0]*\d[\d\s().\-\u00A0]*$/,
        PHONE_NUMBER: /^\+?\d{7,15}$/,

        // Messages
        EMPTY_COMMENT: /^\s*$/,
        /** Group 1 is the ID. */
        ATTACHMENT_ID: /chat-attachments\/(\d+)/,
        /** A distance expense's merchant is its distance and its rate, such as "12.5 mi @ $0.73 / mi". */
        DISTANCE_MERCHANT: /^[\d.,\s]*\d.* @ .+$/,
        /** All. Stands before the name of an account that was merged into another. */
        MERGED_ACCOUNT_PREFIX: /^MERGED_\d+@/g,
        /** All. */
        ENCODE_PERCENT_CHARACTER: /%25/g,

        // Emoji
        /** All emoji, one by one. */
        ALL_EMOJIS: new RegExp(EMOJI, 'gu'),
        /** All runs of emoji. */
        EMOJIS: new RegExp(`(?:${EMOJI})+`, 'gu'),
        /** All emoji codes, such as ":wave:". */
        EMOJI_NAME: /:[\p{L}\p{N}_+-]+:/gu,
        /** The code that is being typed, with its colon. */
        EMOJI_SUGGESTIONS: /:[\p{L}\p{N}_+-]{1,40}$/u,
        HAS_COLON_ONLY_AT_THE_BEGINNING: /^:[^:]+$/,
        /** Ends a word that may be an emoji code. */
        SPECIAL_CHAR_OR_EMOJI: new RegExp(`[\\s,.?!"'()\\[\\]{}<>*~\`/\\\\]|${EMOJI}`, 'u'),
        /** Ends a word that may be a mention. Group 1 keeps it in the list when a text is split. */
        SPACE_OR_EMOJI: new RegExp(`(\\s+|(?:${EMOJI})+)`, 'u'),

        // Times as a custom status shows them: "1:30 PM", "01-31 1:30 PM"
        TIME_STARTS_01: /^0?1:\d{2}\s?[AP]M$/i,
        TIME_FORMAT: /^\d{1,2}:\d{2}\s?[AP]M$/i,
        DATE_TIME_FORMAT: /^\d{1,2}-\d{1,2} \d{1,2}:\d{2}\s?[AP]M$/i,

        ROUTES: {
            VALIDATE_LOGIN: /^\/v\/\d+\/[^/]+$/,
        },
        /** Domain of the card feeds that belong to one workspace. Group 1 is the workspace's ID. */
        LEDGERRA_POLICY_DOMAIN_NAME: new RegExp(`^ledgerra-policy([a-z0-9]+)\\.${LEDGERRA_DOMAIN.replace('.', '\\.')}$`, 'i'),
    },

    /** All. What stands around the number in an amount such as "$1,250.00". */
    VIOLATION_LIMIT_REGEX: /[^\d.]+/g,
    /** The part of a login that a people search leaves out. */
    EMAIL_SEARCH_REGEX: /@.*$/,
    REGEX_LINK_IN_ANCHOR: /<a\s[^>]*?href="https?:\/\/[^"]*"/i,
    GENERIC_ZIP_CODE_REGEX: /^(?:(?![\s-])[\w -]{0,9}\w)?$/,

    // Markup in form fields. The tag patterns find all tags.
    VALIDATE_FOR_HTML_TAG_REGEX: /<\/?[a-z][^<>]*>/gi,
    /** Anything between angle brackets. */
    STRICT_VALIDATE_FOR_HTML_TAG_REGEX: /<[^<>]+>/g,
    /** A tag with a blank after its bracket, which some readers still take for one. */
    VALIDATE_FOR_LEADING_SPACES_HTML_TAG_REGEX: /<\s+\/?[a-z][^<>]*>/i,
    /** What looks like a tag and is none: "<3", "<-", "<>", and an address in angle brackets. */
    WHITELISTED_TAGS: [/^<>$/, /^<->$/, /^<\d[^<>]*>$/, /^<[^\s<>@]+@[^\s<>@]+>$/, /^<https?:\/\/[^\s<>]+>$/i],
} as const;
