import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** On a phone the menu, where the feature now has its row, lies behind the page of switches. */
export function goBackWhenEnableFeature(policyID: string): void {
    Navigation.goBack(ROUTES.WORKSPACE_INITIAL.getRoute(policyID));
}
