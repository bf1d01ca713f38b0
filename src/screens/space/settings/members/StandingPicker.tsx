import { useState } from 'react';

import { oneOf, PickerDone, PickerSheet } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { getNameFromTranslation } from '../../../../services/text/names';
import type { RoleResponseDto } from '../../../../wire/records/roles';
import { levelNames, permissionOf, type Level, type Standing } from './levels';

interface Props {
  isOpen: boolean;
  levels: readonly Level[];
  roles: readonly RoleResponseDto[];
  /** Where the wheels stand at first. */
  start?: Standing;
  onClose: () => void;
  onDone: (standing: Standing) => void;
}

/** A wheel of levels, and beside it the roles of the chosen one. */
export function StandingPicker({ isOpen, levels, roles, start, onClose, onDone }: Props) {
  const [turned, setTurned] = useState<{ level?: Level; role?: string }>({});
  const level = turned.level ?? start?.level ?? levels[0] ?? 'participant';
  const among = roles.filter(({ permission }) => permission === permissionOf(level));
  const names = among.map((role) => getNameFromTranslation(role.translations));
  const first =
    start?.role.permission === permissionOf(level) ? getNameFromTranslation(start.role.translations) : undefined;
  const name = oneOf(names, turned.role ?? first);

  const finish = () => {
    const role = among[names.indexOf(name)];
    onClose();
    if (role) onDone({ level, role });
  };
  return (
    <PickerSheet
      isOpen={isOpen}
      label={t('Word_Permission')}
      columns={[
        {
          items: levels.map((one) => t(levelNames[one])),
          selected: t(levelNames[level]),
          onSelect: (text) => setTurned({ level: levels.find((one) => t(levelNames[one]) === text) }),
        },
        { items: names, selected: name, onSelect: (role) => setTurned({ level, role }) },
      ]}
      onDismiss={onClose}
      onGone={() => setTurned({})}
      footer={<PickerDone onPress={finish} />}
    />
  );
}
