import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../api';
import { picture } from '../../../pictures';
import { hostOf } from '../../../platform/links/hostOf';
import { UniversalManager } from '../../../services/arrivals/UniversalManager';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { privacy } from '../../../services/privacy';
import { withScheme } from '../../../services/text/addresses';
import type { OpenGraphResponseDto } from '../../../wire/records/common';
import { CImage } from '../../core/CImage';
import { FetchImage } from '../../core/FetchImage';
import { Fold } from '../../core/Fold';
import { extractMargin, type Sides } from '../../core/sides';
import { pale, Skeleton } from '../../core/Skeleton';
import { TouchableScale } from '../../core/touchables';
import { CaptionText1, CaptionText2, ContainerColors, SubtitleText1 } from '../../LightDesign';

interface Props {
  attribute?: { isEditing?: boolean; margin?: Sides };
  dataSource: { url: string };
}

/** What lies behind a link. While the link is written, the card is open only as long as it is an address. */
export function ThumbnailFromUrl({ attribute: { isEditing = false, margin } = {}, dataSource: { url } }: Props) {
  const isOpen = !isEditing || privacy.isValidUrl(url);
  /** Of what the card shows, also while it folds shut. */
  const [address, setAddress] = useState(isOpen ? url : undefined);
  if (isOpen && address !== url) setAddress(url);
  const { is, data: page } = useBackgroundSource({
    of: address === undefined ? null : [],
    by: [address],
    load: async () => (await ApiModule.General.GET_og_data({ url: address ?? '' })).data,
  });
  const isBlank = is === 'loading';
  return (
    <Fold isOpen={isOpen} duration={500}>
      <TouchableScale
        onPress={() => void UniversalManager.showInnAppBrowser(url)}
        accessibilityRole="link"
        accessibilityLabel={page?.title || url}
        containerStyle={[styles.card, extractMargin(margin)]}
      >
        {isBlank ? <Skeleton {...pale} style={styles.picture} /> : <PagePicture address={page?.imageUrl} />}
        <View style={styles.texts}>{isBlank ? <Bars /> : page && <PageTexts page={page} url={url} />}</View>
      </TouchableScale>
    </Fold>
  );
}

function PagePicture({ address }: { address?: string }) {
  if (address) return <FetchImage source={address} style={styles.picture} />;
  return <CImage src={picture('IMG_THUMBNAIL_VISIBLE_URL_BLANK')} size={PICTURE} />;
}

const PageTexts = ({ page: { title, description }, url }: { page: OpenGraphResponseDto; url: string }) => (
  <>
    <View>
      <SubtitleText1 color="primary" bold="bold" numberOfLines={1} margin={{ bottom: 4 }}>
        {title}
      </SubtitleText1>
      <CaptionText1 color="secondary" numberOfLines={1}>
        {description}
      </CaptionText1>
    </View>
    <CaptionText2 color="secondary" numberOfLines={1}>
      {/* Where a tap leads, whatever the page says of itself. */}
      {hostOf(withScheme(url)) ?? url}
    </CaptionText2>
  </>
);

const Bars = () => (
  <>
    <View style={styles.upperBars}>
      <Skeleton {...pale} style={[styles.bar, { width: 124 }]} />
      <Skeleton {...pale} style={[styles.bar, { width: 180 }]} />
    </View>
    <Skeleton {...pale} style={[styles.bar, { width: 124 }]} />
  </>
);

const PICTURE = { width: 108, height: 72 };

const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: 16, borderWidth: 1, borderRadius: 12, borderColor: ContainerColors.f2f3f7 },
  picture: { ...PICTURE, borderRadius: 4 },
  texts: { flex: 1, marginLeft: 8, justifyContent: 'space-between' },
  upperBars: { gap: 12 },
  bar: { height: 16, maxWidth: '100%', borderRadius: 4 },
});
