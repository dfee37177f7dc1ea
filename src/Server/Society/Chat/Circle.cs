using Newtonsoft.Json;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Friends;

namespace Server.Society.Chat;

/// <summary>One company's friends, requests, messages and reports. A world that is going on has the same requests and messages in its record.</summary>
public sealed class Circle
{
    public List<string> Friends = [];
    public SocialData.Serialized Requests = new();
    public Messages Messages = [];

    /// <summary>When it was reported, the oldest first.</summary>
    public List<Timestamp> ReportsIn = [];

    /// <summary>The time at which a report last counted, by reporter.</summary>
    public Dictionary<string, Timestamp> Reporters = [];

    /// <summary>A bot has asked it for friendship.</summary>
    public bool IsGreeted;

    [JsonIgnore] public SocialData Social => field ??= new(Requests, isClient: false);

    /// <summary>Before it is saved.</summary>
    public void Write() => Requests = new(Social) { ProfileInfos = null };

    public void DropOldReports()
    {
        var now = Timestamp.Now;
        ReportsIn.RemoveAll(stamp => now - stamp >= PlayerChatData.LifeOfAReport);
        foreach (var (reporter, stamp) in Reporters)
            if (now - stamp >= Parameters.Current.Chat.ReportPlayerRateLimitPeriod) Reporters.Remove(reporter);
    }
}
