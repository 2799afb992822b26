import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Audience, ofWorkspace} from './audience';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

export const WORKSPACE_AUDIENCES: readonly Audience[] = [
    {collection: POLICY, listPeople: (store, policyID) => store.listPolicyMembers(policyID)},
    ofWorkspace(POLICY_CATEGORIES),
    ofWorkspace(POLICY_TAGS),
];
