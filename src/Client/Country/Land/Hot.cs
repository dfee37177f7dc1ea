using System.Runtime.CompilerServices;

namespace Client.Country.Land;

/// <summary>The land is made once, at the start: what runs a million times there can't wait until the compiler has noticed.</summary>
internal static class Hot
{
    public const MethodImplOptions AtOnce = MethodImplOptions.AggressiveOptimization;
}
