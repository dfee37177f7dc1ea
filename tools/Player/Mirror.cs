using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;

namespace Player;

/// <summary>Holds the client's world and player record against the server's, in their saved forms.</summary>
public static class Mirror
{
    private const long LongestWayMilliseconds = 1000;

    /// <summary>Fields that only one end decides or needs, until the next fresh start. Nothing is paid or granted by any of them.</summary>
    private static readonly string[] Own =
    [
        // The server draws on them for its decisions, and tells only those.
        nameof(SandboxData.RequestPoolSmall), nameof(SandboxData.RequestPoolMedium), nameof(SandboxData.RequestPoolLarge), nameof(TradeDeal.IsAccessible),
        // The client waits for an answer, or points at something new.
        nameof(SeaportSlot.IsPending), nameof(PlayerData.UIReminders),
        // Times by each end's own wall clock: for the order of cards, and the pause between two showings of an offer.
        nameof(PlaceableBuildingData.ClaimedTimestamp), nameof(PlayerData.BundleLastShown),
        // Only for the support. A gain and a payment that cross on their way reach the ends in different order, and so do their peaks.
        nameof(PlayerData.Serialized.MaxCashPlayerEverHad),
        // Only told, never paid: the server writes it anew at each return.
        nameof(PlayerData.OfflineCoinsGained),
        // The client learns of other companies wherever it meets them; the server keeps them apart from the record.
        nameof(Simulation.Friends.SocialData.Serialized.ProfileInfos),
        // Drawing a badge of the build menu raises its count to what stands on the map, without an event.
        nameof(SandboxData.TagProductsNotification),
    ];

    /// <param name="here">The client's.</param>
    /// <param name="there">As the server writes it, with more around it that only the server knows.</param>
    public static List<string> Compare(PlayerSandboxSerialized here, string there)
    {
        var (ours, theirs) = (JObject.Parse(JSON.To(here)), JObject.Parse(there));
        AlignRoutes(ours, theirs);
        return [.. ours.Properties().SelectMany(part => Compare(part.Value, theirs[part.Name]))];
    }

    /// <summary>The client has a route from the moment it is looked at, the server only from its first vehicle on.</summary>
    private static void AlignRoutes(JObject here, JObject there)
    {
        if (here.SelectToken("Sandbox.Routes") is not JArray ours || there.SelectToken("Sandbox.Routes") is not JArray theirs) return;

        var real = theirs.Concat(here.SelectTokens("Sandbox.Vehicles[*].Route")).Select(route => $"{route}").ToHashSet();
        ours.Replace(new JArray(ours.Where(route => real.Contains($"{route}")).OrderBy(route => $"{route}")));
        theirs.Replace(new JArray(theirs.OrderBy(route => $"{route}")));
    }

    private static IEnumerable<string> Compare(JToken? here, JToken? there) => (here, there) switch
    {
        (JObject from, JObject to) => GetNames(from).Union(GetNames(to)).Except(Own).SelectMany(name => Compare(from[name], to[name])),
        (JArray from, JArray to) when from.Count == to.Count => Sort(from).Zip(Sort(to)).SelectMany(items => Compare(items.First, items.Second)),
        _ when JToken.DeepEquals(here, there) || IsTimeOfASession(here) || IsReportOnItsWay(here, there) => [],
        _ when IsFittedToAShip(here) || IsEmptyChest(here, there) => [],
        _ => [$"{(here ?? there)!.Path}: {Describe(here)} at the client, {Describe(there)} at the server"],
    };

    /// <summary>The client keeps them to tell when a new session begins. Their numbers must agree.</summary>
    private static bool IsTimeOfASession(JToken? here) => here?.Path is "Player.Sessions.BeginTimestamp" or "Player.Sessions.EndTimestamp";

    /// <summary>The client sizes the deals on offer for the ship that it shows. Both ends size one anew when it is accepted, and that is compared.</summary>
    private static bool IsFittedToAShip(JToken? here) =>
        here is { Type: JTokenType.Integer } && Regex.IsMatch(here.Path, @"\.TradeDeal\.(Requests\[\d+\]\.TargetCount|Rewards\[\d+\]\.Reward\.Value)$");

    /// <summary>A report comes without a time, so the client notes its own: a moment after the server.</summary>
    private static bool IsReportOnItsWay(JToken? here, JToken? there) =>
        here is { Type: JTokenType.Integer, Parent.Path: "Player.Chat.ReportsIn" } && there is { Type: JTokenType.Integer }
        && (long)here - (long)there is > 0 and <= LongestWayMilliseconds;

    /// <summary>Showing a reward asks whether its tokens have room, and that enters their kind with none.</summary>
    private static bool IsEmptyChest(JToken? here, JToken? there) => there is null && here is JValue { Value: 0L, Parent.Parent.Path: "Player.Tokens" };

    private static IEnumerable<string> GetNames(JObject record) => record.Properties().Select(member => member.Name);

    private static IEnumerable<JToken> Sort(JArray list) =>
        list is [JObject { } first, ..] && first["ID"] is { Type: JTokenType.Integer }
            ? list.OrderBy(item => (long)item["ID"]!) : list;

    private static string Describe(JToken? value)
    {
        const int longest = 600;
        var text = (value is JArray list ? $"{list.Count} items " : "") + (value?.ToString(Newtonsoft.Json.Formatting.None) ?? "nothing");
        return text.Length > longest ? text[..longest] + "…" : text;
    }
}
