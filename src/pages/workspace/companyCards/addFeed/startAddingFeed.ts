import {CONST} from '@/CONST';
import {clearAddNewCardFlow} from '@/libs/actions/Card';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** The offer of the plan with which a workspace can have several feeds. */
export const getUpgradeRoute = (policyID: string): string =>
    ROUTES.WORKSPACE_UPGRADE.getRoute(
        policyID,
        CONST.UPGRADE_FEATURE_INTRO_MAPPING.companyCards.alias,
        ROUTES.WORKSPACE_COMPANY_CARDS_SELECT_FEED.getRoute(policyID),
    );

/** @param isBlocked the workspace has as many feeds as its plan allows */
export function startAddingFeed(policyID: string, isBlocked: boolean): void {
    clearAddNewCardFlow();
    Navigation.navigate(isBlocked ? getUpgradeRoute(policyID) : ROUTES.WORKSPACE_COMPANY_CARDS_ADD_NEW.getRoute(policyID));
}
