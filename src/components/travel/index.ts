export {BookTravelButton} from './BookTravelButton';
export {ReservationView} from './ReservationView';
export {TripDetailsView} from './TripDetailsView';
export {TripRoomPreview} from './TripRoomPreview';
export {TripSummary} from './TripSummary';
export {useTripTransactions} from './useTripTransactions';
