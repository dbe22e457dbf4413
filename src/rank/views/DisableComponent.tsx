import { EmptyPanel } from '#/common/views/widget/state/panels';
import { LangComponent } from '../texts';
import pausePicture from '../res/rank_paused.png';

/** The rankings are switched off for now. */
export function DisableComponent() {
  return (
    <EmptyPanel
      picture={pausePicture}
      title={LangComponent.cfgDisableNotice || '更新维护中，请稍候再试...'}
    />
  );
}
