import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [BetaConfigurationProvider, BetaConfigurationContext, useBetaConfiguration] = createKorundContext(KORUNDKEYS.BETA_CONFIGURATION);
