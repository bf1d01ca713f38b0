export const MailTypeList = [
  'Contact',
  'EmailVerification',
  'ParticipantInvitation',
  'ResetPassword',
  'Pdf',
  'MarketingAgreementExtend',
  'NurturingSignUpAll',
  'NurturingSignUpNoAction',
  'NurturingCreateSpace',
  'NurturingParticipant',
  'FacebookTempPassword',
  'NurturingNewPost',
  'NurturingNewChat',
  'NurturingNewTopPost',
  'InactiveConverting',
] as const;
export type MailType = (typeof MailTypeList)[number];

export const RequestFormType = {
  Demo: 'DEMO',
  ContacUs: 'CONTACT_US',
  Zoom: 'ZOOM',
} as const;
export type RequestFormType = (typeof RequestFormType)[keyof typeof RequestFormType];
