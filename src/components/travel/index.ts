export {BookTravelButton} from './BookTravelButton';
export {ReservationView} from './ReservationView';
export {TripDetailsView} from './TripDetailsView';
export {TripRoomPreview} from './TripRoomPreview';
export {TripSummary} from './TripSummary';
export {useTravelSite} from './useTravelSite';
export {useTripTransactions} from './useTripTransactions';
