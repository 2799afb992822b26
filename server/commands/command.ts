import type {CommandParameters, Command as TabledCommand} from '@/COMMANDS';
import type {ApiResponse} from '@/types';
import type {Account} from '../accounts/Accounts';
import type {Token} from '../accounts/Sessions';
import type {RecordStore} from '../records/RecordStore';
import type {Records} from '../records/Records';
import type {Services} from '../Services';
import type {ParameterShape, ParametersOf} from './parameters';

/** Commands that the app sends without naming them in its tables. */
type UntabledCommand = 'Authenticate' | 'Log' | 'SetPassword';

/** What every command gets. */
export type Call = Services & {
    /** Whose data the command works on. For a delegate that is the person for whom they act. */
    accountID: number;
    account: Account;
    token: Token;
    records: Records;
    /** The records as somebody else would change them, for what happens in another person's name. */
    recordsOf: (accountID: number) => Records;
    /** The time of the command, as records hold times. */
    now: string;
    /** Where the request seems to come from. */
    country: string;
};

/** What is enough for a step that also happens by itself, as when a receipt has been read. */
export type Step = Pick<Call, 'accountID' | 'now' | 'records' | 'store'>;

export type SignedOutCall = Omit<Call, 'account' | 'accountID' | 'token'>;

/** Fields for the answer. What stands in `korundData` here reaches the asking device only, and is not numbered. */
// biome-ignore lint/suspicious/noConfusingVoidType: most commands only change records and end with such a call
export type Answer = Partial<ApiResponse> | void;

export type CommandName = TabledCommand | UntabledCommand;

/** Names that the app never sends with this command are mistakes, and do not compile. */
type SentNames<Name extends CommandName> = Name extends TabledCommand ? keyof CommandParameters[Name] : string;
export type KnownParameters<Name extends CommandName, Shape extends ParameterShape> = Shape & {
    [Unknown in Exclude<keyof Shape, SentNames<Name>>]: never;
};

type Definition<Name extends CommandName, Shape extends ParameterShape> = {
    name: Name;
    parameters: KnownParameters<Name, Shape>;
    /** The parameter whose ID the client made for this one request. A request that comes again with it gets the first answer. */
    knownBy?: keyof NoInfer<Shape> & string;
};

type MemberDefinition<Name extends CommandName, Shape extends ParameterShape> = Definition<Name, Shape> & {
    /** Not for people who act in the owner's name: delegates and support agents. */
    isForOwnerOnly?: boolean;
    /** Not for people who may do no more than submit in the owner's name, and not while the account is locked. */
    movesMoney?: boolean;
    /** Gives back or holds what others claim, or says who approves. Not for people who may do no more than submit in the owner's name. */
    isDecision?: boolean;
    /**
     * Changes who can get into the account, or how, or who decides about a company and its money. Not for people who may do no more than submit in
     * the owner's name, and not while the account is locked.
     */
    changesAccess?: boolean;
    /** Also for people without an account, who may read in public rooms. */
    isForVisitors?: boolean;
    /** Lets somebody who is not signed in begin as a visitor with this command. */
    admitsVisitor?: (store: RecordStore, parameters: ParametersOf<Shape>) => boolean;
    run: (call: Call, parameters: ParametersOf<Shape>) => Answer;
};

type PublicDefinition<Name extends CommandName, Shape extends ParameterShape> = Definition<Name, Shape> & {
    run: (call: SignedOutCall, parameters: ParametersOf<Shape>) => Answer;
};

/** A command whose parameters have been put out of sight, so that all fit into one table. */
export type Command = {name: CommandName; parameters: ParameterShape; knownBy?: string} & (
    | {isPublic: true; run: (call: SignedOutCall, parameters: never) => Answer}
    | {
          isPublic: false;
          isForOwnerOnly?: boolean;
          movesMoney?: boolean;
          isDecision?: boolean;
          changesAccess?: boolean;
          isForVisitors?: boolean;
          admitsVisitor?: (store: RecordStore, parameters: never) => boolean;
          run: (call: Call, parameters: never) => Answer;
      }
);

/** A command of a signed-in person. */
export function command<Name extends CommandName, Shape extends ParameterShape>(definition: MemberDefinition<Name, Shape>): Command {
    return {...definition, isPublic: false};
}

/** A command that needs no sign-in. */
export function publicCommand<Name extends CommandName, Shape extends ParameterShape>(definition: PublicDefinition<Name, Shape>): Command {
    return {...definition, isPublic: true};
}
