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
});
