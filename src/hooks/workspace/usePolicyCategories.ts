import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES);

export const [PolicyCategoriesProvider] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const usePolicyCategories = context[2];
