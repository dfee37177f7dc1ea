using Engine.Scenes;
using Engine.Time;

namespace Desktop.Previews.Country;

/// <summary>Moves to and fro around the place where it was put.</summary>
internal sealed class Swaying : Component
{
    private Engine.Values.Vector3 _middle;

    /// <summary>Metres to either side.</summary>
    public Engine.Values.Vector3 Reach { get; set; }

    protected override void OnStart() => _middle = Object.LocalPosition;
    protected override void OnFrame() => Object.LocalPosition = _middle + Reach * MathF.Sin((float)Clock.Now * 0.35f);
}
