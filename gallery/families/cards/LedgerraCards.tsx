/*
 * Shows the card components in three examples, each with fixed sample props. No state is kept
 * here, so an example looks the same each time it is rendered.
 */
import {CardDetails} from '@/components/cards/CardDetails';
import {CardPreview} from '@/components/cards/CardPreview';
import {RedDotCardSection} from '@/components/cards/RedDotCardSection';
import type {Family} from '../../types';

export const ledgerraCards: Family = {
    name: 'LedgerraCards',
    examples: [
        {name: 'With its holder', render: () => <CardPreview />},
        {name: 'On hold', render: () => <RedDotCardSection title="Your card is on hold" description="Dovetta has asked you about a charge." />},
        {
            name: 'What stands on it',
            // The address handler is an empty function, so pressing it changes nothing here.
            render: () => (
                <CardDetails pan="4000123412341234" expiration="09/29" cvv="123" address="12 Harbour Lane, Portland" onUpdateAddressPress={() => {}} />
            ),
        },
    ],
};
