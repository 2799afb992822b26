/*
 * Shows either the file or a cover in its place, with a button under flagged messages that
 * switches between them. The choice lives in local state for drawing and is also written to the
 * modal context under the owner's ID. The pager unmounts pages that are far away, so a page that
 * is mounted again takes its first state from there.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useAttachmentModalContext} from '@/hooks/attachments/AttachmentModalContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons, StyleVariables} from '@/styles';
import {AttachmentView} from '../AttachmentView';
import type {Attachment} from '../types';

const SIDE = StyleVariables.iconSizeSuperLarge;
const NOT_COPIED = {dataSet: {[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}};

/** One page. The file of a flagged message is not even fetched until the reader asks for it. */
export function CarouselItem({attachment, isFocused}: {attachment: Attachment; isFocused: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isAttachmentHidden, updateHiddenAttachments} = useAttachmentModalContext();
    const {source, ownerID = '', hasBeenFlagged} = attachment;
    // Read only at mount. Where no choice is stored the file starts covered, while a stored false
    // is kept.
    const [isCovered, setIsCovered] = useState(() => isAttachmentHidden(ownerID) ?? true);
    // The cover has no effect on an unflagged file. While hidden, AttachmentView is not mounted at
    // all, so none of its loading hooks run.
    const isHidden = hasBeenFlagged && isCovered;

    const toggle = () => {
        // Both writes take the negated value of this render, so the context and the local state
        // agree.
        updateHiddenAttachments(ownerID, !isCovered);
        setIsCovered(!isCovered);
    };
    return (
        <>
            {isHidden ? (
                <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap4, styles.ph15]}>
                    <Icon src={LedgerraIcons.EyeDisabled} width={SIDE} height={SIDE} />
                    <Text style={[styles.textSupporting, styles.textAlignCenter]}>{translate('moderation.flaggedContent')}</Text>
                </View>
            ) : (
                <AttachmentView key={source} attachment={attachment} isFocused={isFocused} />
            )}
            {!!hasBeenFlagged && (
                <View {...NOT_COPIED} style={[styles.alignItemsCenter, styles.p4]}>
                    <Button
                        small
                        testID="moderationButton"
                        sentryLabel={CONST.SENTRY_LABEL.ATTACHMENT_CAROUSEL.MODERATION_BUTTON}
                        text={translate(isHidden ? 'moderation.revealMessage' : 'moderation.hideMessage')}
                        onPress={toggle}
                    />
                </View>
            )}
        </>
    );
}
