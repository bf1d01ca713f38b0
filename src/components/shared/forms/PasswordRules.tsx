import { t } from '../../../i18n';
import { privacy } from '../../../services/privacy';
import { Fault } from './fields';
import { Notes } from './Notes';

/** What a new password needs. The rules promise more than the service takes: capital and small letters are one kind to it. */
export const PasswordRules = ({ password }: { password: string }) => (
  <>
    {privacy.isPwdLength(password) && !privacy.isPwdRegexCondition(password) && <Fault text={t('password_kinds')} />}
    <Notes bullet="IC_BULLET_FILLED_SMALL" notes={[t('password_LengthCheck'), t('password_AlphabetNumberCheck')]} />
  </>
);
