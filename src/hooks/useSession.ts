import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorundContext} from './createKorundContext';

export const [SessionProvider, , useSession] = createKorundContext(KORUNDKEYS.SESSION);
