import {useEffect, useImperativeHandle, useRef} from 'react';
import {addBecameActiveListener} from '@/platform/appState';
import {BaseLoginForm, type BaseLoginFormProps, type LoginFormHandle} from './BaseLoginForm';

type LoginFormProps = BaseLoginFormProps & {
    scrollPageToTop?: () => void;
};

/** The login form, which is brought into sight again when somebody returns to the app in the middle of typing. */
export function LoginForm({scrollPageToTop, ref, ...props}: LoginFormProps) {
    const form = useRef<LoginFormHandle>(null);

    useImperativeHandle(ref, () => ({
        isInputFocused: () => form.current?.isInputFocused() ?? false,
        clearDataAndFocus: (shouldClearLogin) => form.current?.clearDataAndFocus(shouldClearLogin),
    }));

    useEffect(() => {
        if (!scrollPageToTop) {
            return undefined;
        }
        return addBecameActiveListener(() => {
            if (form.current?.isInputFocused()) {
                scrollPageToTop();
            }
        });
    }, [scrollPageToTop]);

    return <BaseLoginForm ref={form} {...props} />;
}
