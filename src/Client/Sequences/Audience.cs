using Client.Startup;

namespace Client.Sequences;

/// <summary>A simulated player has no country to look at and clicks on nothing: no celebration may wait for him.</summary>
internal static class Audience
{
    public static bool IsPresent => GameScenes.HasLand;
}
