import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.BETA_CONFIGURATION);

export const [BetaConfigurationProvider, BetaConfigurationContext] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const useBetaConfiguration = context[2];
