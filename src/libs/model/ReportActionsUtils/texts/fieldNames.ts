import type {PlainTranslationKey} from '@/languages';
import {translateLocal, writeInSentence} from '@/libs/text/Localize';

const FIELDS: Readonly<Record<string, PlainTranslationKey | undefined>> = {
    category: 'common.category',
    defaultCategory: 'workspace.distanceRates.defaultCategory',
    'GL Code': 'workspace.categories.glCode',
    rate: 'common.rate',
    tag: 'common.tag',
    unit: 'workspace.distanceRates.unit',
};

/** What the log calls by the name of its field, in the reader's language. */
export function nameField(field: string): string {
    const key = FIELDS[field];
    return key ? writeInSentence(translateLocal(key)) : field;
}
