/*
 * Holds two lists of purchases and turns them into the expenses of one report. pickPurchases takes
 * neighbouring entries from a list, starting three further on for each report number, scales their
 * amounts and dates them through `on`. The same arguments give the same expenses, so a filled
 * server can be compared with another.
 */
import {CONST} from '@/CONST';
import type {PastExpense} from './pastReports';

const {EUR, GBP} = CONST.CURRENCY;

/**
 * Has no time of its own, because pickPurchases sets it for the month of the report.
 */
type Purchase = Omit<PastExpense, 'created'>;

const about = (comment: string) => ({comment: {comment}});
/**
 * The amount includes the tax, so the tax is a share of 100 plus the rate: 48,600 at 8 percent
 * holds 48,600 × 8 / 108 = 3600.
 */
const taxed = (taxCode: string, amount: number, percent: number) => ({amount, taxCode, taxAmount: Math.round((amount * percent) / (100 + percent))});

/**
 * Amounts are in cents or pence. Where no currency is given, buildPastExpense fills in dollars.
 */
export const STUDIO_PURCHASES: Purchase[] = [
    {merchant: 'Inkwell Supplies', amount: 3480, category: 'Office Supplies', ...about('Markers and tracing paper')},
    {merchant: 'Café Amélie', amount: 2260, category: 'Meals and Entertainment', ...about('Coffee with the printer')},
    {merchant: 'Metro Transit', amount: 1275, category: 'Travel'},
    {merchant: 'Glyph Foundry', amount: 14_900, category: 'Materials', currency: GBP, ...about('Licence for two typefaces')},
    {merchant: 'Bolt Couriers', amount: 1840, ...about('Proofs to the clinic')},
    {merchant: 'Lumen Camera Hire', amount: 21_500, category: 'Equipment', ...about('Lens for the product shots')},
    {merchant: 'Nori House', amount: 6430, category: 'Meals and Entertainment'},
];

export const FESTIVAL_PURCHASES: Purchase[] = [
    {
        merchant: 'Brightside Lighting',
        mccGroup: 'Services',
        ...taxed('id_SALES', 48_600, 8),
        category: 'Production: Lighting',
        tag: 'East Coast:Boston:Dock Hall',
        billable: true,
    },
    {
        merchant: 'Echo Sound Rental',
        mccGroup: 'Services',
        ...taxed('id_SALES', 32_400, 8),
        category: 'Production: Sound',
        tag: 'West Coast:Portland:Pier Nine',
        ...about('Monitors'),
    },
    {
        merchant: 'Pensão Estrela',
        mccGroup: 'Hotel',
        ...taxed('id_VAT', 18_450, 23),
        currency: EUR,
        category: 'Travel: Lodging',
        tag: 'Europe:Lisbon:Old Tram Depot',
    },
    {merchant: 'Northeast Rail', mccGroup: 'Commuter', ...taxed('id_REDUCED', 8820, 5), category: 'Travel: Trains', tag: 'East Coast:New York:Park Stage'},
    {
        merchant: 'Knot & Pulley',
        mccGroup: 'Goods',
        ...taxed('id_SALES', 12_960, 8),
        category: 'Production: Stage: Rigging',
        billable: true,
        ...about('Shackles, 20 m of rope'),
    },
    {
        merchant: 'The Green Room',
        mccGroup: 'Meals',
        amount: 15_300,
        category: 'Production',
        tag: 'East Coast',
        comment: {comment: 'Supper with the quartet', attendees: [{email: 'priya@example.com', displayName: 'Priya Raman'}, {displayName: 'Harbour Quartet'}]},
    },
    {
        merchant: 'Andaimes Tejo',
        mccGroup: 'Services',
        amount: 26_700,
        originalAmount: 22_960,
        originalCurrency: EUR,
        category: 'Production: Stage: Hire',
        tag: 'Europe:Lisbon',
    },
];

/** The same list gives other days and amounts for each number. */
export function pickPurchases(purchases: readonly Purchase[], number: number, count: number, on: (day: number) => string): PastExpense[] {
    return Array.from({length: count}, (_, place) => {
        // Goes round the list when it ends. Report 5 in a list of 14 starts at 15 % 14 = 1. A list
        // shorter than `count` repeats entries within a report.
        const {amount, taxAmount, originalAmount, ...purchase} = purchases[(number * 3 + place) % purchases.length] ?? {merchant: '', amount: 0};
        // A factor from 70 to 130 percent. For number 1 and place 2 it is 70 + 59 = 129, so 3480
        // becomes 4489. The tax and the original amount get the same factor and stay in proportion
        // but for rounding.
        const vary = (usual: number) => Math.round((usual * (70 + ((number * 37 + place * 11) % 61))) / 100);
        // The original amount is made negative here, since buildPastExpense turns only the amount
        // and the tax.
        const amounts = {amount: vary(amount), ...(taxAmount && {taxAmount: vary(taxAmount)}), ...(originalAmount && {originalAmount: -vary(originalAmount)})};
        // Spreads the expenses in order from day 2 or 3 to day 24 at the latest, before
        // addPastReport submits on day 26. With ten, the last falls on day 21, or 22 for an odd
        // number.
        return {...purchase, ...amounts, created: on(2 + Math.floor((place * 22) / count) + (number % 2))};
    });
}
