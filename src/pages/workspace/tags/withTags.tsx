import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getSortedTagKeys, hasDependentTags, isMultiLevelTags} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {type WorkspacePageProps, type WorkspaceRules, withWorkspace} from '@/pages/guards';
import {NotFoundPage} from '@/pages/NotFoundPage';
import type {PolicyTag, PolicyTagList, PolicyTagLists} from '@/types';
import {findKey} from '../coding/findKey';
import {useEntryOfPage} from '../coding/useEntryOfPage';
import {getTagRoad, type TagRoad} from './tagRoad';

export type TagsPageProps<Params = unknown> = WorkspacePageProps<Params> & {
    /** Nothing while they load. */
    lists: PolicyTagLists | undefined;
    /** The choice on one level narrows the next. Such tags change only by an import. */
    areDependent: boolean;
    road: TagRoad;
};

/** A page about the tags of a workspace. */
export function withTags<Params>(Page: ComponentType<TagsPageProps<Params>>, rules?: Pick<WorkspaceRules, 'access' | 'isDecision'>) {
    function WithTags(props: WorkspacePageProps<Params>) {
        const {policy, route} = props;
        const [lists] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policy.id));
        return <Page {...props} lists={lists} areDependent={hasDependentTags(policy, lists)} road={getTagRoad(route)} />;
    }
    return withWorkspace(WithTags, {...rules, feature: CONST.POLICY.MORE_FEATURES.ARE_TAGS_ENABLED});
}

export type TagListPageProps = Pick<TagsPageProps, 'areDependent' | 'policy' | 'road'> & {
    lists: PolicyTagLists;
    list: PolicyTagList;
    /** The name under which it is kept. */
    listName: string;
    /** The list's place among the lists, from 0 on. */
    level: number;
    backTo: string | undefined;
};

/** A page about one list of tags. The address knows it by its weight, which a new name leaves as it is. */
export function withTagList(Page: ComponentType<TagListPageProps>) {
    return withTags<{orderWeight: string}>(({policy, route, lists = {}, areDependent, road}) => {
        const {orderWeight, backTo} = route.params;
        const names = getSortedTagKeys(lists);
        const listName = useEntryOfPage(names.find((name) => lists[name]?.orderWeight === Number(orderWeight)));
        const list = listName === undefined ? undefined : lists[listName];
        if (listName === undefined || !list) {
            return <NotFoundPage onBackButtonPress={() => Navigation.goBack(road.all)} />;
        }
        return (
            <Page
                policy={policy}
                lists={lists}
                list={list}
                listName={listName}
                areDependent={areDependent}
                road={road}
                backTo={backTo}
                level={names.indexOf(listName)}
            />
        );
    });
}

export type TagPageProps = Pick<TagsPageProps, 'areDependent' | 'policy' | 'road'> & {
    tag: PolicyTag;
    list: PolicyTagList;
    level: number;
    /** The page with all tags of the list. */
    backTo: string;
    /** Leads to the tag's own page, which finds it under a new name too. */
    goToTag: () => void;
};

/** A page about one tag. One that has been deleted is not found. */
export function withTag(Page: ComponentType<TagPageProps>, rules?: Pick<WorkspaceRules, 'access' | 'isDecision'>) {
    return withTags<{orderWeight: string; tagName: string}>(({policy, route, lists = {}, areDependent, road}) => {
        const {orderWeight, tagName} = route.params;
        const names = getSortedTagKeys(lists);
        const level = names.findIndex((name) => lists[name]?.orderWeight === Number(orderWeight));
        const list = lists[names[level] ?? ''];
        const tag = useEntryOfPage(list?.tags[findKey(list.tags, tagName, ({previousTagName}) => previousTagName) ?? '']);
        if (!list || !tag) {
            return <NotFoundPage onBackButtonPress={() => Navigation.goBack(road.all)} />;
        }
        const backTo = isMultiLevelTags(lists) ? road.toList('list', list.orderWeight) : road.all;
        // Somebody else may have renamed it since the page was opened.
        const goToTag = () => Navigation.goBack(road.toTag('entry', list.orderWeight, tag.name), {compareParams: false});
        return <Page policy={policy} tag={tag} list={list} level={level} areDependent={areDependent} road={road} backTo={backTo} goToTag={goToTag} />;
    }, rules);
}
