/**
 * Holds the texts for entering a per diem trip: times, quantities and subrates.
 */
export const perDiemSteps = {
    endTime: 'End time',
    noRates: 'No per diem rates to choose from',
    quantity: 'Quantity',
    removeSubrate: 'Remove subrate',
    startTime: 'Start time',
    // The count is in days.
    tripDays: () => ({one: 'The trip takes 1 day.', other: (count: number) => `The trip takes ${count} days.`}),
};
