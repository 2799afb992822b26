import {CONST} from '@/CONST';
import {getPolicyCategories} from '@/libs/records/policies';

/** A category that a setting names, such as the default one for distances. Empty once nobody can choose it any more. */
export function getOfferedCategory(policyID: string | undefined, name: string | undefined): string {
    const categories = getPolicyCategories(policyID);
    const category = name ? categories?.[name] : undefined;
    const isOffered = !!category?.enabled && category.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return name && (isOffered || !categories) ? name : '';
}
