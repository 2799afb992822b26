import {createKorundContext} from '@/hooks/store/createKorundContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';

export const [SessionProvider, , useSession] = createKorundContext(KORUNDKEYS.SESSION);
