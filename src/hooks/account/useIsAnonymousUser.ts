import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';

/** Whether the person only visits a public room. */
export function useIsAnonymousUser(): boolean {
    const [session] = useKorund(KORUNDKEYS.SESSION);
    return session?.authTokenType === CONST.AUTH_TOKEN_TYPES.ANONYMOUS;
}
