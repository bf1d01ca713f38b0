import { useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { ContainerColors, SvgImage, TitleS } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { StateAtoms, useAtomValue } from '../../../../state';
import { Language } from '../../../../wire/accounts';

type Device = 'desktop' | 'mobile';

const devices = [
  { device: 'desktop', name: 'name_on_desktop', on: 'IC_DEVICES_DESKTOP_SEL', off: 'IC_DEVICES_DESKTOP_NOR' },
  { device: 'mobile', name: 'name_on_phone', on: 'IC_DEVICES_MOBILE_PHONE_SEL', off: 'IC_DEVICES_MOBILE_PHONE_NOR' },
] as const satisfies { device: Device; name: TextKey; on: string; off: string }[];

interface Props {
  feature: 'additional_feature' | 'participants_permissions';
  isOn: boolean;
}

/** What a feature changes for the members, on each kind of device. The picture speaks the language of the account. */
export function FeaturePreview({ feature, isOn }: Props) {
  const [chosen, choose] = useState<Device>('mobile');
  const isKorean = useAtomValue(StateAtoms.UserAtom.state)?.language === Language.Korean;
  const width = useWindowDimensions().width - 32;
  return (
    <>
      <View style={styles.row}>
        <TitleS fillWidth>{t('Word_Preview')}</TitleS>
        {devices.map(({ device, name, on, off }, index) => (
          <View key={device} style={styles.row}>
            {index > 0 && <View style={styles.divider} />}
            <TouchableOpacity
              accessibilityRole="radio"
              aria-checked={device === chosen}
              accessibilityLabel={t(name)}
              onPress={() => choose(device)}
              style={[styles.device, device === chosen && styles.chosen]}
            >
              <SvgImage source={picture(device === chosen ? on : off)} size="medium" />
            </TouchableOpacity>
          </View>
        ))}
      </View>
      <View style={[styles.picture, { width, height: 0.44 * width }]}>
        <SvgImage
          source={picture(
            `illustrations_${feature}_${chosen}_${isOn ? 'active' : 'inactive'}_${isKorean ? 'ko' : 'en'}`,
          )}
          size={{ width, height: 0.44 * width }}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 40 },
  divider: { width: 1, height: 20, marginHorizontal: 4, backgroundColor: ContainerColors.f2f3f7 },
  device: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  chosen: { backgroundColor: ContainerColors.f2f3f7 },
  picture: { marginTop: 12, borderRadius: 12, overflow: 'hidden' },
});
