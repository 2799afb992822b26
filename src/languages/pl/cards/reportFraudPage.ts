/*
 * Provides the Polish wording for reporting a compromised virtual card, from the first prompt
 * through the code entry to the screen for its replacement; the indexed TranslationTable type
 * fixes which keys and arguments the object must have.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'Zastrzeż kartę i otrzymaj nową',
    enterMagicCode: ({contactMethod}) => `Wprowadź magiczny kod wysłany na ${contactMethod}, aby zastrzec kartę.`,
    replacement: {
        button: 'Pokaż nową kartę',
        text: 'Twoja stara karta jest trwale zastrzeżona. Pamiętaj, aby podać numer nowej wszystkim, którzy regularnie Cię obciążają.',
        title: 'Twoja nowa karta jest gotowa',
    },
    text: 'Jeśli ktoś zdobył numer Twojej karty, natychmiast ją zastrzeżemy i damy Ci nową, z której możesz od razu korzystać.',
    title: 'Zgłoś oszustwo na karcie wirtualnej',
};
