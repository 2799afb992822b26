import {useDownloadAttachment} from '@/hooks/attachments/useDownloadAttachment';
import {useComputed} from '@/hooks/store/useComputed';
import {AttachmentModalContainer} from '../viewer/AttachmentModalContainer';
import {getSharedFile} from './sharedItem';

/** The shared file in full. It comes from the store: an address could name any file of the device. */
export function ShareDetailsAttachmentModalContent() {
    const file = useComputed(getSharedFile, []);
    const onDownloadAttachment = useDownloadAttachment();
    return <AttachmentModalContainer contentProps={{attachments: file ? [{source: file.uri, file}] : [], onDownloadAttachment}} />;
}
