import type { StyleProp, ViewStyle } from 'react-native';
import { firstCount, peopleText, secondCount, type CounterIcon } from '../counters';
import type { ResourceItem } from '../records';
import examCover from '../res/bg2.png';
import lecturerCover from '../res/bg3.png';
import communityCover from '../res/com_def.png';
import hour from '../res/hour.png';
import res from '../res/res.png';
import user from '../res/user.png';
import type { Family } from '../resourceTypes';
import { ElCardTempB } from './ElCardTempB';
import { ElCardTempC } from './ElCardTempC';
import { ElCardTempD } from './ElCardTempD';
import { ElCardTempE } from './ElCardTempE';
import { ElCardTempF } from './ElCardTempF';

/** A resource, and what its page adds. */
export interface ListedResource extends ResourceItem {
  style?: StyleProp<ViewStyle>;
  /** When an exam takes place and how it stands, as the page says it. */
  time?: string;
  status?: string;
}

interface ClassicCardProps {
  family: Family;
  item: ListedResource;
  intent: () => void;
}

const ICONS: Readonly<Record<CounterIcon, number>> = { icon_user: user, icon_res: res, icon_hour: hour };

/** Puts a resource into the words and pictures of its family's card. */
export function ClassicCard({ family, item, intent }: ClassicCardProps) {
  const { style, cover_url: cover, title, description, extra } = item;
  const card = { cover, title, intent };
  const row = { ...card, style };
  switch (family) {
    case 'exam':
      return (
        <ElCardTempC {...row} time={item.time} userCount={peopleText(item.user_count)} status={item.status} />
      );
    case 'app':
      return (
        <ElCardTempD
          {...card}
          id={item.unit_id}
          description={description}
          score={extra?.total_score}
          size={extra?.size}
          downloadUrl={extra?.download_url}
          packageName={extra?.package_name}
          type={item.type}
        />
      );
    case 'community':
    case 'questionnaire':
      return (
        <ElCardTempE
          {...row}
          description={description}
          defaultCover={family === 'community' ? communityCover : examCover}
          userCount={peopleText(item.user_count)}
        />
      );
    case 'recommendation':
      return <ElCardTempF {...row} title={item.recommend_title} description={item.recommend_sub_title} />;
    case 'other':
      return <ElCardTempB {...row} />;
    default: {
      const [first, second] = [firstCount(family, item), secondCount(family, item)];
      return (
        <ElCardTempB
          {...row}
          description={description}
          defaultCover={family === 'lecturer' ? lecturerCover : undefined}
          userCount={first?.text}
          userCountIcon={first && ICONS[first.icon]}
          period={second?.text}
          periodIcon={second && ICONS[second.icon]}
          experience={canBeTried(family, extra?.experience_type)}
          commodity={item.commodity}
        />
      );
    }
  }
}

/** Only courses have the mark as a number as well. */
function canBeTried(family: Family, mark: string | number | undefined): boolean {
  if (family === 'course') return mark === '1' || mark === 1;
  return (family === 'training' || family === 'lecturer') && mark === '1';
}
