/*
 * Builds the ship shop from a carousel frame, the list of cards and a key back to the seaport, and
 * offers two previews of it. The list is made before the panel, which takes its scroll view from
 * it.
 */
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Harbour;

public sealed partial class UIShipSelectorPanel
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIShipSelectorPanel Create(Spot parent)
    {
        var frame = Frame.Carousel(parent);
        var list = UILoopListViewShipSelector.Create(frame);
        var shop = new UIShipSelectorPanel { LoopList = list, ScrollRect = list.LoopListView.Scroll };
        var back = Key.Create(frame.Mover, Tone.Blue, "General/SEAPORT_NAME", "ArrowLeftBold").At(Alignment.UpperLeft, 24, 24, 240, 62);
        shop.BackToSeaport = back.Calling(shop.ReturnToSeaport).Button;
        frame.Dress(shop).GameUIState.VisibleUI = HUDFlags.ResourcesWithTokens;
        return shop;
    }

    [Preview("harbour-shop")] private static void ShowNextType() => Sample.Screen<UIShipSelectorPanel>().Show(Sample.Company().Seaports[0], null);

    [Preview("harbour-shop-premium")]
    private static void ShowPremiumType()
    {
        ShowNextType();
        // Works only after ShowNextType, because Show fills the list whose rows are searched here
        // for the first premium type.
        Instance.LoopList.MoveTo(Instance.LoopList.DataSource.GetItemDataList().FindIndex(static row => row.Data.IsPremium));
    }
}
