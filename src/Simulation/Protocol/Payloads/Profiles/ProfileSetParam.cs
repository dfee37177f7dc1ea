/*
 * Carries a player's profile fields together in one message, where the narrower profile messages
 * carry one or two.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ProfileSetParam : ProfileParam
{
    public ProfileBorder Border;
    public required CompanyLogoData.Serialized CompanyLogo;
    public required string CompanyName;
    public long CompanyValue;
    public int Level;
    public int SimulationVersion;
    public bool UseFacebookImage;
}
