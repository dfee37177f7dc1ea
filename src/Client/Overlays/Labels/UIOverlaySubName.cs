using Client.Overlays.Elements;
using Client.Views.Buildings;
using Client.Views.Harbour;
using Client.Widgets;
using Engine.Interface;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>A town's name is always shown, and with it the rest of its overlay.</summary>
public sealed class UIOverlaySubName : UIOverlaySubLabel<UIOverlayElementBase>
{
    public Label TextLabel = null!;
    public NameSource Source;

    public enum NameSource { Undefined, City, Facility, PlayerBuilding, Seaport }

    /// <summary>The plate has one line, though some names come in two.</summary>
    public override void Refresh() => TextLabel.Text = Overlay.Name?.Replace('\n', ' ') ?? "";

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckElementVisibility(data);
        ContextActive = Source == NameSource.City;
    }

    protected override bool IsShownAnyway(bool hasContext) => Source == NameSource.City;
    protected override void OnLanguageChanged() => Refresh();
}
