import { BodyText2 } from '../../../../components/LightDesign';
import { CodeBlock } from '../../../../components/QuorvelDesign';
import { Formula } from '../../../../platform/formula';
import type { ContentDescriptionInput } from '../../../../services/navigation/routes';
import { getDataFromQuill } from '../../../../services/text/richText';

/** A phone shows more than it can write. */
export function isWritable(description: ContentDescriptionInput | undefined) {
  const { codeTexts, formulaTexts, videoTexts } = getDataFromQuill(description?.stored);
  return !codeTexts && formulaTexts.length === 0 && videoTexts.length === 0;
}

/** The text of a description with its formulas, its videos and its code. */
export function StoredText({ description }: { description: ContentDescriptionInput }) {
  const { codeTexts, formulaTexts, videoTexts } = getDataFromQuill(description.stored);
  return (
    <>
      <BodyText2 color="primary">{description.text}</BodyText2>
      {formulaTexts.map((tex, index) => (
        <Formula key={index} tex={tex} />
      ))}
      {videoTexts.map((link, index) => (
        <BodyText2 key={index} color="primary" numberOfLines={1}>
          {link}
        </BodyText2>
      ))}
      {codeTexts ? <CodeBlock codeString={codeTexts} margin={{ marginTop: 8 }} /> : null}
    </>
  );
}
