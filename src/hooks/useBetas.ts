import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [BetasProvider, BetasContext, useBetas] = createKorundContext(KORUNDKEYS.BETAS);
