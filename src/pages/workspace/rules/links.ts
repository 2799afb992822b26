import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

const PAGES = {
    categories: ['areCategoriesEnabled', ROUTES.WORKSPACE_CATEGORIES],
    tags: ['areTagsEnabled', ROUTES.WORKSPACE_TAGS],
} as const;

export function getMoreFeaturesLink(policyID: string | undefined, environmentURL: string): string {
    return `${environmentURL}/${ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policyID)}`;
}

/** To the page of a feature, or to its switch while it is off. */
export function getFeatureLink(policy: Policy | undefined, environmentURL: string, feature: keyof typeof PAGES): string {
    const [field, route] = PAGES[feature];
    return policy?.[field] ? `${environmentURL}/${route.getRoute(policy.id)}` : getMoreFeaturesLink(policy?.id, environmentURL);
}
