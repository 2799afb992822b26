/*
 * Supplies the Dutch texts for choosing, uploading and editing a profile photo.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'Of kies een letter',
    chooseCreature: 'Of kies een wezentje',
    // The number tells otherwise equal descriptions apart: 3 gives "Wezentje 3".
    creature: ({number}) => `Wezentje ${number}`,
    // Letter B with number 2 reads "Letter B, kleur 2".
    letter: ({letter, number}) => `Letter ${letter}, kleur ${number}`,
    notSaved: 'De foto kon niet worden gemaakt. Probeer het opnieuw.',
    title: 'Profielfoto bewerken',
    uploadFailed: 'Je foto kon niet worden opgeslagen. Probeer het opnieuw.',
    uploadPhoto: 'Foto uploaden',
};
