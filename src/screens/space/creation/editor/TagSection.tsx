import { NameList } from './NameList';
import { Example, Nudge, Section, Subtitle } from './parts';
import type { SectionProps } from './SpaceSection';

const MAX_LENGTH = 30;

export const TagSection = (fields: SectionProps) => (
  <Section number={3} title="Word_Category">
    <Subtitle text="subTitle_text_what_is_category" />
    <Nudge text="nudge_organize_use_categories" />
    <Example of="Category" />
    <NameList
      {...fields}
      list="tags"
      placeholder="textInput_placeholder_write_tag_name"
      maxCharacter={MAX_LENGTH}
      lastOne="toast_message_error_at_least_tag"
      taken="toast_message_error_tag_already_exist"
    />
  </Section>
);
