import type {PlainTranslationKey} from '@/languages';

/** "1,5" and "1 000" begin with a whole number, but mean another one. */
const WITH_MORE_DIGITS = /^\s*[-+]?\d+\D*\p{N}/u;

/** The whole number that the text begins with. Japanese keyboards have wide digits too. */
export const readQuantity = (text: string) => Number.parseInt(text.normalize('NFKC'), 10);

export function getQuantityErrorKey(text: string): PlainTranslationKey | undefined {
    const quantity = readQuantity(text);
    if (!text) {
        return 'common.error.fieldRequired';
    }
    if (Number.isNaN(quantity) || (quantity > 0 && WITH_MORE_DIGITS.test(text.normalize('NFKC')))) {
        return 'iou.error.invalidQuantity';
    }
    return quantity > 0 ? undefined : 'iou.error.quantityGreaterThanZero';
}
