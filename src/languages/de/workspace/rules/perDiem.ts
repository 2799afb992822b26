import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: 'Was deine Mitglieder für jeden Tag einer Reise erhalten, je nach Reiseziel.',
    amount: 'Betrag',
    currencyOfDestination: 'Das ist die Währung aller Sätze dieses Reiseziels.',
    defaultCategory: 'Standardkategorie',
    deletePrompt: () => ({one: 'Möchtest du diesen Satz wirklich löschen?', other: 'Möchtest du diese Sätze wirklich löschen?'}),
    deleteRates: () => ({one: 'Satz löschen', other: 'Sätze löschen'}),
    destination: 'Reiseziel',
    empty: 'Es gibt noch keine Tagespauschalen',
    emptySubtitle: 'Importiere eine Tabelle mit den Reisezielen und Beträgen deines Unternehmens.',
    findRate: 'Reiseziel suchen',
    nameOfDestination: 'Alle Sätze dieses Reiseziels erhalten den neuen Namen.',
    subrate: 'Satz',
};
