/*
 * Carries a player's level; the base says which player it is.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ProfileLevelParam : ProfileParam
{
    public int Level;
}
