/*
 * Holds one AllianceInfo for each alliance ID and hands out that same object to all who ask. The
 * Update methods refresh a known record in place or add a new one, so lists that already contain
 * it show the new values without being rebuilt. StartProject resets the weekly figures on all
 * records, and enumerating the manager walks through them in the dictionary's order.
 */
using System.Collections;
using Engine.Running;
using Simulation.Alliances.Projects;
using Simulation.Model;

namespace Simulation.Alliances;

/// <summary>All alliances that this end has heard of, and the week that they work in.</summary>
public sealed class AllianceInfoManager(bool isClient) : ClientServerInstanced<AllianceInfoManager>(isClient), IEnumerable<AllianceInfo>
{
    private readonly Dictionary<int, AllianceInfo> _allianceInfos = [];

    /// <summary>
    /// Afterwards the client starts with an empty manager, while the server has none until one is
    /// assigned.
    /// </summary>
    static AllianceInfoManager() => Statics.AtEnd(static () => (Client, Server) = (new(isClient: true), null));

    /// <summary>The ID of the project that the server says is running.</summary>
    public int CurrentProject { get; set; }

    public List<AllianceInfo> LastSeasonWinners { get; set; } = [];

    /// <summary>
    /// Throws for an unknown ID, where Find returns null.
    /// </summary>
    public AllianceInfo Get(int allianceID) => _allianceInfos[allianceID];
    public AllianceInfo? Find(int allianceID) => _allianceInfos.GetValueOrDefault(allianceID);
    /// <summary>
    /// Throws if the ID is already present; the Update methods look first and so avoid that.
    /// </summary>
    public void Add(AllianceInfo info) => _allianceInfos.Add(info.ID, info);
    public void Delete(AllianceInfo info) => _allianceInfos.Remove(info.ID);

    public void Update(AllianceData alliance)
    {
        if (Find(alliance.ID) is { } known) known.Update(alliance);
        else Add(new(alliance));
    }

    public AllianceInfo Update(AllianceInfo.Serialized data)
    {
        if (Find(data.ID) is { } known) known.Update(data);
        else Add(new(data));
        // Cannot fail, as the record was either found or has just been added.
        return Get(data.ID);
    }

    /// <summary>
    /// Keeps the order of the list, and gives an empty list for null. An ID that occurs twice
    /// yields the same record twice.
    /// </summary>
    public List<AllianceInfo> Update(List<AllianceInfo.Serialized>? list) => list?.ConvertAll(Update) ?? [];

    /// <summary>Everybody begins the week without points, and the season without value.</summary>
    public void StartProject(int id)
    {
        CurrentProject = id;
        foreach (var info in this)
        {
            info.ProjectPoints = 0;
            // Uses the member count last heard of, so the scale is as current as that record.
            info.ProjectScale = AllianceProjectData.FindScale(info.MembersCount);
            if (AllianceProjectData.DidProjectStartASeason(id)) info.Value = 0;
        }
    }

    public IEnumerator<AllianceInfo> GetEnumerator() => _allianceInfos.Values.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace(nameof(AllianceInfoManager), values);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(nameof(AllianceInfoManager), values);
}
