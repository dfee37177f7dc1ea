/*
 * Ties an offer to one entity by its ID, both for matching and for showing the target.
 */
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

public class RequireTargetInGameFilter : InGameFilter
{
    public int MatchID;

    /// <summary>
    /// Without an entity the left side is null, which equals no number, so the action fails.
    /// </summary>
    public override bool Compare(ActionData action) => action.Data?.ID == MatchID;
    public override SandboxDataChildEntity? GetTargetEntity(SandboxData sandbox) => sandbox.DataChildEntityDictionary.GetValueOrDefault(MatchID);
    public override string GetTargetName(SandboxData sandbox) => GetTargetEntity(sandbox)?.GetLocalizedName() ?? "";
    public override string ToString() => $"{nameof(RequireTargetInGameFilter)} ID: {MatchID}";
}
