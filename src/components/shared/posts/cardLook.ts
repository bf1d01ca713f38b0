import { StyleSheet } from 'react-native';

import { NeutralColor } from '../../QuorvelDesign';

export const card = StyleSheet.create({
  box: {
    marginHorizontal: 16,
    marginVertical: 18,
    padding: 12,
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  /** A tag, or another short fact. */
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: NeutralColor['neutral-90'],
  },
});
