import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'Wat je leden krijgen voor de afstanden die ze voor je rijden.',
    findRate: 'Tarief zoeken',
    empty: 'Er zijn nog geen afstandstarieven',
    addRate: 'Tarief toevoegen',
    enableRate: 'Tarief inschakelen',
    enableRates: ({count}) => (count === 1 ? 'Tarief inschakelen' : 'Tarieven inschakelen'),
    disableRates: ({count}) => (count === 1 ? 'Tarief uitschakelen' : 'Tarieven uitschakelen'),
    deleteRates: ({count}) => (count === 1 ? 'Tarief verwijderen' : 'Tarieven verwijderen'),
    deletePrompt: ({count}) =>
        `Uitgaven in open en ingediende rapporten met ${count === 1 ? 'dit tarief' : 'deze tarieven'} voldoen niet meer aan het beleid, tot iemand een ander tarief kiest.`,
    oneRateNeeded: 'Er moet één tarief overblijven',
    oneRateNeededPrompt:
        'Afstanden worden berekend met een ingeschakeld tarief. Wil je dit tarief niet meer, schakel dan eerst een ander in of voeg er een toe.',
    nameExists: 'Er bestaat al een tarief met deze naam',
    unit: 'Eenheid',
    ratesKept: {
        title: 'Controleer je afstandstarieven',
        prompt: ({price}) => `De getallen zijn hetzelfde gebleven: je betaalt nu ${price}.`,
        show: 'Tarieven bekijken',
        later: 'Later',
    },
    defaultCategory: 'Standaardcategorie',
    trackTax: 'Belasting bijhouden',
    trackTaxSubtitle: 'Stel voor elk tarief in over welk deel belasting kan worden teruggevorderd.',
    taxReclaimableOn: 'Belasting terugvorderbaar over',
    taxReclaimableOnDescription: 'Belasting wordt alleen over dit deel van het tarief teruggevorderd.',
};
