/*
 * Dutch texts asking to import the address book, with the promise that nobody is invited until the
 * user picks them.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: 'Vind mensen die je kent',
    prompt: 'Ledgerra kan de mensen uit je adresboek tonen als je iemand zoekt. Niemand wordt uitgenodigd tot jij diegene kiest.',
    allow: 'Contacten importeren',
    notNow: 'Niet nu',
};
