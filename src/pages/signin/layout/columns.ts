/*
 * Describes the footer as plain data: titled columns whose rows either link to an address or run a
 * callback. The texts are translation keys, so whoever draws the columns has to translate them.
 * Addresses come from the constants, and the one thing a caller can supply is the callback for the
 * rows about getting started.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';

/**
 * A row has an `href` or an `onPress`, and the types refuse both together or neither. The
 * `undefined` on the opposite side lets a reader take both properties off a row without first
 * finding out which kind it is.
 */
type FooterRow = {label: PlainTranslationKey} & ({href: string; onPress?: undefined} | {href?: undefined; onPress: () => void});

/**
 * Rows are read-only for the type checker, so a caller who wants another order or selection should
 * make a new array.
 */
export type FooterColumn = {title: PlainTranslationKey; rows: readonly FooterRow[]};

/**
 * Taken apart once when the module loads; the rows below read their addresses from here.
 */
const {FOOTER, NEWHELP_URL} = CONST;

/** @param navigateFocus leads back to the login field */
export function columns(navigateFocus: () => void = () => {}): readonly FooterColumn[] {
    // Each call builds new arrays, so a component that compares them by identity should keep the
    // result. Both rows of the last column share `navigateFocus`; when `columns()` is called
    // without it, pressing them does nothing.
    return [
        {
            title: 'footer.features',
            rows: [
                {label: 'footer.expenseManagement', href: FOOTER.EXPENSE_MANAGEMENT_URL},
                {label: 'footer.spendManagement', href: FOOTER.SPEND_MANAGEMENT_URL},
                {label: 'footer.expenseReports', href: FOOTER.EXPENSE_REPORTS_URL},
                {label: 'footer.companyCreditCard', href: FOOTER.COMPANY_CARD_URL},
                {label: 'footer.receiptScanningApp', href: FOOTER.RECEIPT_SCANNING_URL},
                {label: 'footer.billPay', href: FOOTER.BILL_PAY_URL},
                {label: 'footer.invoicing', href: FOOTER.INVOICES_URL},
                {label: 'footer.payroll', href: FOOTER.PAYROLL_URL},
                {label: 'footer.travel', href: FOOTER.TRAVEL_URL},
            ],
        },
        {
            title: 'footer.resources',
            rows: [
                {label: 'footer.ledgerraApproved', href: FOOTER.LEDGERRA_APPROVED_URL},
                {label: 'footer.pressKit', href: FOOTER.PRESS_KIT_URL},
                {label: 'footer.support', href: FOOTER.SUPPORT_URL},
                {label: 'footer.ledgerraHelp', href: NEWHELP_URL},
                {label: 'footer.terms', href: FOOTER.TERMS_URL},
                {label: 'footer.privacy', href: FOOTER.PRIVACY_URL},
            ],
        },
        {
            title: 'footer.learnMore',
            rows: [
                {label: 'footer.aboutLedgerra', href: FOOTER.ABOUT_URL},
                {label: 'footer.blog', href: FOOTER.BLOG_URL},
                {label: 'footer.jobs', href: FOOTER.JOBS_URL},
                {label: 'footer.ledgerraOrg', href: FOOTER.ORG_URL},
                {label: 'footer.investorRelations', href: FOOTER.INVESTOR_RELATIONS_URL},
            ],
        },
        {
            title: 'footer.getStarted',
            rows: [
                {label: 'footer.createAccount', onPress: navigateFocus},
                {label: 'footer.logIn', onPress: navigateFocus},
            ],
        },
    ];
}
