import type { BaseCategoryResponseDto } from '../../src/wire/records/instituteSettings';
import type { Permission } from '../../src/wire/spaces';

const named = (id: number, ko: string, en: string) => ({
  id,
  translations: [
    { language: 'ko' as const, name: ko },
    { language: 'en' as const, name: en },
  ],
});
const role = (permission: Permission, ...names: Parameters<typeof named>) => ({ ...named(...names), permission });

/** With what an organisation starts its new spaces. */
export const baseRoles = [
  role('ADMIN', 1, '선생님', 'Teacher'),
  role('ADMIN', 2, '조교', 'Assistant'),
  role('PARTICIPANT', 3, '학생', 'Student'),
];
const category = (...names: Parameters<typeof named>): BaseCategoryResponseDto => {
  const { id, translations } = named(...names);
  const [createdAt, updatedAt] = ['2026-03-02T00:00:00.000Z', '2026-03-02T00:00:00.000Z'];
  return { id, translations: translations.map((one, index) => ({ id: 2 * id + index, ...one, createdAt, updatedAt })) };
};
export const baseCategories = [
  category(1, '공지', 'Notice'),
  category(2, '질문', 'Question'),
  category(3, '자료', 'Material'),
  category(4, '과제', 'Task'),
];
