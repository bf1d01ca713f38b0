import { TopicEnum } from '../../wire/accounts';
import type { Term } from '../../wire/records/userBodies';

const { Service, Privacy, Age, Marketing, PersonalInformation } = TopicEnum;

/** What was agreed to, in the order in which it was ticked. */
export type Agreement = readonly TopicEnum[];

const required: Agreement = [Service, Privacy, Age];
const everything: Agreement = [...required, Marketing];

export const isWhole = (agreed: Agreement) => agreed.length === everything.length;
export const isEnough = (agreed: Agreement) => required.every((topic) => agreed.includes(topic));

export const toggleAll = (agreed: Agreement): Agreement => (isWhole(agreed) ? [] : everything);

/** One tick stands for two terms of the service. */
export const termsOf = (agreed: Agreement): Term[] =>
  agreed
    .flatMap((topic) => (topic === Privacy ? [Privacy, PersonalInformation] : topic))
    .map((topic) => ({ topic, version: 1 }));
