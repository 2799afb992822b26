import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [PolicyCategoriesProvider, , usePolicyCategories] = createKorundContext(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES);
