import type {FileObject} from '../files';
import type {ValueOf} from '../utils';

/**
 * The values of a form by the texts of its input IDs. Inputs are texts; those that are not stand in the second type:
 * `FormValues<typeof NewRoomFormInputIDs, {visibility: RoomVisibility}>`.
 */
export type FormValues<InputIDs, Others = Record<never, never>> = Omit<Record<ValueOf<InputIDs> & string, string>, keyof Others> & Others;

/** What an upload input holds. */
export type UploadedFiles = FileObject[];
