using Client.Overlays.Elements;
using Client.Views.Buildings;
using Client.Views.Harbour;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Localization;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>A town's name is always shown, and with it the rest of its overlay.</summary>
public sealed class UIOverlaySubName : UIOverlaySubLabel<UIOverlayElementBase>
{
    public Label TextLabel = null!;
    public NameSource Source;

    private const float FadeSeconds = 0.15f;

    private UiGroup? _group;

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

    protected override void OnFrame()
    {
        var alpha = IsCovered ? 0 : 1;
        if (_group is null && !IsCovered || _group?.Alpha == alpha) return;

        _group ??= Object.GetOrAdd<UiGroup>();
        _group.Alpha = Maths.Clamp01(_group.Alpha + (IsCovered ? -1 : 1) * Clock.UnscaledDelta / FadeSeconds);
    }

    protected override bool IsShownAnyway(bool hasContext) => Source == NameSource.City;
    protected override void OnLanguageChanged() => Refresh();
}
