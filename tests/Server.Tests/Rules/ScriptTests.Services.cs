/*
 * Covers the steps around ads, support letters and logs. Most go through SendEvent, but the
 * screenshot goes straight through the connection's SendLog and is therefore marked as not
 * numbered.
 */
using Simulation.Protocol.Payloads.Account;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    private static Row[] ServicesRows() =>
    [
        new(Types.CheckNoAds, world => world.Player!.ServerCheckHasNoAdsSubscription()),
        new(Types.ApplyAdCooldown, world => world.SendEvent.ApplyAdCooldown(new() { Type = "FuelAd", Timestamp = Timestamp.Now + QelTimespan.FromDays(30) })),
        new(Types.PlayerRewardedAdWatched, world => world.SendEvent.PlayerRewardedAdWatched(default)),
        new(Types.PlayerRewardedAdRevenue, world => world.SendEvent.PlayerRewardedAdRevenue(0.25m)),
        new(Types.SupportMessage, world => world.SendEvent.SupportMessage(Letter("My lorry is stuck."))),
        new(Types.LogScreenshot, world => world.Connections[0].SendLog(screenshot: null, "console", "")) { IsNumbered = false },
    ];

    /// <summary>
    /// Fills in everything but the message with fixed values, so that letters differ in their text
    /// alone. The amounts of notes are strings in this payload.
    /// </summary>
    private static SupportParam Letter(string text) => new()
    {
        MessageContent = text,
        EmailAddress = "mira@quillow.net",
        Installation = SampleCompany.Installation,
        CurrentNotes = "1",
        MaxNotesEver = "2",
        DeviceModel = "",
        GameVersion = "",
        OsVersion = "",
        Region = "",
    };
}
