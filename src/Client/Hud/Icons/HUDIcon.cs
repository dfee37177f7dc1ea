/*
 * Builds a plain HUD key that takes its sign, colours and scaling from the catalog's design for
 * its type, or only the default colours when the type is None. Create has to dress the key before
 * Init runs, because LoadButton paints that key.
 */
using Client.Widgets;
using Simulation.Catalog.Designs;
using Simulation.Localization;

namespace Client.Hud.Icons;

/// <summary>A key of the HUD. The catalog has the looks of some; the others bring their sign along.</summary>
public sealed class HUDIcon : HUDButton
{
    public HUDIconButtons HUDIconType;
    public bool useBadge = true;

    public static HUDIcon Create(Key key, Action action, HUDIconButtons type = HUDIconButtons.None) =>
        Dress(key, new HUDIcon { HUDIconType = type }, action);

    public override void Init()
    {
        base.Init();
        if (IsAssigned(Key, "Icon")) LoadButton();
    }

    public void LoadButton()
    {
        if (HUDIconType == HUDIconButtons.None) LoadLook();
        else if (Designs.LoadHUDIconButtonDesign(HUDIconType) is { } design)
        {
            ShowIcon(design.Icon);
            LoadLook(design.Color, design.UseScale);
            // The design can only take the mark away: useBadge set to false beforehand stays
            // false.
            useBadge &= design.UseBadge;
        }

        if (!useBadge) DisableBadge();
    }

    public void SetBadgeCount(int count) => Badge.Count = useBadge ? count : 0;
    public void SetBadgeWarning() => Badge.Text = useBadge ? Texts.Translate("Utility/NOTIFY_CHARACTER") : "";
    public void DisableBadge() => Badge.Text = "";
}
