/**
 * Supplies the English texts for per diem rates grouped by destination. The delete texts return a
 * singular and a plural form together and leave the choice to the caller.
 */
export const perDiem = {
    subtitle: 'What your members get for each day of a trip, by its destination.',
    amount: 'Amount',
    currencyOfDestination: 'This is the currency of all rates of the destination.',
    defaultCategory: 'Default category',
    // Takes no count: whoever reads the result must pick `one` or `other`.
    deletePrompt: () => ({one: 'Are you sure you want to delete this rate?', other: 'Are you sure you want to delete these rates?'}),
    deleteRates: () => ({one: 'Delete rate', other: 'Delete rates'}),
    destination: 'Destination',
    empty: 'There are no per diem rates yet',
    emptySubtitle: 'Import a spreadsheet with the destinations and amounts of your company.',
    findRate: 'Find destination',
    nameOfDestination: 'All rates of the destination get the new name.',
    subrate: 'Rate',
};
