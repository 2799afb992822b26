/*
 * Explains in Italian why contacts are requested, and promises that importing them invites nobody
 * by itself.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: 'Trova chi conosci',
    prompt: 'Quando cerchi qualcuno, Ledgerra può mostrare le persone della tua rubrica. Nessuno viene invitato finché non lo scegli tu.',
    allow: 'Importa contatti',
    notNow: 'Non ora',
};
