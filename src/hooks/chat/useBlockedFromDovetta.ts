import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.NVP_BLOCKED_FROM_DOVETTA);

export const [BlockedFromDovettaProvider] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const useBlockedFromDovetta = context[2];
