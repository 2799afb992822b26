import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [PolicyCategoriesProvider, , usePolicyCategories] = createKorundContext(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES);
