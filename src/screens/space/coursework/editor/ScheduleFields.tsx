import dayjs from 'dayjs';
import { useState } from 'react';

import { Fold } from '../../../../components/core/Fold';
import { TextInputD } from '../../../../components/LightDesign';
import { t, type TextKey } from '../../../../i18n';
import { DatePicker } from '../../../../platform/dates';
import { deviceInfo } from '../../../../services/deviceInfo';
import { TimeManager } from '../../../../services/TimeManager';
import type { Editing } from './draft';
import { CheckRow, Label, Value, ValueFrame, Values } from './parts';
import { deadlineOf, earliestTime, notOver, startOn } from './schedule';

/** From when to when a content is open; a meeting has a length in place of a deadline. */
export function ScheduleFields({ draft, edit, isMeeting }: Editing & { isMeeting: boolean }) {
  const { isScheduled, start } = draft;
  const end = deadlineOf(draft);
  const [picked, setPicked] = useState<{ side: 'start' | 'end'; mode: 'date' | 'time' }>();
  /** A period that people know already stays when it is switched off and on. */
  const [wasScheduled] = useState(isScheduled);
  const value = picked?.side === 'end' ? (end ?? start) : start;

  const confirm = (chosen: Date) => {
    setPicked(undefined);
    if (picked?.side === 'end') edit({ end: chosen });
    else edit({ start: picked?.mode === 'date' ? startOn(chosen, new Date()) : chosen });
  };
  const minimum = () => {
    const limit = picked?.side === 'end' ? start : new Date();
    if (picked?.mode === 'date') return limit;
    // A meeting may have begun already.
    return isMeeting ? undefined : earliestTime(value, limit);
  };
  const row = (side: 'start' | 'end', name: TextKey, date: Date | undefined) => (
    <>
      <Label isMandatory>{t(name)}</Label>
      <Values>
        <Value
          name={t(name)}
          value={date ? dayjs(date).format(deviceInfo.isKorean ? 'YYYY-MM-DD' : 'MM-DD-YYYY') : ' '}
          onPress={() => setPicked({ side, mode: 'date' })}
        />
        <Value
          name={t(name)}
          value={date ? TimeManager.getTime(date) : ' '}
          onPress={() => setPicked({ side, mode: 'time' })}
        />
      </Values>
    </>
  );
  return (
    <>
      <CheckRow
        isOn={isScheduled}
        title={t('F030_010_text_set_start_end_time')}
        subTitle={t('F030_010_text_set_start_time_sub')}
        onPress={() =>
          edit({
            isScheduled: !isScheduled,
            ...(!isScheduled && !wasScheduled && { start: notOver(start, new Date()) }),
          })
        }
      />
      <Fold isOpen={isScheduled} duration={200}>
        {row('start', 'Word_From', start)}
        {isMeeting ? (
          <DurationRow minutes={draft.duration ?? 30} onChange={(duration) => edit({ duration })} />
        ) : (
          row('end', 'Word_Deadline', end)
        )}
      </Fold>
      {picked && (
        <DatePicker
          mode={picked.mode}
          value={value}
          minimum={minimum()}
          confirmText={t('Word_Confirm')}
          cancelText={t('Word_Cancel')}
          onConfirm={confirm}
          onCancel={() => setPicked(undefined)}
        />
      )}
    </>
  );
}

const hourText = (hours: number) => `${hours} ${t('Word_Hour')}`;
const minuteText = (minutes: number) => `${minutes} ${t('Word_Min')}`;

const HOURS = Array.from({ length: 25 }, (_, hours) => hours);
const QUARTERS = [0, 15, 30, 45];

function DurationRow({ minutes, onChange }: { minutes: number; onChange: (minutes: number) => void }) {
  const [hours, rest] = [Math.floor(minutes / 60), minutes % 60];
  const part = (texts: string[], shown: string, choose: (chosen: number) => void) => (
    <TextInputD
      pickerData={texts}
      defaultItem={shown}
      accessibilityLabel={t('Word_Duration')}
      onPressDone={(text) => choose(Number.parseInt(text, 10))}
    >
      <ValueFrame>{shown}</ValueFrame>
    </TextInputD>
  );
  return (
    <>
      <Label isMandatory>{t('Word_Duration')}</Label>
      <Values>
        {part(HOURS.map(hourText), hourText(hours), (chosen) => onChange(chosen * 60 + rest))}
        {part(QUARTERS.map(minuteText), minuteText(rest), (chosen) => onChange(hours * 60 + chosen))}
      </Values>
    </>
  );
}
