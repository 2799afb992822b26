/*
 * Maps the travel screens, from a workspace's travel page to trips, terms and domain choices, to
 * page names within a single module that is imported on demand.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * One loader serves the whole table, so the first call fetches the code for all of these pages
 * together.
 */
const loadPages = () => import('@/pages/travel');

/**
 * The page name is a plain string beside the loader, so renaming a page in its module means
 * changing it here too.
 */
export const TRAVEL_PAGES = {
    [SCREENS.WORKSPACE.TRAVEL]: later(loadPages, 'WorkspaceTravelPage'),
    [SCREENS.VOYARO_LINK_WEB_VIEW]: later(loadPages, 'VoyaroLinkWebview'),
    [SCREENS.TRAVEL.MY_TRIPS]: later(loadPages, 'MyTripsPage'),
    [SCREENS.TRAVEL.UPGRADE]: later(loadPages, 'TravelUpgrade'),
    [SCREENS.TRAVEL.WORKSPACE_CONFIRMATION]: later(loadPages, 'WorkspaceConfirmationForTravelPage'),
    [SCREENS.TRAVEL.TCS]: later(loadPages, 'TravelTerms'),
    [SCREENS.TRAVEL.WORKSPACE_ADDRESS]: later(loadPages, 'WorkspaceAddressForTravelPage'),
    [SCREENS.TRAVEL.DOMAIN_SELECTOR]: later(loadPages, 'DomainSelectorPage'),
    [SCREENS.TRAVEL.DOMAIN_PERMISSION_INFO]: later(loadPages, 'DomainPermissionInfoPage'),
    [SCREENS.TRAVEL.PUBLIC_DOMAIN_ERROR]: later(loadPages, 'PublicDomainErrorPage'),
    [SCREENS.TRAVEL.TRIP_SUMMARY]: later(loadPages, 'TripSummaryPage'),
    [SCREENS.TRAVEL.TRIP_DETAILS]: later(loadPages, 'TripDetailsPage'),
} satisfies PageTable;
