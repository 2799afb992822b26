import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Audience, ofWorkspace} from './audience';

export const ACCOUNTING_AUDIENCES: readonly Audience[] = [ofWorkspace(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, 'admins')];
