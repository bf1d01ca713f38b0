import { StyleSheet, View } from 'react-native';

import { CImage } from '../core/CImage';
import { icon } from '../core/Icon';
import { extractMargin, type Sides } from '../core/sides';
import { AlertColor } from './colors';
import { TitleS } from './typography';

interface Props {
  title: string;
  isRequired?: boolean;
  margin?: Sides;
}

/** Stands above a field. */
export function TextInputTitle({ title, isRequired, margin }: Props) {
  return (
    <View style={[styles.row, extractMargin(margin)]}>
      <TitleS margin={{ right: 2 }}>{title}</TitleS>
      {isRequired && <CImage src={icon('star', { color: AlertColor['alert-critical'] })} size="small" />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 } });
