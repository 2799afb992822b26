import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

const context = createKorundContext(KORUNDKEYS.BETAS);

export const [BetasProvider, BetasContext] = context;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const useBetas = context[2];
