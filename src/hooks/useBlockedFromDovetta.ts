import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [BlockedFromDovettaProvider, , useBlockedFromDovetta] = createKorundContext(KORUNDKEYS.NVP_BLOCKED_FROM_DOVETTA);
