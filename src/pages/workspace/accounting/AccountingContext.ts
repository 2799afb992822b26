import {createContext, createRef, type RefObject, useContext} from 'react';
import type {ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import type {ConnectionName} from '@/types';
import type {IntegrationRequest} from './getAccountingIntegrationData';

/** A request whose flow is running. The key is new with each start. */
export type ActiveIntegration = IntegrationRequest & {key: number};

/** Where the "Connect" button of each system is, so that its flow can open a menu beside it. */
export type PopoverAnchors = Record<ConnectionName, RefObject<ViewInstance | null>>;

type AccountingContextValue = {
    activeIntegration?: ActiveIntegration;
    startIntegrationFlow: (request: IntegrationRequest) => void;
    popoverAnchorRefs: RefObject<PopoverAnchors> | undefined;
};

export const createPopoverAnchors = () =>
    Object.fromEntries(Object.values(CONST.POLICY.CONNECTIONS.NAME).map((name) => [name, createRef<ViewInstance>()])) as PopoverAnchors;

export const AccountingContext = createContext<AccountingContextValue>({startIntegrationFlow: () => {}, popoverAnchorRefs: undefined});

/** Starts the set-up of a system, from anywhere on the accounting page. */
export const useAccountingContext = () => useContext(AccountingContext);
