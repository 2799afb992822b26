import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [BetasProvider, BetasContext, useBetas] = createKorundContext(KORUNDKEYS.BETAS);
