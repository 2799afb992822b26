import type {READ_COMMANDS} from '../read';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';
import type {AccountParameters} from './account';
import type {AccountingParameters} from './accounting';
import type {AppParameters} from './app';
import type {ChatParameters} from './chats';
import type {ExpenseParameters} from './expenses';
import type {PaymentParameters} from './payments';
import type {WorkspaceParameters} from './workspaces';

export type ReadCommand = (typeof READ_COMMANDS)[keyof typeof READ_COMMANDS];
export type WriteCommand = (typeof WRITE_COMMANDS)[keyof typeof WRITE_COMMANDS];
export type SideEffectRequestCommand = (typeof SIDE_EFFECT_REQUEST_COMMANDS)[keyof typeof SIDE_EFFECT_REQUEST_COMMANDS];
export type Command = ReadCommand | SideEffectRequestCommand | WriteCommand;

type ParametersByArea = AccountingParameters & AccountParameters & AppParameters & ChatParameters & ExpenseParameters & PaymentParameters & WorkspaceParameters;

/** What each command sends: `CommandParameters[typeof WRITE_COMMANDS.OPEN_REPORT]`. A command without parameters here does not compile. */
export type CommandParameters = {[Name in Command]: ParametersByArea[Name]};

/** The write commands whose names begin so and that take these parameters, such as all settings of one accounting system that are a switch. */
export type WriteCommandsWith<Start extends string, Parameters> = {
    [Name in Extract<WriteCommand, `${Start}${string}`>]: Parameters extends CommandParameters[Name] ? Name : never;
}[Extract<WriteCommand, `${Start}${string}`>];
