using Engine.Scenes;

namespace Engine.Tests;

/// <summary>Writes down its moments, and does in them what a test wants.</summary>
public class Witness : Component
{
    public static readonly List<string> Seen = [];

    public Action<string>? Doing;

    protected override void OnCreated() => See("created");
    protected override void OnEnabled() => See("enabled");
    protected override void OnStart() => See("start");
    protected override void OnDisabled() => See("disabled");
    protected override void OnDestroyed() => See("destroyed");

    /// <summary>Gives what all of them have seen since the last call.</summary>
    public static string Take()
    {
        var seen = string.Join(", ", Seen);
        Seen.Clear();
        return seen;
    }

    protected void See(string moment)
    {
        Seen.Add($"{Object} {moment}");
        Doing?.Invoke(moment);
    }
}
