/*
 * Wraps its children in ten context providers by handing a fixed list of them to one composing
 * component. The providers get nothing from here but their place in the list, so one that needs a
 * prop of its own doesn't fit in as it is.
 */
import type {ReactNode} from 'react';
import {ComposeProviders} from '@/components/providers/ComposeProviders';
import {BetaConfigurationProvider} from '@/hooks/account/useBetaConfiguration';
import {BetasProvider} from '@/hooks/account/useBetas';
import {OnboardingValuesProvider} from '@/hooks/account/useOnboardingValues';
import {PersonalDetailsProvider} from '@/hooks/account/usePersonalDetails';
import {SessionProvider} from '@/hooks/account/useSession';
import {CardListProvider} from '@/hooks/cards/useCardList';
import {WorkspaceCardListProvider} from '@/hooks/cards/useWorkspaceCardList';
import {BlockedFromDovettaProvider} from '@/hooks/chat/useBlockedFromDovetta';
import {PolicyCategoriesProvider} from '@/hooks/workspace/usePolicyCategories';
import {PolicyTagsProvider} from '@/hooks/workspace/usePolicyTags';

/**
 * Made once for the module, so ComposeProviders gets the same array at every draw. An array built
 * inside the component would be a new prop each time.
 */
const PROVIDERS = [
    PersonalDetailsProvider,
    BlockedFromDovettaProvider,
    BetasProvider,
    BetaConfigurationProvider,
    SessionProvider,
    PolicyCategoriesProvider,
    PolicyTagsProvider,
    CardListProvider,
    WorkspaceCardListProvider,
    OnboardingValuesProvider,
];

/** Reads once what very many components need at the same time. Each value has a hook: `useSession`, `usePersonalDetails` and so on. */
export function KorundListItemProvider({children}: {children: ReactNode}) {
    return <ComposeProviders components={PROVIDERS}>{children}</ComposeProviders>;
}
