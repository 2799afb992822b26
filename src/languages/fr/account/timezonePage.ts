/*
 * Supplies the French wording of the time zone settings, where the zone either follows the device
 * or is chosen by hand.
 */
import type {TranslationTable} from '../../types';

export const timezonePage: TranslationTable['timezonePage'] = {
    automatic: 'Définir automatiquement',
    automaticText: 'Suit le fuseau horaire de cet appareil.',
    isAutomatic: 'Votre fuseau horaire suit votre appareil. Désactivez cette option pour en choisir un.',
    text: 'Les autres voient l’heure qu’il est pour vous.',
    timezone: 'Fuseau horaire',
};
