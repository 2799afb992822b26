/*
 * Props of the connect flows; a sign-in flow also names its system.
 */
import type {SignInSystem} from '@/libs/actions/connections/signIn';

export type ConnectFlowProps = {policyID: string};

export type SignInFlowProps = ConnectFlowProps & {connectionName: SignInSystem};
