import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [BetaConfigurationProvider, BetaConfigurationContext, useBetaConfiguration] = createKorundContext(KORUNDKEYS.BETA_CONFIGURATION);
