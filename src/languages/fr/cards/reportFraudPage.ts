/*
 * Supplies the French wording for blocking a virtual card after fraud and presenting its
 * replacement.
 */
import type {TranslationTable} from '../../types';

/**
 * The replacement texts speak of a finished block, so they fit only after the card has been
 * replaced.
 */
export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'Bloquer la carte et en obtenir une nouvelle',
    // Names the block as the action that the code confirms.
    enterMagicCode: ({contactMethod}) => `Saisissez le code magique envoyé à ${contactMethod} pour bloquer votre carte.`,
    replacement: {
        button: 'Afficher la nouvelle carte',
        text: 'Votre ancienne carte est bloquée définitivement. Pensez à donner le numéro de la nouvelle à ceux qui vous prélèvent régulièrement.',
        title: 'Votre nouvelle carte est prête',
    },
    text: 'Si quelqu’un s’est procuré le numéro de votre carte, nous la bloquons immédiatement et vous en donnons une nouvelle, utilisable tout de suite.',
    title: 'Signaler une fraude à la carte virtuelle',
};
