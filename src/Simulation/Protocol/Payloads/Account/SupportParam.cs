/*
 * Gathers a player's message to the support with the e-mail address, device, system, game version
 * and region. The amounts of notes travel as text too, and no field may be left out.
 */
namespace Simulation.Protocol.Payloads.Account;

public sealed class SupportParam : ParamBase
{
    public required string CurrentNotes;
    public required string DeviceModel;
    public required string EmailAddress;
    public required string GameVersion;
    public required string Installation;
    public required string MaxNotesEver;
    public required string MessageContent;
    public required string OsVersion;
    public required string Region;
}
