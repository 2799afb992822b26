import {createContext, use, useEffect, useState} from 'react';
import {type OptionList, shallowOptionsListCompare} from '@/libs/model/OptionsListUtils';

export type OptionsListContextValue = {
    options: OptionList;
    areOptionsInitialized: boolean;
    /** Asks for the list. It is kept up to date until what this returns is called. */
    initializeOptions: () => () => void;
    resetOptions: () => void;
};

export const EMPTY_OPTION_LIST: OptionList = {reports: [], personalDetails: []};

const doNothing = () => {};

export const OptionsListContext = createContext<OptionsListContextValue>({
    options: EMPTY_OPTION_LIST,
    areOptionsInitialized: false,
    initializeOptions: () => doNothing,
    resetOptions: doNothing,
});

/** The entries that all pickers share. `options` changes only when reports or people come, go or change places. */
export function useOptionsList({shouldInitialize = true} = {}): OptionsListContextValue {
    const context = use(OptionsListContext);
    const {initializeOptions} = context;
    useEffect(() => (shouldInitialize ? initializeOptions() : undefined), [shouldInitialize, initializeOptions]);

    const [{seen, options}, setCopy] = useState({seen: context.options, options: context.options});
    if (seen === context.options) {
        return {...context, options};
    }
    const next = shallowOptionsListCompare(seen, context.options) ? options : context.options;
    setCopy({seen: context.options, options: next});
    return {...context, options: next};
}
