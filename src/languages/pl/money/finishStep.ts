/*
 * Tells the user in Polish that their details are being checked for about one working day.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Czat z Dovetta',
    reviewing: 'Sprawdzamy Twoje informacje',
    reviewingDescription: 'Zajmie to około jednego dnia roboczego. Damy Ci znać, gdy konto bankowe będzie gotowe lub gdyby czegoś brakowało.',
};
