using System.Runtime;

namespace Engine.Application;

/// <summary>Half of a start is the compiling of code. The runtime can note what it has compiled, and do that on another core the next time.</summary>
public static class HeadStart
{
    /// <summary>Call it first of all. Where the notes can't be kept or don't fit this version, the start only takes longer.</summary>
    public static void Take(string folder)
    {
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile("start.profile");
    }
}
