import {CONST} from '@/CONST';
import {Navigation} from '@/libs/Navigation';

const CARD_EXPORT_END = '/edit/export';

/** The page of a company card from the address of its export settings. */
export function replaceCompanyCardsRoute(route: string | undefined): string | undefined {
    return route?.endsWith(CARD_EXPORT_END) ? route.slice(0, -CARD_EXPORT_END.length) : route;
}

/**
 * Leaves the export settings: to the company cards for whoever came from there, else one step back.
 *
 * @param fallback takes the place of the single step, so that links have a way back too
 */
export function goBackFromExportConnection(shouldGoBackToSpecificRoute: boolean, backTo: string | undefined, fallback?: string): void {
    if (!shouldGoBackToSpecificRoute || !backTo?.includes(CONST.UPGRADE_FEATURE_INTRO_MAPPING.companyCards.alias)) {
        Navigation.goBack(fallback);
        return;
    }
    Navigation.goBack(replaceCompanyCardsRoute(backTo), {compareParams: false});
}
