import failPicture from '#/common/res/icon_404.png';
import { BaseState, type BaseStateProps } from './BaseState';

/** Loading failed; `action` tries again. */
export class FailState extends BaseState {
  static override defaultProps: BaseStateProps = {
    icon: failPicture,
    title: '网络出现故障',
    message: '请上传日志帮助我们进一步分析问题',
    buttonText: '重试',
    showButton: true,
  };
}
