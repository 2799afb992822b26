/*
 * Provides the German texts for locking an account after suspicious activity, including what the
 * lock blocks.
 */
import type {TranslationTable} from '../../types';

/**
 * The descriptions promise specific effects, blocked cards and no new outgoing payments, so they
 * must change whenever that behaviour does.
 */
export const lockAccountPage: TranslationTable['lockAccountPage'] = {
    areYouSure: 'Möchtest du dein Konto wirklich sperren?',
    compromisedDescription:
        'Ist dir etwas Merkwürdiges aufgefallen? Sperre dein Konto, und niemand kann damit Geld senden oder ausgeben: Karten werden blockiert, und es gehen keine neuen Zahlungen hinaus.',
    lockAccount: 'Konto sperren',
    onceLocked: 'Du kannst weiterhin alles lesen. Um dein Konto zu entsperren, muss unser Team zuerst prüfen, ob es sicher ist.',
    reportSuspiciousActivity: 'Verdächtige Aktivität melden',
    unlockAccount: 'Konto entsperren',
};
