import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: 'Wat je leden krijgen voor elke reisdag, per bestemming.',
    amount: 'Bedrag',
    currencyOfDestination: 'Dit is de valuta van alle tarieven van de bestemming.',
    defaultCategory: 'Standaardcategorie',
    deletePrompt: () => ({one: 'Weet je zeker dat je dit tarief wilt verwijderen?', other: 'Weet je zeker dat je deze tarieven wilt verwijderen?'}),
    deleteRates: () => ({one: 'Tarief verwijderen', other: 'Tarieven verwijderen'}),
    destination: 'Bestemming',
    empty: 'Er zijn nog geen dagvergoedingstarieven',
    emptySubtitle: 'Importeer een spreadsheet met de bestemmingen en bedragen van je bedrijf.',
    findRate: 'Bestemming zoeken',
    nameOfDestination: 'Alle tarieven van de bestemming krijgen de nieuwe naam.',
    subrate: 'Tarief',
};
