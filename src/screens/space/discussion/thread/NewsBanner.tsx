import { BodyM, LabelL } from '../../../../components/QuorvelDesign';
import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { roleOfAuthor, shortNameOfAuthor } from '../../../../components/shared/authors/face';
import { NewsButton } from '../../../../components/shared/comments/NewsButton';
import { quotedLine } from '../../../../components/shared/comments/quotedLine';
import type { ChatResponseDto } from '../../../../wire/records/chats';

/** Says who has just written what. */
export const NewsBanner = ({ comment, onPress }: { comment: ChatResponseDto; onPress: () => void }) => (
  <NewsButton by={comment} onPress={onPress}>
    <LabelL numberOfLines={1}>{quotedLine(comment)}</LabelL>
    <BodyM numberOfLines={1} color="neutral-40">
      {[shortNameOfAuthor(comment, useOrganisation()), roleOfAuthor(comment)].filter(Boolean).join(' • ')}
    </BodyM>
  </NewsButton>
);
