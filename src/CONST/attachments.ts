const MEGABYTE = 1_048_576; // bytes

/** Files that people send. Sizes are in bytes. */
export const attachmentConstants = {
    API_ATTACHMENT_VALIDATIONS: {
        MIN_SIZE: 240,
        MAX_SIZE: 24 * MEGABYTE,
        RECEIPT_MAX_SIZE: 10 * MEGABYTE,
        /** Files that can be added at one time. */
        MAX_FILE_LIMIT: 30,
        RECEIPT_ALLOWED_FILE_TYPES: [
            'jpg',
            'jpeg',
            'gif',
            'png',
            'pdf',
            'htm',
            'html',
            'text',
            'rtf',
            'doc',
            'docx',
            'tif',
            'tiff',
            'msword',
            'xml',
            'message',
            'heic',
        ],
    },
    FILE_VALIDATION_ERRORS: {
        WRONG_FILE_TYPE: 'wrongFileType',
        WRONG_FILE_TYPE_MULTIPLE: 'wrongFileTypeMultiple',
        FILE_TOO_LARGE: 'fileTooLarge',
        FILE_TOO_LARGE_MULTIPLE: 'fileTooLargeMultiple',
        FILE_TOO_SMALL: 'fileTooSmall',
        FILE_CORRUPTED: 'fileCorrupted',
        FOLDER_NOT_ALLOWED: 'folderNotAllowed',
        MAX_FILE_LIMIT_EXCEEDED: 'maxFileLimitExceeded',
        PROTECTED_FILE: 'protectedFile',
        CONVERSION_FAILED: 'conversionFailed',
    },
    ATTACHMENT_PICKER_TYPE: {
        FILE: 'file',
        IMAGE: 'image',
    },
    /** Where an attachment is shown. */
    ATTACHMENT_TYPE: {
        REPORT: 'report',
        NOTE: 'note',
        SEARCH: 'search',
        ONBOARDING: 'onboarding',
    },
    /** Header that carries the sign-in token when a message's file is fetched. */
    CHAT_ATTACHMENT_TOKEN_KEY: 'X-Chat-Attachment-Token',
    VIDEO_EXTENSIONS: ['mp4', 'mov', 'avi', 'wmv', 'flv', 'mkv', 'webm', '3gp', 'm4v', 'mpg', 'mpeg', 'ogv'],
    IMAGE_FILE_FORMAT: {
        PNG: 'image/png',
        WEBP: 'image/webp',
        JPEG: 'image/jpeg',
        /** An extension, for pictures without one. */
        JPG: 'jpg',
    },
    /** The first bytes of pictures from Apple's cameras, in hexadecimal. */
    HEIC_SIGNATURES: [
        '6674797068656963', // ftypheic
        '6674797068656978', // ftypheix
        '6674797068657663', // ftyphevc
        '667479706d696631', // ftypmif1
    ],
    /** What other apps can hand over. Android learns it from app.config.ts. */
    SHARE_FILE_MIMETYPE: {
        JPG: 'image/jpg',
        JPEG: 'image/jpeg',
        GIF: 'image/gif',
        PNG: 'image/png',
        WEBP: 'image/webp',
        HEIC: 'image/heic',
        IMG: 'image/*',
        PDF: 'application/pdf',
        MSWORD: 'application/msword',
        DOCX: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
        XLSX: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
        RTF: 'application/rtf',
        ZIP: 'application/zip',
        HTML: 'text/html',
        XML: 'text/xml',
        CSV: 'text/csv',
        TEXT: 'text/plain',
        MPEG: 'audio/mpeg',
        AAC: 'audio/aac',
        MP4: 'video/mp4',
        MOV: 'video/quicktime',
        TXT: 'txt',
    },

    AVATAR_ALLOWED_EXTENSIONS: ['jpg', 'jpeg', 'png', 'gif', 'bmp', 'svg'],
    AVATAR_MAX_ATTACHMENT_SIZE: 6 * MEGABYTE,
    AVATAR_MIN_WIDTH_PX: 80,
    AVATAR_MIN_HEIGHT_PX: 80,
    AVATAR_MAX_WIDTH_PX: 4096,
    AVATAR_MAX_HEIGHT_PX: 4096,
    AVATAR_CROP_MODAL: {
        /** Before the picture's own size is known. */
        INITIAL_SIZE: 250,
        MIN_SCALE: 1,
        MAX_SCALE: 10,
    },

    THUMBNAIL_IMAGE: {
        SMALL_SCREEN: {SIZE: 250},
        WIDE_SCREEN: {SIZE: 350},
        /** While the picture's size is unknown. */
        NAN_ASPECT_RATIO: 1.5,
    },
    IMAGE_OBJECT_POSITION: {
        TOP: 'top',
        INITIAL: 'initial',
    },
    /** Colours of electronic receipts, one of which belongs to each expense. */
    ERECEIPT_COLORS: {
        YELLOW: 'Yellow',
        ICE: 'Ice',
        BLUE: 'Blue',
        GREEN: 'Green',
        TANGERINE: 'Tangerine',
        PINK: 'Pink',
    },
    QR: {
        /** Parts of the code's side. */
        DEFAULT_LOGO_SIZE_RATIO: 0.25,
        DEFAULT_LOGO_MARGIN_RATIO: 0.02,
    },

    VIDEO_PLAYER: {
        MIN_WIDTH: 170,
        MIN_HEIGHT: 120,
        PLAYBACK_SPEEDS: [0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75, 2],
        CONTROLS_POSITION: {
            NATIVE: 32,
            NORMAL: 8,
        },
        CONTROLS_STATUS: {
            SHOW: 'show',
            HIDE: 'hide',
            VOLUME_ONLY: 'volumeOnly',
        },
    },
    VIDEO_PLAYER_TEST_ID: 'video-player',
} as const;
