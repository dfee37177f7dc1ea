using Engine.Interface;
using Engine.Scenes;
using Engine.Time;

namespace Client.Widgets;

/// <summary>Hops on its place, to say that it waits for a click.</summary>
public sealed class Hopping : Component
{
    private const float Height = 8, HopsPerSecond = 1.6f;

    private Vector2 _rest;

    protected override void OnCreated() => _rest = Get<UiRect>()!.AnchoredPosition;

    protected override void OnFrame() =>
        Get<UiRect>()!.AnchoredPosition = _rest + new Vector2(0, Height * (float)Math.Abs(Math.Sin(Clock.UnscaledNow * Math.PI * HopsPerSecond)));
}
