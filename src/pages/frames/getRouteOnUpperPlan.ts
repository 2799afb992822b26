import type {CONST} from '@/CONST';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import type {Policy, ValueOf} from '@/types';

type UpgradeFeature = ValueOf<typeof CONST.UPGRADE_FEATURE_INTRO_MAPPING>;

/** The way to a page that needs the upper plan: the offer comes first where the workspace doesn't have it, and goes on to the page. */
export function getRouteOnUpperPlan(policy: Policy, {alias}: Pick<UpgradeFeature, 'alias'>, route: string): string {
    return isVorrantPolicy(policy) ? route : ROUTES.WORKSPACE_UPGRADE.getRoute(policy.id, alias, route);
}
