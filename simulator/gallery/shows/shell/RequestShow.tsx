import { StyleSheet, Text, View } from 'react-native';
import { combineReducers, type Dispatch, type UnknownAction } from 'redux';
import { ScreenBuilder } from '#/common/route/createScreen';
import * as actions from '#/common/store/actions';
import * as reducers from '#/common/store/reducers';
import { createStore, enhancer } from '#/common/store/store';
import { BasePage } from '#/library/BasePage';
import { Button } from '#/common/views/widget/button/Button';
import { FailState } from '#/common/views/widget/state/FailState';
import { PageState } from '#/common/views/widget/state/PageState';
import { StateContainer } from '#/common/views/widget/state/StateContainer';
import type { ScreenProps } from '#/navigator/types';
import { greet, type Greeting } from './greet';

type GreetingSlice = reducers.Loaded & Partial<Greeting>;

const greeting = (state: GreetingSlice = {}, action: UnknownAction) =>
  reducers.simple(state, action, 'GREETING');

interface Props extends ScreenProps {
  greeting: GreetingSlice;
  dispatch: Dispatch;
}

class RequestPage extends BasePage<Props> {
  static qzNavigationOptions = { title: '请求与状态' };

  override componentDidMount() {
    super.componentDidMount();
    this.load();
  }

  load = () => {
    this.props.dispatch(actions.create('GREETING', greet()));
  };

  override render() {
    const { loadState, text } = this.props.greeting;
    return (
      <StateContainer
        state={PageState.fromLoadState(loadState, text)}
        fail={<FailState action={this.load} />}
        content={() => (
          <View style={styles.page}>
            <Text style={styles.greeting}>{text}</Text>
            <Button text="再次请求" onPress={this.load} />
          </View>
        )}
      />
    );
  }
}

/** A page that asks when it opens, and keeps the answer in a store. */
export const RequestShow = ScreenBuilder(RequestPage, '请求与状态')
  .store(createStore(combineReducers({ greeting }), undefined, enhancer))
  .create();

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  greeting: { marginBottom: 12, fontSize: 30 },
});
