import type { ReactNode } from 'react';

import { BodyText2, CImage, HeadingText6 } from '../../../components/legacy';
import { picture, type DrawingName } from '../../../pictures';

interface Props {
  illustration: DrawingName;
  email: string;
  text: string;
  children?: ReactNode;
}

/** What became of an address, in the middle of the page. */
export const EmailMessage = ({ illustration, email, text, children }: Props) => (
  <>
    <CImage src={picture(illustration)} size={{ width: 120, height: 120 }} />
    <HeadingText6 bold="bold" color="primary" textAlign="center" margin={{ top: 24, bottom: 24 }}>
      {email}
    </HeadingText6>
    <BodyText2 color="primary" textAlign="center">
      {text}
    </BodyText2>
    {children}
  </>
);
