/*
 * Gives electronic receipts and file types their colours. An expense id or a file extension is
 * first turned into a colour code, and the code then selects a set of background, text and title
 * colours.
 */
import {CONST} from '@/CONST';
import {colors} from '../colors';

type ColorCode = (typeof CONST.ERECEIPT_COLORS)[keyof typeof CONST.ERECEIPT_COLORS];

export type EReceiptColors = {backgroundColor: string; color: string; titleColor: string};

const {YELLOW, ICE, BLUE, GREEN, TANGERINE, PINK} = CONST.ERECEIPT_COLORS;

/**
 * The position in this list decides which ids get which colour, so reordering or adding a code
 * recolours existing receipts.
 */
const CODES: readonly ColorCode[] = [YELLOW, ICE, BLUE, GREEN, TANGERINE, PINK];

const COLORS: Readonly<Record<ColorCode, EReceiptColors>> = {
    [YELLOW]: {backgroundColor: colors.yellow800, color: colors.yellow400, titleColor: colors.yellow100},
    [ICE]: {backgroundColor: colors.ice800, color: colors.ice400, titleColor: colors.ice100},
    [BLUE]: {backgroundColor: colors.blue800, color: colors.blue300, titleColor: colors.blue100},
    [GREEN]: {backgroundColor: colors.green800, color: colors.green400, titleColor: colors.green100},
    [TANGERINE]: {backgroundColor: colors.tangerine800, color: colors.tangerine300, titleColor: colors.tangerine100},
    [PINK]: {backgroundColor: colors.pink800, color: colors.pink400, titleColor: colors.pink100},
};

/**
 * The patterns cover the whole extension without its dot and ignore case; ".pdf" would match none
 * and end as YELLOW.
 */
const FILE_CODES: ReadonlyArray<[RegExp, ColorCode]> = [
    [/^pdf$/i, TANGERINE],
    [/^(csv|xls|xlsx|numbers|ods)$/i, GREEN],
    [/^(doc|docx|txt|rtf|odt|pages)$/i, BLUE],
    [/^(html?|xml|json|eml|msg)$/i, PINK],
    [/^(jpe?g|png|gif|heic|webp|svg|tiff?)$/i, ICE],
];

export const eReceiptUtils = {
    /** The same expense always gets the same colour, on every device. */
    getEReceiptColorCode: (transaction: {transactionID?: string; parentTransactionID?: string} | undefined): ColorCode => {
        // The parent's id comes first, so expenses with the same parent share one colour.
        const id = transaction?.parentTransactionID || transaction?.transactionID || '';
        // For the id "AB" the sum is 65 + 66 = 131, and 131 % 6 = 5 picks PINK.
        const sum = [...id].reduce((total, character) => total + character.charCodeAt(0), 0);
        return CODES[sum % CODES.length] ?? YELLOW;
    },
    getFileExtensionColorCode: (fileExtension?: string): ColorCode => FILE_CODES.find(([pattern]) => pattern.test(fileExtension ?? ''))?.[1] ?? YELLOW,
    getEReceiptColorStyles: (colorCode: ColorCode): EReceiptColors => COLORS[colorCode],
};
