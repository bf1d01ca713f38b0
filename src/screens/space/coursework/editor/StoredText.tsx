import { BodyText2 } from '../../../../components/LightDesign';
import { CodeBlock } from '../../../../components/QuorvelDesign';
import { Formula } from '../../../../platform/formula';
import type { ContentDescriptionInput } from '../../../../services/navigation/routes';
import { getDataFromQuill } from '../../../../services/text/richText';

/** What a phone can show of a description, and can't write. */
export const unwritable = (description: ContentDescriptionInput | undefined) => {
  const { codeTexts, formulaTexts, videoTexts } = getDataFromQuill(description?.stored);
  return { codeTexts, formulaTexts, isThere: Boolean(codeTexts || formulaTexts.length > 0 || videoTexts.length > 0) };
};

/** The text of a description with its formulas and its code. */
export function StoredText({ description }: { description: ContentDescriptionInput }) {
  const { codeTexts, formulaTexts } = unwritable(description);
  return (
    <>
      <BodyText2 color="primary">{description.text}</BodyText2>
      {formulaTexts.map((tex, index) => (
        <Formula key={index} tex={tex} />
      ))}
      {codeTexts ? <CodeBlock codeString={codeTexts} margin={{ marginTop: 8 }} /> : null}
    </>
  );
}
