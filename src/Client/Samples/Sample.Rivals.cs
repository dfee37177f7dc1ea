/*
 * Invents fourteen company profiles from their index alone, so every call gives the same ranking,
 * already sorted by falling value.
 */
using Simulation.Players;

namespace Client.Samples;

public static partial class Sample
{
    /// <summary>Other companies for a ranking, the most valuable first.</summary>
    public static List<ProfileInfo> Rivals()
    {
        // Six names and five borders go round at different paces, so no pair repeats within
        // fourteen rivals. The last, index 13, has a value of 48,920 - 13 * 3,300 = 6,020 and
        // level 21 - 6 = 15.
        string[] names = ["Blue Harbour Lines", "Otter & Sons", "<b>Bold</b> Freight", "Meadow Express", "Fernhill Haulage", "Puffin Post"];
        ProfileBorder[] borders = [ProfileBorder.Gold, ProfileBorder.Default, ProfileBorder.Silver, ProfileBorder.Default, ProfileBorder.Bronze];
        return
        [
            .. Enumerable.Range(0, 14).Select(i => new ProfileInfo($"RIVAL{i:000}")
            {
                CompanyName = names[i % names.Length],
                CompanyValue = 48_920 - i * 3_300,
                Level = 21 - i / 2,
                Border = borders[i % borders.Length],
            }),
        ];
    }
}
