/*
 * Sends the level of the player whom the base names.
 */
namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ProfileLevelParam : ProfileParam
{
    public int Level;
}
