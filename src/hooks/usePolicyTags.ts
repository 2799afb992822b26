import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [PolicyTagsProvider, , usePolicyTags] = createKorundContext(KORUNDKEYS.COLLECTION.POLICY_TAGS);
