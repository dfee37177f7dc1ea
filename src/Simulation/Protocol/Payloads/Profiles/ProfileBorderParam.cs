/*
 * Carries the border of the player whom the base names.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ProfileBorderParam : ProfileParam
{
    public ProfileBorder Border;
}
