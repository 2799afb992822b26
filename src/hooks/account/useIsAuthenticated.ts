import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Session} from '@/types';

const READ_OPTIONS = {selector: (session: Session | undefined) => !!session?.authToken};

/** Whether somebody is signed in, a visitor of a public room included. */
export function useIsAuthenticated(): boolean {
    const [isAuthenticated = false] = useKorund(KORUNDKEYS.SESSION, READ_OPTIONS);
    return isAuthenticated;
}
