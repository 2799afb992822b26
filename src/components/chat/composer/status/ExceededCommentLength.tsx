/*
 * Shows a one-line notice that a comment or a task title is over its limit, marked as an alert so
 * that screen readers announce it.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type ExceededCommentLengthProps = {maxCommentLength?: number; isTaskTitle?: boolean};

/**
 * The flag changes only the wording. The limit defaults to that of comments, so a caller with a
 * task title has to pass its own number.
 */
export function ExceededCommentLength({maxCommentLength = CONST.MAX_COMMENT_LENGTH, isTaskTitle = false}: ExceededCommentLengthProps) {
    const styles = useThemeStyles();
    const {translate, numberFormat} = useLocalize();
    return (
        <Text role="alert" numberOfLines={1} style={[styles.chatItemComposeSecondaryRowSubText, styles.textDanger, styles.chatItemComposeNotice]}>
            {translate(isTaskTitle ? 'composer.taskTitleExceededMaxLength' : 'composer.commentExceededMaxLength', {
                formattedMaxLength: numberFormat(maxCommentLength),
            })}
        </Text>
    );
}
