/*
 * Carries a player's border; the base says which player it is.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads;

public sealed class ProfileBorderParam : ProfileParam
{
    public ProfileBorder Border;
}
