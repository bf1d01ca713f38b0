import type { ShutDown } from '../../../state/AppStateAtom';
import { BodyText2 } from '../../LightDesign';
import { NoticeFrame } from './NoticeFrame';
import { noteText, periodText } from './shutDownTexts';

/** Announces that the service is shut down, and until when. */
export function ShutDownModal({ shutdownData: { start, end, shutDownNote } }: { shutdownData: ShutDown }) {
  const { title, description } = shutDownNote ?? {};
  return (
    <NoticeFrame title={title && noteText(title)}>
      {description && (
        <BodyText2 color="secondary" textAlign="center" margin={{ bottom: 12 }}>
          {noteText(description)}
        </BodyText2>
      )}
      {start && end && (
        <BodyText2 color="abnormal" bold="semi-bold" textAlign="center">
          {periodText(start, end)}
        </BodyText2>
      )}
    </NoticeFrame>
  );
}
