using Client.Overlays.Elements;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>A town's name is always shown, and with it the rest of its overlay.</summary>
public sealed class UIOverlaySubName : UIOverlaySubLabel<UIOverlayElementBase>
{
    public Label TextLabel = null!;
    public NameSource Source;

    private Fader _fader;

    /// <summary>A key or a window lies over it.</summary>
    [NotAuthored] public bool IsCovered { get; set; }

    public enum NameSource { Undefined, City, Facility, PlayerBuilding, Seaport }

    /// <summary>The plate has one line, though some names come in two.</summary>
    public override void Refresh() => TextLabel.Text = LocalizationHelper.OnOneLine(Overlay.Name ?? "");

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckElementVisibility(data);
        ContextActive = Source == NameSource.City;
    }

    protected override void OnFrame() => _fader.Approach(IsCovered ? 0 : 1, Object);
    protected override bool IsShownAnyway(bool hasContext) => Source == NameSource.City;
    protected override void OnLanguageChanged() => Refresh();
}
