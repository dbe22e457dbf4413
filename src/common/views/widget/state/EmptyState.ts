import emptyPicture from '#/common/res/ele_empty_icon.png';
import { BaseState, type BaseStateProps } from './BaseState';

/** A page has loaded and found nothing. */
export class EmptyState extends BaseState {
  static override defaultProps: BaseStateProps = {
    icon: emptyPicture,
    title: '没有数据',
    message: '小憩仔未添加相关内容哦!',
    showButton: false,
  };
}
