import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import {getSortedTagKeys} from '@/libs/model/PolicyUtils/facts/tags';
import type {Policy, PolicyCategory, PolicyTagList} from '@/types';
import {changeCategories, changeTagLists, changeWorkspace} from '../records/workspaces/workspaceRules';
import type {Call, Command, CommandName, KnownParameters} from './command';
import {id, number, type ParameterShape, type ParametersOf, pickParameters, text} from './parameters';
import {Refusal} from './Refusal';

// A command that changes one setting is one line. These read it, ask for the right, change the record and tell everybody.

/** Says what of a record changes. Null empties a field. */
export type GetChange<Shape extends ParameterShape, Stored> = (sent: ParametersOf<Shape>, stored: Stored) => MergeInput<Stored>;

/** A setting of a workspace, for its admins. */
export function workspaceSetting<Name extends CommandName, Shape extends ParameterShape>(
    name: Name,
    parameters: KnownParameters<Name, Shape>,
    getChange: GetChange<Shape, Policy>,
): Command {
    return {
        name,
        isPublic: false,
        parameters: {policyID: id, ...parameters},
        run: ({records, now}: Call, sent: ParametersOf<Shape> & {policyID: string}) => {
            const policy = records.policyToManage(sent.policyID);
            changeWorkspace(records, policy.id, getChange(pickParameters(parameters, sent), policy), now);
        },
    };
}

/** Settings that decide where a company's money goes, and whom it waits for. Nobody changes them from an account that is locked. */
export function aboutMoney(commands: readonly Command[]): Command[] {
    return commands.map((command) => (command.isPublic ? command : {...command, changesAccess: true}));
}

/** A setting of one of a workspace's categories. */
export function categorySetting<Name extends CommandName, Shape extends ParameterShape>(
    name: Name,
    parameters: KnownParameters<Name, Shape>,
    getChange: GetChange<Shape, PolicyCategory>,
): Command {
    return {
        name,
        isPublic: false,
        parameters: {policyID: id, categoryName: text, ...parameters},
        run: ({records, store, now}: Call, sent: ParametersOf<Shape> & {policyID: string; categoryName: string}) => {
            const {policyID, categoryName} = sent;
            records.policyToManage(policyID);
            const categories = store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, policyID)) ?? {};
            const category = Object.hasOwn(categories, categoryName) ? categories[categoryName] : undefined;
            if (!category) {
                throw Refusal.notFound('category', categoryName);
            }
            changeCategories(records, policyID, {[categoryName]: getChange(pickParameters(parameters, sent), category)}, now);
        },
    };
}

/** A setting of one level of tags, or of some of the tags on it. */
export function tagListSetting<Name extends CommandName, Shape extends ParameterShape>(
    name: Name,
    parameters: KnownParameters<Name, Shape>,
    getChange: GetChange<Shape, PolicyTagList>,
): Command {
    return {
        name,
        isPublic: false,
        parameters: {policyID: id, tagListIndex: number, ...parameters},
        run: ({records, store, now}: Call, sent: ParametersOf<Shape> & {policyID: string; tagListIndex: number}) => {
            const {policyID, tagListIndex} = sent;
            records.policyToManage(policyID);
            const lists = store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policyID)) ?? {};
            const listKey = getSortedTagKeys(lists)[tagListIndex] ?? '';
            const list = lists[listKey];
            if (!list) {
                throw Refusal.notFound('tag list', tagListIndex);
            }
            changeTagLists(records, policyID, {[listKey]: getChange(pickParameters(parameters, sent), list)}, now);
        },
    };
}
