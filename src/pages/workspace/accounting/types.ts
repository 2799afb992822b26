import type {ComponentType} from 'react';
import type {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import type {LazyLedgerraIconName} from '@/styles';
import type {ConnectionName, Policy, ValueOf} from '@/types';
import type {ConnectFlowProps} from './connect/types';

/** A row of the connected system on the accounting page. It leads to a page. */
export type SystemRow = {
    text: PlainTranslationKey;
    icon: LazyLedgerraIconName;
    getRoute: (policyID: string) => string;
    /** All settings behind it, by the names of their marks. The row has a red dot while one of them was refused. */
    settings: readonly string[] | ((policy: Policy) => readonly string[]);
    /** For a row that shows what was chosen, such as the company. */
    getValue?: (policy: Policy) => string | undefined;
    isShown?: (policy: Policy) => boolean;
};

/** All that the accounting page knows of a system. */
export type AccountingSystem = {
    name: ConnectionName;
    icon: LazyLedgerraIconName;
    /** What follows the "Connect" button. It acts when it is mounted. */
    ConnectFlow: ComponentType<ConnectFlowProps>;
    /** The offer for workspaces that lack the upper plan, if the system needs that. */
    upgrade?: ValueOf<typeof CONST.UPGRADE_FEATURE_INTRO_MAPPING>;
    /** The company whose books are connected, where the connection names it. */
    getCompany?: (policy: Policy) => string | undefined;
    /** The system's page for the automatic sync, which leads back to `backTo`. */
    getAutoSyncRoute: (policyID: string, backTo: string) => string;
    /** In their order. Card reconciliation, which all have, comes before the last one. */
    rows: readonly SystemRow[];
};
