/*
 * Pairs an applicant's profile with his letter; from the serialized form, the ID is resolved by
 * the profile manager of the end that isClient selects.
 */
using Simulation.Players;

namespace Simulation.Alliances;

/// <summary>Somebody asks to be taken into an alliance.</summary>
public partial class AllianceApplicationData(ProfileInfo profile, string letter)
{
    public AllianceApplicationData(Serialized data, bool isClient) : this(ProfileInfoManager.Of(isClient).Get(data.Profile), data.Letter) { }

    public ProfileInfo Profile { get; } = profile;
    public string Letter { get; } = letter;
}
