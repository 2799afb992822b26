import type {Command} from '../command';
import {businessAccountCommands} from './businessAccounts';
import {foreignAccountCommands} from './foreignAccounts';
import {paymentCardCommands} from './paymentCards';
import {personalAccountCommands} from './personalAccounts';
import {phoneWalletCommands} from './phoneWallets';
import {walletCommands} from './wallet';

export const MONEY_COMMANDS: readonly Command[] = [
    ...businessAccountCommands,
    ...foreignAccountCommands,
    ...paymentCardCommands,
    ...personalAccountCommands,
    ...phoneWalletCommands,
    ...walletCommands,
];
