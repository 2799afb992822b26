/*
 * Gives a message link a default press that opens `href` with `openTextLink`. A caller's own
 * `onPress` replaces it, and without an `href` the default does nothing.
 */
import {openTextLink} from '@/libs/ui/linkOpener';
import {BaseAnchorForCommentsOnly, type BaseAnchorForCommentsOnlyProps} from './BaseAnchorForCommentsOnly';

type AnchorForCommentsOnlyProps = Omit<BaseAnchorForCommentsOnlyProps, 'onPress'> & Partial<Pick<BaseAnchorForCommentsOnlyProps, 'onPress'>>;

/** A link in a message. `href` has passed `getSafeLink`. */
export function AnchorForCommentsOnly({href, onPress, ...props}: AnchorForCommentsOnlyProps) {
    return <BaseAnchorForCommentsOnly {...props} href={href} onPress={onPress ?? (() => href && openTextLink(href))} />;
}
