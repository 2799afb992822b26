/*
 * Wraps a page so that it gets one tax rate, found from the taxID in the route, along with its
 * code, its marks and a way back to the rate's page. Control passes through withWorkspace first,
 * which supplies the policy and the route, and then through the lookup here. Where no rate is
 * found, the not-found page stands in its place, so a wrapped page can rely on having one.
 */
import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {inTaxRate} from '@/libs/actions/settings';
import {areTaxesImported} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {type ReadFieldMarks, readMarks} from '@/pages/frames/readMarks';
import {type WorkspacePageProps, type WorkspaceRules, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import type {Policy, TaxRate} from '@/types';
import {findKey} from '../coding/findKey';
import {useEntryOfPage} from '../coding/useEntryOfPage';

export const TAXES = {feature: CONST.POLICY.MORE_FEATURES.ARE_TAXES_ENABLED} as const;

export type TaxRatePageProps = {
    policy: Policy;
    taxCode: string;
    rate: TaxRate;
    /** The accounting system says what the rate is. */
    isImported: boolean;
    marks: ReadFieldMarks;
    /** Leads to the rate's own page, which finds it under a new code too. */
    goToRate: () => void;
};

/** A page about one tax rate. One that has been deleted is not found. */
export function withTaxRate(Page: ComponentType<TaxRatePageProps>, rules?: Pick<WorkspaceRules, 'access'>) {
    function WithTaxRate({policy, route}: WorkspacePageProps<{taxID: string}>) {
        const {taxID} = route.params;
        const {taxes} = policy.taxRates ?? {};
        // The callback gives the code a rate had before, so a route that still carries the old one
        // can find it after a change. From here on the code found is used, not taxID.
        const taxCode = findKey(taxes, taxID, ({previousTaxCode}) => previousTaxCode) ?? '';
        // This hook has to run before the early return below, as React needs the same hooks in
        // each render.
        const rate = useEntryOfPage(taxes?.[taxCode]);
        if (!rate) {
            return <NotFoundPage onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACE_TAXES.getRoute(policy.id))} />;
        }
        return (
            <Page
                policy={policy}
                taxCode={taxCode}
                rate={rate}
                isImported={areTaxesImported(policy)}
                marks={readMarks(rate, inTaxRate(policy.id, taxCode))}
                goToRate={() => Navigation.goBack(ROUTES.WORKSPACE_TAX_EDIT.getRoute(policy.id, taxCode), {compareParams: false})}
            />
        );
    }
    // TAXES is spread last, so a page may add an access rule but can't replace the required
    // feature.
    return withWorkspace(WithTaxRate, {...rules, ...TAXES});
}
