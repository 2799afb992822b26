import type {Translate} from '@/languages';
import {isLedgerraCard, listCardsInUseOf} from '@/libs/model/CardUtils';
import type {Policy} from '@/types';
import {sumUpOpenReports, sumUpUnpaidInvoices} from './sumUpOpenReports';

/** What goes with a workspace, and which money and cards that concerns. */
export function describeDeletion(policy: Policy, translate: Translate): string {
    const reports = sumUpOpenReports(policy);
    const invoices = sumUpUnpaidInvoices(policy);
    const cards = listCardsInUseOf(policy.id);
    const ledgerraCards = cards.filter(isLedgerraCard).length;
    const bankCards = cards.length - ledgerraCards;
    return [
        translate('workspace.deletion.prompt', {name: policy.name}),
        reports && translate('workspace.deletion.openReports', reports),
        invoices && translate('workspace.deletion.unpaidInvoices', invoices),
        [
            ledgerraCards > 0 && translate('workspace.deletion.ledgerraCards', {count: ledgerraCards}),
            bankCards > 0 && translate('workspace.deletion.bankCards', {count: bankCards}),
        ]
            .filter(Boolean)
            .join(' '),
    ]
        .filter(Boolean)
        .join('\n\n');
}
