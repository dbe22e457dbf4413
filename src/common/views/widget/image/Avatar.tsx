import { Image, type ImageProps } from './Image';
import adminPicture from './res/ic_df_admin.png';
import groupPicture from './res/ic_df_group.png';
import organisationPicture from './res/ic_df_org.png';
import personPicture from './res/ic_df_person.png';
import robotPicture from './res/ic_df_robot.png';

/** Whose picture it is, and what stands in for it. */
const PICTURES = {
  none: undefined,
  default: personPicture,
  group: groupPicture,
  organize: organisationPicture,
  admin: adminPicture,
  robot: robotPicture,
  mix: groupPicture,
};

export interface AvatarProps extends ImageProps {
  type?: keyof typeof PICTURES;
  /** Wins over a size in the style. */
  size?: number;
}

/** The picture of a person, a group or the like; round unless told otherwise. */
export function Avatar({ type = 'none', size, circle, defaultSource, style, ...props }: AvatarProps) {
  // A picture that was made round by its owner is as high as wide by itself.
  const box = size ? { width: size, ...(circle ? null : { height: size }) } : undefined;
  return (
    <Image
      {...props}
      circle={circle ?? true}
      defaultSource={defaultSource ?? PICTURES[type]}
      style={[style, box]}
    />
  );
}

Avatar.NONE = 'none' as const;
Avatar.DEFAULT = 'default' as const;
Avatar.GROUP = 'group' as const;
Avatar.ORGANIZE = 'organize' as const;
Avatar.ADMIN = 'admin' as const;
Avatar.ROBOT = 'robot' as const;
Avatar.MIX = 'mix' as const;
