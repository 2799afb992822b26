import type {CONST} from '@/CONST';
import type {RefusalReason} from './network';
import type {ValueOf} from './utils';

/** A change that the server has not confirmed yet. */
export type PendingAction = ValueOf<typeof CONST.RED_BRICK_ROAD_PENDING_ACTION>;

/** A receipt that could not be sent. It holds what a new attempt needs. */
export type ReceiptError = {
    error?: string;
    source: string;
    filename: string;
    action?: string;
    retryParams?: string | Record<string, unknown>;
    /** Why the server has refused it, where it says so. */
    reason?: RefusalReason;
};

/** Messages, or the translation keys of messages, by the time in microseconds at which they arose. */
export type Errors<Message = string> = Record<string, Message>;

/** Messages by the field that they are about. */
export type ErrorFields<Field extends string = string> = Partial<Record<Field, Errors | null>>;

export type PendingFields<Field extends string = string> = Partial<Record<Field, PendingAction | null>>;

/** What every record carries that can be changed while the device is offline. */
export type OfflineFeedback<Field extends string = string> = {
    pendingAction?: PendingAction | null;
    pendingFields?: PendingFields<Field>;
    errors?: Errors | null;
    errorFields?: ErrorFields<Field> | null;
};
