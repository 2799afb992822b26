import type {PlainTranslationKey} from '@/languages';

/** The whole number that the text begins with. */
export const readQuantity = (text: string) => Number.parseInt(text, 10);

export function getQuantityErrorKey(text: string): PlainTranslationKey | undefined {
    const quantity = readQuantity(text);
    if (!text) {
        return 'common.error.fieldRequired';
    }
    if (Number.isNaN(quantity)) {
        return 'iou.error.invalidQuantity';
    }
    return quantity > 0 ? undefined : 'iou.error.quantityGreaterThanZero';
}
