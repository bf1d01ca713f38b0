import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import type { IconSpec } from '../core/CImage';
import { IconColors, Light } from '../core/colors';
import type { TextSegment } from '../core/text';
import { MainPart, NewTouchableScale } from '../core/touchables';
import { BodyM } from '../QuorvelDesign/typography';
import { ButtonA, ButtonB } from './buttons';
import { HighlightedText, type Highlighted } from './HighlightedText';
import { IconButton } from './IconButton';
import { NotificationIcon } from './NotificationIcon';

type ButtonProps = Omit<ComponentProps<typeof ButtonB>, 'onPress'>;

interface Props<Args, Event> {
  title: Highlighted;
  /** Lines under the title; the first is cut to one line. */
  subtitle?: readonly TextSegment[];
  /** Stands in a box. */
  description?: Highlighted;
  /** The second covers the lower right corner of the first; more are left out. */
  icons?: readonly IconSpec[];
  /** At most two are drawn, the first outlined, the second filled. */
  buttons?: readonly (ButtonProps & { eventType: Event; onPress: (eventType: Event, args: Args) => void })[];
  state?: 'normal' | 'selected' | 'disabled';
  showRedDot?: boolean;
  /** Handed back by the buttons. */
  args: Args;
  onPressMoreBehavior?: (args: Args) => void;
  onPress?: () => void;
}

/** A notification. */
export function ListItemH<Args, Event>(props: Props<Args, Event>) {
  const { title, subtitle = [], description, icons = [], buttons = [], state = 'normal', args, onPress } = props;
  const { onPressMoreBehavior } = props;
  const [first, second] = buttons;
  return (
    <NewTouchableScale
      disable={state === 'disabled'}
      onPress={onPress}
      holdsControls={buttons.length > 0 || Boolean(onPressMoreBehavior)}
      containerStyle={styles.row}
    >
      <View style={styles.icons}>
        <View>
          {icons[0] && <NotificationIcon icon={icons[0]} state={state} />}
          {icons[1] && (
            <View style={styles.secondIcon}>
              <NotificationIcon icon={icons[1]} state={state} />
            </View>
          )}
        </View>
      </View>
      <View style={styles.content}>
        <View style={styles.head}>
          <MainPart style={styles.main}>
            {props.showRedDot && <View role="img" aria-label={t('name_new')} style={styles.dot} />}
            <View style={styles.texts}>
              <View style={styles.title}>
                <HighlightedText text={title} isFaint={state === 'selected'} />
              </View>
              {subtitle.map((line, index) => (
                <BodyM
                  key={index}
                  color="neutral-40"
                  numberOfLines={index === 0 ? 1 : undefined}
                  margin={{ right: index === 0 ? 4 : 0 }}
                >
                  {line}
                </BodyM>
              ))}
            </View>
          </MainPart>
          {onPressMoreBehavior && (
            <View style={styles.more}>
              <IconButton
                src={picture('IC_NAVIGATION_MORE_SMALL')}
                size="small"
                hitSlop={{ left: 7, top: 7, bottom: 7 }}
                onPress={() => onPressMoreBehavior(args)}
                accessibilityLabel={t('name_more')}
              />
            </View>
          )}
        </View>
        {description?.text[0] && (
          <View style={styles.description}>
            <HighlightedText text={description} isFaint={state === 'selected'} />
          </View>
        )}
        {first && (
          <View style={styles.buttons}>
            <View style={styles.button}>
              <ButtonB {...first} onPress={() => first.onPress(first.eventType, args)} />
            </View>
            {second && (
              <View style={styles.button}>
                <ButtonA textColor="white" {...second} onPress={() => second.onPress(second.eventType, args)} />
              </View>
            )}
          </View>
        )}
      </View>
    </NewTouchableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12, marginHorizontal: 16 },
  icons: { height: 54, paddingTop: 4, marginRight: 16 },
  secondIcon: { position: 'absolute', left: 26, top: '100%', marginTop: -12 },
  content: { flex: 1, marginTop: 4 },
  head: { flexDirection: 'row', marginRight: 4 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    marginTop: 6,
    marginBottom: 4,
    marginHorizontal: 4,
    backgroundColor: IconColors.light.abnormal,
  },
  main: { flex: 1, flexDirection: 'row' },
  texts: { flex: 1 },
  title: { marginBottom: 4 },
  more: { marginLeft: 12, alignSelf: 'center' },
  description: {
    marginTop: 6,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Light[50],
  },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 12 },
  button: { flex: 1 },
});
