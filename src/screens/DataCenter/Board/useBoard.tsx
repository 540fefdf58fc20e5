/*
 * Loads the statistics of a company or project board and keeps the navigation header in step with
 * the phone's orientation. In portrait the header has the title and the usual back button; on its
 * side it has the close button, the eye and two figures. The eye changes isHidden, which is part
 * of the query, so the header and the loaded statistics share that state. The screen gets the
 * statistics and the turning state back, to draw the table itself.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import ArrowLeftIcon from 'lucide-react-native/icons/chevron-left';
import EyeIcon from 'lucide-react-native/icons/eye';
import EyeOffIcon from 'lucide-react-native/icons/eye-off';
import { useEffect, useLayoutEffect, useState } from 'react';
import { BackHandler, StyleSheet, TouchableOpacity, View } from 'react-native';
import { HeaderBackButton } from '~/components/headers/HeaderBackButton';
import { useInFront } from '~/components/hooks/useInFront';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useStable } from '~/components/hooks/useStable';
import { useTurnedScreen } from '~/components/hooks/useTurnedScreen';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { OperatingStatistics } from '~/services/DataCenter/companyBoard';
import { useStores } from '~/stores/useStores';
import { normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { isMissing } from '~/utils/amounts';

interface BoardSettings {
  /** Without one, the whole company. */
  projectId?: string;
  /** From a link it comes as a text. */
  isHidden?: boolean | string;
  title: string;
  profitLabel: string;
}

/**
 * The statistics of a board, which can be read on the phone's side: the header then has the profit, the way back and an
 * eye that leaves out the rows without data.
 */
export function useBoard({ projectId, isHidden: isHiddenAtFirst, title, profitLabel }: BoardSettings) {
  const { companyBoardStore, companyId } = useStores();
  // Comparing the text accepts both true and "true". A plain truth test would also take the
  // "false" of a link as true. A missing value becomes "undefined" and so counts as not hidden.
  const [isHidden, setHidden] = useState(String(isHiddenAtFirst) === 'true');
  const query = { projectId, isHidden };
  // companyId goes in beside the query although the fetch isn't given it.
  const statistics = useLoaded(() => companyBoardStore.fetchOperatingStatistics(query), { ...query, companyId });
  const { isPortrait, isTurning, turn } = useTurnedScreen();
  // Full screen has no state of its own: it is simply the opposite of portrait.
  const isFullScreen = !isPortrait;
  const isInFront = useInFront();
  const navigation = useNavigation<StackNavigationProp<Record<string, undefined>>>();
  const leaveFullScreen = useStable(turn);

  useEffect(() => {
    // In portrait no listener is added, so the hardware back key keeps its normal effect.
    if (!isFullScreen) return;
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      // Returning false passes the press on to the handlers registered before this one, so a
      // screen lying above this board still gets its own back key. Returning true ends it here,
      // and the board turns back without being left.
      if (!isInFront()) return false;
      leaveFullScreen();
      return true;
    });
    return () => backKey.remove();
  }, [isFullScreen, isInFront, leaveFullScreen]);

  // A layout effect sets the header before the new layout is painted. The header closes over the
  // statistics and isHidden, so both have to stay among the dependencies, or it would go on
  // showing old figures.
  useLayoutEffect(() => {
    // setOptions merges with what was set before. Both branches therefore name the same four
    // options, and headerRight is set to undefined in portrait to take the figures away again.
    navigation.setOptions(
      isFullScreen
        ? {
            title: '',
            headerStyle: { backgroundColor: whiteColor },
            headerLeft: () => <CloseBlock isHidden={isHidden} onClose={leaveFullScreen} onHide={setHidden} />,
            headerRight: () => <Figures data={statistics.data} profitLabel={profitLabel} />,
          }
        : {
            title: isTurning ? '正在加载…' : title,
            headerStyle: { backgroundColor: primaryColor },
            headerLeft: ({ canGoBack, onPress }) => (
              <HeaderBackButton canGoBack={canGoBack} onPress={onPress} backImage="light" />
            ),
            headerRight: undefined,
          },
    );
  }, [navigation, isFullScreen, isTurning, isHidden, title, profitLabel, statistics.data, leaveFullScreen]);

  // Entering and leaving both call turn; the current orientation decides which of the two it is.
  return { statistics, isFullScreen, isTurning, enterFullScreen: turn };
}

interface CloseBlockProps {
  isHidden: boolean;
  onClose: () => void;
  onHide: (isHidden: boolean) => void;
}

const CloseBlock = ({ isHidden, onClose, onHide }: CloseBlockProps) => {
  // The icon shows what a press will do: the open eye brings hidden rows back, the crossed one
  // hides them.
  const Eye = isHidden ? EyeIcon : EyeOffIcon;
  return (
    <Row>
      <TouchableOpacity style={styles.button} onPress={onClose} accessibilityRole="button" accessibilityLabel="关闭">
        <ArrowLeftIcon size={22} color={normalColor} />
        <Text>关闭</Text>
      </TouchableOpacity>
      <TouchableOpacity
        style={styles.button}
        onPress={() => onHide(!isHidden)}
        accessibilityRole="switch"
        accessibilityState={{ checked: isHidden }}
        accessibilityLabel="隐藏无数据的行"
      >
        <Eye size={18} color={isHidden ? primaryColor : normalColor} />
        <Text>隐藏无数据的行</Text>
      </TouchableOpacity>
    </Row>
  );
};

const shown = (figure: OperatingStatistics['projectProfit']) => (isMissing(figure) ? '--' : figure);

/**
 * The header is set before the statistics arrive, so data may be undefined here.
 */
const Figures = ({ data, profitLabel }: { data?: OperatingStatistics; profitLabel: string }) => (
  <View style={styles.figures}>
    <Text>产值结余(万元)：{shown(data?.outputBalance)}</Text>
    <Text>
      {profitLabel}：{shown(data?.projectProfit)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  button: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
  figures: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
});
