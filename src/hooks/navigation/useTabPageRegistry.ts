import {createContext, use} from 'react';

export type RegisterTabPage = (tabName: string, element: Element | null) => void;

/** Provided by the navigator around a tab's page. Elsewhere nobody wants to know. */
export const TabPageRegistryContext = createContext<RegisterTabPage>(() => {});

export const useTabPageRegistry = (): RegisterTabPage => use(TabPageRegistryContext);
