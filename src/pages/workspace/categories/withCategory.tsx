/*
 * Wraps a page about one category, so that the page itself can rely on having it. The guard
 * withWorkspace supplies the policy and the route, a selector picks the category from the store,
 * and useEntryOfPage keeps it while the page is leaving. The page then gets the record with its
 * marks and its ways back, or NotFoundPage takes its place and leads to the list.
 */
import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {inCategory} from '@/libs/actions/settings';
import {Navigation} from '@/libs/Navigation';
import {type ReadFieldMarks, readMarks} from '@/pages/frames/readMarks';
import {type WorkspacePageProps, type WorkspaceRules, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import type {Policy, PolicyCategories, PolicyCategory} from '@/types';
import {findKey} from '../coding/findKey';
import {useEntryOfPage} from '../coding/useEntryOfPage';
import {type CategoryRoad, getCategoryRoad} from './categoryRoad';

type CategoryParams = {categoryName: string};

export type CategoryPageProps = {
    policy: Policy;
    category: PolicyCategory;
    road: CategoryRoad;
    marks: ReadFieldMarks;
    /** Leads to the category's own page, which finds it under a new name too. */
    goToCategory: () => void;
};

const {ADMIN, VORRANT} = CONST.POLICY.ACCESS_VARIANTS;

export const ON_UPPER_PLAN = {access: [VORRANT, ADMIN]} as const;

/** A page about one category. One that has been deleted is not found. */
export function withCategory(Page: ComponentType<CategoryPageProps>, rules?: Pick<WorkspaceRules, 'access' | 'isDecision'>) {
    function WithCategory({policy, route}: WorkspacePageProps<CategoryParams>) {
        const {categoryName} = route.params;
        // A key equal to the name in the route wins over a previous name. After Travel has become
        // Trips, a page opened for Travel therefore gets Trips.
        const select = (categories?: PolicyCategories) =>
            categories?.[findKey(categories, categoryName, ({previousCategoryName}) => previousCategoryName) ?? ''];
        // The selector closes over categoryName, which is why the name is listed as a dependency.
        const [stored] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, policy.id), {selector: select}, [categoryName]);
        const category = useEntryOfPage(stored);
        const road = getCategoryRoad(route);
        if (!category) {
            return <NotFoundPage onBackButtonPress={() => Navigation.goBack(road.list)} />;
        }
        // From here on the name comes from the record and not from the route, so the marks and
        // goToCategory follow a rename.
        return (
            <Page
                policy={policy}
                category={category}
                road={road}
                marks={readMarks(category, inCategory(policy.id, category.name))}
                goToCategory={() => Navigation.goBack(road.to('entry', category.name), {compareParams: false})}
            />
        );
    }
    // The feature comes after the spread, so the rules of a page can't replace it.
    return withWorkspace(WithCategory, {...rules, feature: CONST.POLICY.MORE_FEATURES.ARE_CATEGORIES_ENABLED});
}
