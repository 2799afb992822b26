import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.COLLECTION.POLICY_TAGS);

export const [PolicyTagsProvider] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const usePolicyTags = context[2];
