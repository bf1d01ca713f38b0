import { TitledInput } from '../../components/shared/forms/TitledInput';

/** Looks like a field, for what can't be changed here. */
export const FixedField = ({ title, text }: { title: string; text: string | null | undefined }) => (
  <TitledInput title={title} defaultValue={text ?? ''} editable={false} />
);
