import {createContext, useContext} from 'react';

export type InputBlur = {
    /** A field of a form has just lost the focus. Only Safari needs to know: it moves the page while its keyboard closes. */
    isBlurred: boolean;
    setIsBlurred: (isBlurred: boolean) => void;
};

/** Provided by the root's `InputBlurContextProvider`. */
export const InputBlurContext = createContext<InputBlur>({isBlurred: false, setIsBlurred: () => {}});

export function useInputBlur(): InputBlur {
    return useContext(InputBlurContext);
}
