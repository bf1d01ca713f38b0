import { useEffect, useState, type ReactNode } from 'react';

import { Appear } from '../../../../components/core/Appear';
import { Tooltip } from '../../../../components/shared/hints/Tooltip';
import { t } from '../../../../i18n';

const LONG = 3000;
const FADE = { in: 0, out: 600 };

interface Props {
  isRinging: boolean;
  /** It goes by itself, and comes back when the bell is turned. */
  isBrief: boolean;
}

/** Says what the bell is for, until it is tapped once. */
export function BellHint({ isRinging, isBrief }: Props) {
  const hint = (
    <Tooltip
      storageKey="wdaada2222www2221"
      position="right"
      title={t(isRinging ? 'tooltip_text_notify_chat' : 'tooltip_text_not_notify_chat')}
    />
  );
  return isBrief ? <Brief key={String(isRinging)}>{hint}</Brief> : hint;
}

function Brief({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpen(false), LONG);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Appear isOpen={isOpen} motion="fade" time={FADE} pointerEvents={isOpen ? 'auto' : 'none'}>
      {children}
    </Appear>
  );
}
