/**
 * Supplies the English texts for managing distance rates. Labels for actions on a selection
 * receive its count and choose the wording themselves, so callers pass the number and get back a
 * finished string. The remaining texts are fixed, except for one prompt that quotes a price.
 */
type Count = {count: number};

export const distanceRates = {
    subtitle: 'What your members get for the distances that they drive for you.',
    findRate: 'Find rate',
    empty: 'There are no distance rates yet',
    addRate: 'Add rate',
    enableRate: 'Enable rate',
    // Singular is for exactly 1, so a count of 0 reads "Enable rates", as does 2.
    enableRates: ({count}: Count) => (count === 1 ? 'Enable rate' : 'Enable rates'),
    disableRates: ({count}: Count) => (count === 1 ? 'Disable rate' : 'Disable rates'),
    deleteRates: ({count}: Count) => (count === 1 ? 'Delete rate' : 'Delete rates'),
    // The count changes only "this rate" or "these rates"; the number itself is not shown.
    deletePrompt: ({count}: Count) =>
        `Expenses on open and submitted reports that use ${count === 1 ? 'this rate' : 'these rates'} will be out of policy, until somebody chooses another one.`,
    oneRateNeeded: 'One rate has to stay',
    oneRateNeededPrompt: 'Distances are counted by an enabled rate. To do without this one, enable or add another first.',
    nameExists: 'A rate with this name already exists',
    unit: 'Unit',
    ratesKept: {
        title: 'Check your distance rates',
        // The price goes in as given, so it must already carry its currency and unit.
        prompt: ({price}: {price: string}) => `Their numbers have stayed the same: you now pay ${price}.`,
        show: 'Show rates',
        later: 'Later',
    },
    defaultCategory: 'Default category',
    trackTax: 'Track tax',
    trackTaxSubtitle: 'Set for each rate the part on which tax can be reclaimed.',
    taxReclaimableOn: 'Tax reclaimable on',
    taxReclaimableOnDescription: 'Tax is reclaimed only on this part of the rate.',
};
