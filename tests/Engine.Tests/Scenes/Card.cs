using Engine.Pictures;
using Engine.Scenes;

namespace Engine.Tests.Scenes;

/// <summary>Has one of everything that a template may set, and some things that belong to the running game.</summary>
public sealed class Card : Component
{
    public readonly Signal Pressed = new();
    public Signal<int> Counted { get; } = new();

    public Card? Neighbour;
    [Optional] public SceneObject? Badge;
    public List<Component?> Parts = [];
    public Look Style = new();
    public (Sprite? Icon, SceneObject? Place) Corner;
    public float Speed = 5;
    public string Title { get; set; } = "untitled";
    public int Clamped { get; set => field = Math.Min(value, 9); }

    [NotAuthored] public int Stars = 1;
    public object? Model;
    public List<Model> Models = [];

    private int _taps;

    public int Taps => _taps;

    public void Tap() => _taps++;
    public void Tap(int times) => _taps += times;

    protected override void OnEnabled() => Model = "set by enabling";
}
