using System.Diagnostics.CodeAnalysis;

namespace Engine.Scenes;

/// <summary>Something that can be destroyed while others still hold it.</summary>
public interface IMortal
{
    bool IsDestroyed { get; }
}

public static class Liveness
{
    /// <summary>The one test for "is there one": a destroyed object counts as none, also behind an interface that it implements.</summary>
    public static bool IsAlive([NotNullWhen(true)] this object? thing) => thing is not null and not IMortal { IsDestroyed: true };
}
