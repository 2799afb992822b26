/*
 * Wraps the children in a fixed set of context providers, so that components below share one
 * reading of each value instead of reading it themselves. `ComposeProviders` gets the list and the
 * children and does the nesting.
 */
import type {ReactNode} from 'react';
import {ComposeProviders} from '@/components/ComposeProviders';
import {AllReportsTransactionsAndViolationsProvider} from '@/hooks/useAllReportsTransactionsAndViolations';
import {BetaConfigurationProvider} from '@/hooks/useBetaConfiguration';
import {BetasProvider} from '@/hooks/useBetas';
import {BlockedFromDovettaProvider} from '@/hooks/useBlockedFromDovetta';
import {CardListProvider} from '@/hooks/useCardList';
import {OnboardingValuesProvider} from '@/hooks/useOnboardingValues';
import {PersonalDetailsProvider} from '@/hooks/usePersonalDetails';
import {PolicyCategoriesProvider} from '@/hooks/usePolicyCategories';
import {PolicyTagsProvider} from '@/hooks/usePolicyTags';
import {SessionProvider} from '@/hooks/useSession';
import {WorkspaceCardListProvider} from '@/hooks/useWorkspaceCardList';

/**
 * Stands outside the component so that each render passes the same array. Building provider
 * components during a render would give React new types each time, and it would then unmount
 * everything below them and lose its state.
 */
const PROVIDERS = [
    PersonalDetailsProvider,
    BlockedFromDovettaProvider,
    BetasProvider,
    BetaConfigurationProvider,
    SessionProvider,
    PolicyCategoriesProvider,
    PolicyTagsProvider,
    AllReportsTransactionsAndViolationsProvider,
    CardListProvider,
    WorkspaceCardListProvider,
    OnboardingValuesProvider,
];

/** Reads once what very many components need at the same time. Each value has a hook: `useSession`, `usePersonalDetails` and so on. */
export function KorundListItemProvider({children}: {children: ReactNode}) {
    return <ComposeProviders components={PROVIDERS}>{children}</ComposeProviders>;
}
