using Engine.Drawing;
using Engine.Scenes;

namespace Client.Country;

/// <summary>Lets one thing keep its colours while the world is grey.</summary>
public sealed partial class GrayoutHelper : Component
{
    public static readonly int GrayoutID = Shading.GrayoutSwitch;

    // Reading, changing and writing back keeps whatever else was set on a renderer.
    private static readonly MaterialValues Props = new();

    private Renderer[] _renderers = [];
    private AppliesTo _appliesTo;
    private bool _staysInColor;

    /// <summary>Keeps a mark on the map in colour, which is there to be seen while all else is grey.</summary>
    public static void KeepInColor(SceneObject mark) => mark.GetOrAdd<GrayoutHelper>().ToggleGrayout(true, AppliesTo.NewOnly);

    /// <param name="grayoutEnabled">True keeps the colours, false follows the world again.</param>
    /// <param name="appliesTo">Is repeated with the rest.</param>
    public void ToggleGrayout(bool grayoutEnabled, AppliesTo appliesTo)
    {
        (_staysInColor, _appliesTo) = (grayoutEnabled, appliesTo);
        if (_renderers.Length == 0) _renderers = [.. Object.GetBelow<Renderer>(evenInactive: true)];

        var isAnyGone = false;
        foreach (var renderer in _renderers)
        {
            if (renderer.IsAlive()) Write(renderer);
            else isAnyGone = true;
        }
        if (isAnyGone) _renderers = Array.FindAll(_renderers, static renderer => renderer.IsAlive());
    }

    /// <summary>Greys renderers that have come since, if the others are grey.</summary>
    public void ReapplyGrayout() => ToggleGrayout(_staysInColor, _appliesTo);

    /// <summary>The next toggle looks for them anew.</summary>
    public void ResetRenderers() => _renderers = [];

    private void Write(Renderer renderer)
    {
        renderer.GetValues(Props);
        Props.Set(GrayoutID, _staysInColor ? 0 : 1);
        renderer.SetValues(Props);
    }
}
