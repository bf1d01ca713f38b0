/** Organisations whose members sign in through a page of their own. */
export const partners = [
  {
    name: 'hanbit',
    institute: {
      translations: [
        { language: 'ko', name: '한빛대학교 평생교육원' },
        { language: 'en', name: 'Hanbit University, School of Continuing Education' },
      ],
    },
  },
  { name: 'onnuri', institute: { translations: [{ language: 'ko', name: '온누리 연수원' }] } },
];
