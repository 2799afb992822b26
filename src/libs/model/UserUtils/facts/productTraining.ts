import type {DismissedProductTraining, Maybe} from '@/types';

/** Older apps wrote a plain text in place of the record. */
export function isProductTrainingElementDismissed(name: string, dismissed: Maybe<DismissedProductTraining>): boolean {
    const entry = dismissed?.[name];
    return !!(typeof entry === 'string' ? entry : entry?.timestamp);
}
