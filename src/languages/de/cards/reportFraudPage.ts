/*
 * Holds the German texts for reporting fraud on a virtual card, from the explanation to the page
 * for the replacement card. The text for the code prompt is built per call, the others are fixed
 * strings.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'Karte sperren und neue holen',
    enterMagicCode: ({contactMethod}) => `Bitte gib den Magic-Code ein, der an ${contactMethod} gesendet wurde, um deine Karte zu sperren.`,
    replacement: {
        button: 'Neue Karte anzeigen',
        text: 'Deine alte Karte ist endgültig gesperrt. Denk daran, die Nummer der neuen überall anzugeben, wo regelmäßig abgebucht wird.',
        title: 'Deine neue Karte ist bereit',
    },
    text: 'Wenn jemand an die Nummer deiner Karte gekommen ist, sperren wir sie sofort und geben dir eine neue, die du gleich verwenden kannst.',
    title: 'Betrug mit virtueller Karte melden',
};
