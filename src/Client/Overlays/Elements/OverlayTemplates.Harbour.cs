/*
 * Builds the overlays of the harbour: the ruin, the seaport and the ships. Each method makes an
 * OverlayTemplate, adds parts to its column and, for the ruin and the seaport, a label, and
 * returns the object from Finish. The first part added to the column stands highest and the last
 * one lowest, so the order of the calls is the layout.
 */
using Client.Interface.Tooltips;
using Client.Overlays.Buttons;
using Client.Overlays.Icons;
using Client.Overlays.Labels;
using Client.Views.Harbour;
using Client.Widgets;
using Engine.Scenes;

namespace Client.Overlays.Elements;

internal static partial class OverlayTemplates
{
    [Template($"overlay/{nameof(EntityContainer)}")]
    private static SceneObject BuildRuin()
    {
        var overlay = new OverlayTemplate<UIOverlayEntityContainer, UIOverlayPositionParentEntityContainer>(new(), 4);
        // The tooltip and the level part share this one provider, so the text that the part sets
        // is what the tooltip shows.
        var reason = new GenericTextProvider();
        var shield = LevelMark.Shield(overlay.Above, 72).WithTooltip(reason);
        shield.Object.Add(new UIOverlaySubLevelLocked { LevelLabel = shield.Number, TextProvider = reason });

        var unlocker = new UIOverlaySubEntityContainerUnlocker();
        AddFinishKey(overlay.Above, unlocker, "Overlays/OPEN", unlocker.OnElementClick);
        var price = Key.Create(overlay.Above, Tone.Green).Sized(280, 52);
        var tag = price.Object.Add(new UIOverlaySubPriceEntityContainer { Key = price, CurrencyLabel = price.Caption });
        // The click can be wired only now, as the tag needs the key and the key needs the tag's
        // method.
        price.Calling(tag.OnElementClick);
        UIOverlaySubRequestHandlerEntityContainer.Create(overlay.Above, tag);
        // AddName, not AddLabel, because a ruin has no level and its star must be hidden.
        overlay.AddName(UIOverlaySubName.NameSource.Seaport);
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(Seaport)}")]
    private static SceneObject BuildSeaport()
    {
        var overlay = new OverlayTemplate<UIOverlaySeaport, UIOverlayPositionParentSeaport>(new() { OverlayOffset = Vector3.Zero });
        overlay.AddLabel(UIOverlaySubName.NameSource.Seaport, new UIOverlaySubLevel());
        return overlay.Finish();
    }

    [Template($"overlay/{nameof(Ship)}")]
    private static SceneObject BuildShip()
    {
        var overlay = new OverlayTemplate<UIOverlayShip, UIOverlayPositionParentShip>(new(), 4);
        UIOverlaySubShipVoyageInfo.Create(overlay.Above);
        UIOverlaySubShipFuel.Create(overlay.Above, overlay.Element);
        overlay.Element.Stair = Part.Box(overlay.Above, "stair").Hidden();
        UIOverlaySubRequestHandlerShip.Create(overlay.Above);
        return overlay.Finish();
    }
}
