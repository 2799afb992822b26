/** Records with nothing but their required fields, for tests of rules that name every field they depend on. */
import type {Policy, Report, Transaction} from '@/types';

export function aPolicy(fields: Partial<Policy> = {}): Policy {
    return {id: 'A1', name: 'Acme', type: 'team', role: 'user', owner: 'owner@acme.test', outputCurrency: 'USD', ...fields};
}

export function aReport(fields: Partial<Report> = {}): Report {
    return {reportID: '1', ...fields};
}

export function aTransaction(fields: Partial<Transaction> = {}): Transaction {
    return {transactionID: '1', amount: -100, currency: 'USD', merchant: 'Corner Shop', created: '2026-01-01', ...fields};
}
