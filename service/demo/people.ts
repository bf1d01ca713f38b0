import type { Language } from '../../src/wire/accounts';
import { identities } from './identities';

/** First name, last name and the language in which this person uses the app. */
const names: [string, string, Language][] = [
  ['Emma', 'Carter', 'en'],
  ['민준', '김', 'en'],
  ['Noah', 'Bennett', 'en'],
  ['서연', '이', 'ko'],
  ['지호', '박', 'ko'],
  ['Olivia', 'Reed', 'en'],
  ['하윤', '최', 'ko'],
  ['Liam', 'Foster', 'en'],
  ['도윤', '정', 'ko'],
  ['수아', '강', 'ko'],
  ['Ava', 'Hughes', 'en'],
  ['예준', '조', 'ko'],
  ['지우', '윤', 'ko'],
  ['Lucas', 'Meyer', 'en'],
  ['시우', '장', 'ko'],
  ['채원', '임', 'ko'],
  ['Mia', 'Sanders', 'en'],
  ['주원', '한', 'ko'],
  ['다은', '오', 'ko'],
  ['Ethan', 'Brooks', 'en'],
  ['건우', '서', 'ko'],
  ['유나', '신', 'ko'],
  ['Sophie', 'Laurent', 'en'],
  ['현우', '권', 'ko'],
  ['소율', '황', 'ko'],
  ['Daniel', 'Okafor', 'en'],
  ['준서', '안', 'ko'],
  ['은서', '송', 'ko'],
  ['Chloe', 'Nguyen', 'en'],
  ['우진', '류', 'ko'],
  ['가은', '홍', 'ko'],
  ['Yuki', 'Tanaka', 'ja'],
  ['선우', '전', 'ko'],
  ['나은', '고', 'ko'],
  ['Isabella', 'Rossi', 'en'],
  ['연우', '문', 'ko'],
  ['서준', '양', 'ko'],
  ['Benjamin', 'Christopherson', 'en'],
  ['아린', '손', 'ko'],
  ['Grace', 'Kim', 'en'],
];

/** 40 people; the first three can sign in. */
export const people = names.map(([firstName, lastName, language], index) => ({
  id: index + 1,
  uuid: identities[index]?.uid ?? `person-${index + 1}`,
  email: identities[index]?.email ?? `person${index + 1}@example.com`,
  language,
  firstName,
  lastName,
  // Half of them kept the picture that they were given at the start.
  pictureUrl: index % 2 ? String(index % 32) : `demo/people/${index + 1}.jpg`,
}));
