using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Blue with turning rays over the map while its object is shown. It lies under the HUD, so that the counters stay clear.</summary>
internal sealed class Veil : Component
{
    private const float RaysSize = 3000, DegreesPerSecond = 3;

    private static Veil? _latest;

    public UiGroup Follows = null!;

    private UiGroup? _cloth;

    public static bool IsDrawn => _latest.IsAlive() && _latest.IsActiveAndEnabled;

    protected override void OnEnabled()
    {
        _latest = this;
        var cloth = Part.Panel(Canvases.For(ScreenOrder.Hud), "white").Filling().Tinted(Palette.Veil).Named("veil");
        cloth.Object.SiblingIndex = 0;
        Part.Picture(cloth, "rays").Centered(RaysSize, RaysSize).Tinted(Palette.PaleBlue.WithAlpha(0.5f)).Turning(DegreesPerSecond);
        _cloth = cloth.Object.Add(new UiGroup { Alpha = Follows.Alpha });
    }

    protected override void OnAfterWorld()
    {
        if (_cloth.IsAlive()) _cloth.Alpha = Follows.Alpha;
    }

    protected override void OnDisabled()
    {
        if (_cloth.IsAlive()) _cloth.Object.Destroy();
    }
}
