import {createContext, type ReactNode, useContext, useMemo, useState} from 'react';

type MouseContextValue = {
    /** The press that is going on began in a text field. */
    isMouseDownOnInput: boolean;
    setMouseDown: () => void;
    setMouseUp: () => void;
};

const nothing = () => {};
const MouseContext = createContext<MouseContextValue>({isMouseDownOnInput: false, setMouseDown: nothing, setMouseUp: nothing});

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function MouseProvider({children}: {children: ReactNode}) {
    const [isMouseDownOnInput, setIsMouseDownOnInput] = useState(false);
    const value = useMemo(
        () => ({isMouseDownOnInput, setMouseDown: () => setIsMouseDownOnInput(true), setMouseUp: () => setIsMouseDownOnInput(false)}),
        [isMouseDownOnInput],
    );
    return <MouseContext value={value}>{children}</MouseContext>;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function useMouseContext(): MouseContextValue {
    return useContext(MouseContext);
}
