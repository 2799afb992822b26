import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [PolicyTagsProvider, , usePolicyTags] = createKorundContext(KORUNDKEYS.COLLECTION.POLICY_TAGS);
