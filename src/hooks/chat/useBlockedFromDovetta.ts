import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [BlockedFromDovettaProvider, , useBlockedFromDovetta] = createKorundContext(KORUNDKEYS.NVP_BLOCKED_FROM_DOVETTA);
