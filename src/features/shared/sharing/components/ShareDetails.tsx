/*
 * Wraps the details of an entity and lets a button elsewhere open a dialog to share them. The
 * parent is handed a function; calling it fetches the texts, and the dialog opens only once they
 * have come. The picture is taken of the view around the children, which the dialog lies outside
 * of. Maps among the children enter themselves, through the context, in a set that the screenshot
 * reads.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { BarButton } from '@/ui/controls/BarButton';
import { BarTitle } from '@/ui/controls/BarTitle';
import { type BottomAction, BottomActions } from '@/ui/controls/BottomActions';
import { CustomModal } from '@/ui/controls/CustomModal';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { getShareableLinkAPI } from '../api/getShareableLink';
import { type MapRef, SharedMapsContext } from '../hooks/useMapInScreenshot';
import { useShareActions } from '../hooks/useShareActions';
import { getShareHeading, NO_TEXTS, readShareTexts } from '../shareTexts';

interface ShareDetailsProps {
  entityId?: string;
  /** Is handed the function that offers the ways to share, and again whenever that changes. */
  shareHandler?: (share: () => void) => void;
  /** Of the screenshot, without its ending. */
  fileName?: string;
  customHeight?: number;
  children: ReactNode;
}

/** The back end logs health findings and fault codes as alerts too. */
async function fetchShareTexts(entityId: string | undefined) {
  // No id, a failed request and a message without content all end as `undefined`, and the user
  // sees the same snackbar for each.
  if (!entityId) return undefined;
  const { result } = await getShareableLinkAPI({ entityId, entityType: 'alert_log' });
  return readShareTexts(result?.notification_msg);
}

/** Stands around the details of an entity, which can then be shared as a link, a text or a picture. */
export function ShareDetails({
  entityId,
  shareHandler,
  fileName,
  customHeight,
  children,
}: ShareDetailsProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Read from the context because `useNavigation` throws where there is no navigation. Here the
  // value is then `undefined`, and the check of the focus is skipped.
  const navigation = use(NavigationContext);
  const view = useRef<ViewInstance>(null);
  // One set for the component's whole life. A new one at each render would make every map leave
  // and enter again, and filling it needs no render.
  const [maps] = useState(() => new Set<MapRef>());
  const [texts, setTexts] = useState(NO_TEXTS);
  const [isOpen, setOpen] = useState(false);
  const { shareLink, shareInfo, shareScreenshot } = useShareActions(texts, {
    view,
    maps,
    fileName,
    height: customHeight,
  });

  // A parent that passes a new `shareHandler` at each render has this run each time. That only
  // hands the function over again; nothing is fetched until it is called.
  useEffect(() => {
    shareHandler?.(async () => {
      const fetched = await fetchShareTexts(entityId).catch(() => undefined);
      // Somebody who has opened another screen meanwhile would find the dialog on their return.
      if (navigation && !navigation.isFocused()) return;
      // Both changes land in one render, so the dialog doesn't open with the texts of an earlier
      // fetch.
      if (fetched) {
        setTexts(fetched);
        setOpen(true);
      } else showSnackbar(t('Something went wrong'), { color: 'danger' });
    });
  }, [shareHandler, entityId, navigation, t]);

  // The texts stay, so the dialog keeps its words while it fades out.
  const close = () => setOpen(false);
  const screenshot: BottomAction = {
    label: 'screenshot',
    icon: 'cellphone-screenshot',
    onPress: shareScreenshot,
  };
  // A link or a text is offered only under a title: `Theft` gives three buttons, an empty title
  // just the screenshot.
  const actions: BottomAction[] = texts.title
    ? [
        { label: 'share link', icon: 'link-variant', onPress: shareLink },
        { label: 'share info', icon: 'information-outline', onPress: shareInfo },
        screenshot,
      ]
    : [screenshot];

  // `collapsable` is off so that Android keeps a native view behind the ref, which the capture
  // needs.
  return (
    <>
      <CustomModal isVisible={isOpen} animation="fade" onBackdropPress={close} onBackButtonPress={close}>
        <View style={styles.dialog}>
          <View style={styles.heading}>
            <View style={styles.title}>
              <BarTitle numberOfLines={2}>{getShareHeading(texts.title, entityId, t)}</BarTitle>
            </View>
            <BarButton icon="close" label={t('close')} onPress={close} />
          </View>
          {texts.description ? (
            <Typography size={15} color="superDarkGrey" style={styles.description}>
              {texts.description}
            </Typography>
          ) : null}
          <BottomActions actions={actions} />
        </View>
      </CustomModal>
      <View ref={view} collapsable={false} style={styles.picture}>
        <SharedMapsContext value={maps}>{children}</SharedMapsContext>
      </View>
    </>
  );
}

/**
 * `picture` has a ground of its own, as the capture takes in nothing that lies behind the view.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  dialog: { overflow: 'hidden', borderRadius: 12, backgroundColor: colors.background },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingLeft: 20,
    paddingRight: 6,
  },
  title: { flex: 1 },
  description: { paddingHorizontal: 20, paddingBottom: 18 },
  picture: { flex: 1, backgroundColor: colors.white },
}));
