import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useOTV } from '@/core/access/territory';
import { useCurrentVehicleId } from '@/core/store/selectors';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { share } from '@/platform/sharing';
import { BarButton } from '@/ui/controls/BarButton';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { InputWithUnit } from '@/ui/controls/InputWithUnit';
import { useHeldFields } from '@/ui/controls/useHeldFields';
import { usePhoneDialog } from '@/ui/controls/usePhoneDialog';
import { Typography } from '@/ui/text/Typography';
import { startCase, withOneCapital } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getLinksExportUrl, getLiveTrackingUrlsAPI, type TrackingLink } from '../api/liveTrackingUrls';
import { getShareText } from '../entries';
import { exportLinksAndShare } from '../exportLinksAndShare';
import { useVehicleChoice } from '../hooks/useVehicleChoice';
import { MultiSelect } from './MultiSelect';
import { TableView } from './TableView';

const SECONDS_PER_HOUR = 3600;

interface Props {
  isShown: boolean;
  isExporting: boolean;
  isFromFleet: boolean;
  isOTVSelected: boolean;
  base?: VehicleListQuery;
  onClose: () => void;
}

async function shareAsText(links: readonly TrackingLink[]): Promise<void> {
  const text = getShareText(links);
  await share({ title: text, message: text }).catch(() => {});
}

/** First the form with hours and vehicles, then their links. */
export function ShareLinkPopup({ isShown, isExporting, isFromFleet, isOTVSelected, base, onClose }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const styles = useStyles();
  const { isOTVAvailable } = useOTV();
  const currentId = useCurrentVehicleId();
  const { list, selection, isSearching, hasFailed, searchText, searchSoon, searchAgain, toggle } =
    useVehicleChoice(isShown, isFromFleet, base);
  const shareSheet = usePhoneDialog();
  const [hours, setHours] = useState('10');
  const [links, setLinks] = useState<readonly TrackingLink[]>();
  const [asking, setAsking] = useState<'waiting' | 'failed'>();
  const heldStyle = useHeldFields(asking === 'waiting');
  /** The latest request: links that arrive after the popup was closed don't show when it is opened again. */
  const turn = useRef(0);

  const request = { expiry: Number(hours) * SECONDS_PER_HOUR, vehicleIds: selection.map(({ id }) => id) };
  const getLinks = async () => {
    turn.current += 1;
    const asked = turn.current;
    setAsking('waiting');
    const urls = await getLiveTrackingUrlsAPI(request, { isOTVAvailable, isOTVSelected }).catch(
      () => undefined,
    );
    if (asked !== turn.current) return;
    setAsking(urls ? undefined : 'failed');
    setLinks(urls?.map((link) => ({ ...link, tag: selection.find(({ id }) => id === link.vid)?.tag })));
  };
  const close = () => {
    turn.current += 1;
    setAsking(undefined);
    setLinks(undefined);
    onClose();
  };

  const noun = links?.length === 1 ? 'link' : 'links';
  return (
    <CustomModal isVisible={isShown} animation="fade" onBackdropPress={close} onBackButtonPress={close}>
      <View style={styles.card}>
        <View style={[styles.header, !links && styles.headerAlone]}>
          {links && <BarButton icon="arrow-left" label={t('back')} onPress={() => setLinks(undefined)} />}
          <Typography semiBold size={18} accessibilityRole="header" style={styles.title}>
            {startCase(t(links ? `share ${noun}` : 'get shareable link'))}
          </Typography>
          <BarButton icon="close" label={t('close')} onPress={close} />
        </View>
        {links ? (
          <TableView data={links} />
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.form, heldStyle]}>
            <Typography semiBold>{withOneCapital(t('Link expires in'))}</Typography>
            <InputWithUnit
              value={hours}
              onChangeText={(text) => /^\d*$/.test(text) && setHours(text)}
              unit="hrs"
              keyboardType="numeric"
              accessibilityLabel={t('Link expires in')}
              containerStyle={styles.hours}
            />
            <MultiSelect
              label={startCase(t('select vehicles'))}
              searchBoxPlaceholder={startCase(t('Search vehicle'))}
              searchText={searchText}
              data={list}
              selectedItemList={selection}
              highlightedId={isFromFleet ? undefined : currentId}
              loading={isSearching}
              onTryAgain={hasFailed ? searchAgain : undefined}
              onSelectItem={toggle}
              onSearchItem={searchSoon}
            />
          </ScrollView>
        )}
        {asking === 'failed' && (
          <Typography role="alert" color="critical" style={styles.failure}>
            {withOneCapital(t('something went wrong'))}
          </Typography>
        )}
        <View style={styles.buttons}>
          {links && (
            <Button
              uppercase={false}
              disabled={shareSheet.isOpen}
              onPress={() => void shareSheet.open(() => shareAsText(links))}
            >
              {startCase(t(`share ${noun}`))}
            </Button>
          )}
          <Button
            mode="contained"
            loading={isExporting || asking === 'waiting'}
            disabled={!hours || selection.length === 0 || isExporting}
            onPress={links ? () => exportLinksAndShare(getLinksExportUrl(request), dispatch) : getLinks}
          >
            {toUpperCase(t(links ? `export ${noun}` : 'get links'))}
          </Button>
        </View>
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
  header: { flexDirection: 'row', alignItems: 'center', padding: 4 },
  headerAlone: { paddingLeft: 16 },
  title: { flex: 1 },
  form: { gap: 6, paddingHorizontal: 16 },
  hours: { width: 85, marginBottom: 10 },
  failure: { marginTop: 8, paddingHorizontal: 16, textAlign: 'right' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, padding: 16 },
}));
