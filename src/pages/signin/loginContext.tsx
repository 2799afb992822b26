/*
 * Shares the login text between the components below one provider. It starts from the stored
 * credentials and then lives in component state.
 */
import {createContext, type ReactNode, use, useMemo, useState} from 'react';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';

type LoginContextValue = {
    /** As it was typed. */
    login: string;
    setLogin: (login: string) => void;
};

/**
 * Outside a provider the login reads as empty, and setting it has no effect.
 */
const LoginContext = createContext<LoginContextValue>({login: '', setLogin: () => {}});

/** Keeps what was typed while the page shows other forms. */
export function LoginProvider({children}: {children: ReactNode}) {
    const [credentials] = useKorund(KORUNDKEYS.CREDENTIALS);
    // The initializer runs on the first render alone, so credentials that change later don't
    // overwrite what is being typed.
    const [login, setLogin] = useState(() => Str.removeSMSDomain(credentials?.login ?? ''));
    const value = useMemo(() => ({login, setLogin}), [login]);
    return <LoginContext value={value}>{children}</LoginContext>;
}

export function useLogin(): LoginContextValue {
    return use(LoginContext);
}
