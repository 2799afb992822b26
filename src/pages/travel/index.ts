export {DomainSelectorPage} from './DomainSelectorPage';
export {MyTripsPage} from './MyTripsPage';
export {DomainPermissionInfoPage, PublicDomainErrorPage} from './resultPages';
export {TravelTerms} from './TravelTerms';
export {TripDetailsPage} from './TripDetailsPage';
export {TripSummaryPage} from './TripSummaryPage';
export {VoyaroLinkWebview} from './VoyaroLinkWebview';
export {WorkspaceTravelPage} from './WorkspaceTravelPage';
export {TravelUpgrade, WorkspaceAddressForTravelPage, WorkspaceConfirmationForTravelPage} from './workspacePages';
