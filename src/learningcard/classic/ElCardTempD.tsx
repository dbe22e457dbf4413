import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { StarRow } from '#/common/views/widget/StarRow';
import { AppButton } from '../AppButton';
import { sizeText } from '../counters';
import appIcon from '../res/bg4.png';
import { ResourceType } from '../resourceTypes';
import { CardRow, type ClassicCardProps } from './CardRow';

export interface ElCardTempDProps extends Omit<ClassicCardProps, 'style'> {
  id?: string;
  description?: string;
  score?: number | string;
  /** In bytes, or ready as it is to be read. */
  size?: number | string;
  packageName?: string;
  downloadUrl?: string;
  type?: string;
}

/** The classic card of an app, with the button that installs or opens it. */
export function ElCardTempD({
  id = '',
  description,
  score,
  size,
  packageName,
  downloadUrl,
  type,
  ...card
}: ElCardTempDProps) {
  const isIndirect = type === ResourceType.APPLICATION;
  return (
    <View>
      <CardRow {...card} defaultCover={appIcon} coverStyle={styles.icon} titleStyle={styles.name}>
        <QZText style={styles.description} numberOfLines={1}>
          {description}
        </QZText>
        <View style={styles.rating}>
          <StarRow value={score} />
          {size ? <QZText style={styles.size}>{sizeText(size)}</QZText> : null}
        </View>
      </CardRow>
      <AppButton
        style={styles.button}
        packageName={packageName}
        downloadUrl={downloadUrl}
        isIndirect={isIndirect}
        countedAs={isIndirect ? id : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 60, height: 60 },
  name: { fontSize: 14, marginEnd: 88 },
  description: { marginTop: 4, marginEnd: 98, fontSize: 10, color: StaticColor.COLOR4 },
  rating: { flexDirection: 'row', alignItems: 'center', columnGap: 12, marginTop: 8 },
  size: { fontSize: 10, color: StaticColor.COLOR4 },
  button: { position: 'absolute', top: 22.5, end: 15 },
});
