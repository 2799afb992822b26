export const perDiemSteps = {
    endTime: 'End time',
    noRates: 'No per diem rates to choose from',
    quantity: 'Quantity',
    removeSubrate: 'Remove subrate',
    startTime: 'Start time',
};
