import type {IOUFlowAction, IOUType} from '@/libs/actions/IOU';
import type {Maybe, PaymentType, PersonalDetails, Transaction, TransactionParticipant} from '@/types';

/** What the addresses of the steps are made of. */
export type FlowAddress = {action: IOUFlowAction; iouType: IOUType; reportID: string; reportActionID?: string};

export type MoneyRequestConfirmationListProps = FlowAddress & {
    /** A draft after `completeDraft`, or a bill with its edits. Amounts are what was spent. */
    transaction: Transaction;
    /** Without the payer. With the workspace that sends an invoice. */
    selectedParticipants: TransactionParticipant[];
    /** Who has paid a bill. The user unless it is given. */
    payeePersonalDetails?: Maybe<PersonalDetails>;
    isReadOnly?: boolean;
    isEditingSplitBill?: boolean;
    /** False while a scan is still to bring amount, merchant and date. */
    shouldShowLumireadFields?: boolean;
    /** Marks what the scan could not read from the start. */
    hasLumireadFailed?: boolean;
    /** The receipt opens at a press. */
    shouldDisplayReceipt?: boolean;
    /** Stands under the receipt's place. */
    receiptError?: string;
    /** How many drafts are confirmed together. */
    expensesNumber?: number;
    isConfirming?: boolean;
    isConfirmed?: boolean;
    /** Without it the people cannot be changed. */
    onPressParticipants?: () => void;
    onConfirm?: (selectedParticipants: TransactionParticipant[]) => void;
    onSendMoney?: (paymentType: PaymentType) => void;
    onToggleBillable?: (isOn: boolean) => void;
    onToggleReimbursable?: (isOn: boolean) => void;
    showRemoveExpenseConfirmModal?: () => void;
};
