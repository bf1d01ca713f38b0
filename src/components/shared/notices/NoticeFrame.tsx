import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { picture } from '../../../pictures';
import { FetchImage } from '../../core/FetchImage';
import { ModalLayer } from '../../core/ModalLayer';
import { SvgImage } from '../../core/SvgImage';
import { ContainerColors, HeadingText6 } from '../../LightDesign';

interface Props {
  title?: string;
  children: ReactNode;
  /** Stands above the band at the bottom. */
  corner?: ReactNode;
}

/** Covers the app while the service can't be used. Nobody can close it. */
export function NoticeFrame({ title, children, corner }: Props) {
  return (
    <ModalLayer isOpen motion="slide" time={{ in: 400, out: 400 }} label={title}>
      <View style={styles.page}>
        <FetchImage source={picture('IMG_TOP_SPACE')} style={styles.top} />
        <ScrollView contentContainerStyle={styles.texts} alwaysBounceVertical={false}>
          <SvgImage source={picture('IMG_QUORVEL_TEXT_LOGO_RED')} width={210} height={34} />
          {title !== undefined && (
            <HeadingText6 color="primary" bold="semi-bold" textAlign="center" margin={{ top: 48, bottom: 12 }}>
              {title}
            </HeadingText6>
          )}
          {children}
        </ScrollView>
        <View style={styles.bottom}>
          <FetchImage source={picture('IMG_BOTTOM_SPACE')} style={StyleSheet.absoluteFill} />
          {corner && <View style={styles.corner}>{corner}</View>}
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ContainerColors.white },
  // On small phones the pictures give way to the texts.
  top: { width: '100%', height: 138, flexShrink: 100 },
  texts: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  bottom: { width: '100%', height: 201, flexShrink: 100 },
  corner: { position: 'absolute', right: 12, bottom: 9 },
});
