export * from './facts/bookings';
export * from './facts/placeTimes';
export * from './facts/reservations';
export * from './relations/tripTotal';
export * from './texts/reservationTexts';
export * from './texts/titles';
