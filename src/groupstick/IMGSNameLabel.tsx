import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { useUser } from '#/common/utils/useUser';
import { QZText } from '#/common/views/QZText';

interface IMGSNameLabelProps {
  uid?: string;
  time: string;
  style: StyleProp<TextStyle>;
  timeStyle: StyleProp<TextStyle>;
}

/** Who did something, and when. The time waits for the name, which would push it aside. */
export function IMGSNameLabel({ uid, time, style, timeStyle }: IMGSNameLabelProps) {
  const { name } = useUser(uid);
  return (
    <>
      <QZText numberOfLines={1} style={style}>
        {name}
      </QZText>
      <QZText numberOfLines={1} style={[timeStyle, uid && !name ? styles.unseen : null]}>
        {time}
      </QZText>
    </>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } });
