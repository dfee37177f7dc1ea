/*
 * Collects the orders in one tile whatever their points or length, because the type is the only
 * rule. The differences appear as a range of points on the tile and as separate lines in the
 * tooltip.
 */
using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Contracts.Actions;
using Simulation.Localization;
using Simulation.Places;

namespace Client.LiveEvents.Objectives;

/// <summary>The towns' orders, of every length.</summary>
public sealed class RequestComposite(ObjectiveContents first) : ObjectiveComposite(first, new ObjectiveMatchRule.TypeMatchRule(first.Type))
{
    public override string GetName() => Texts.Translate("General/OBJECTIVE_COMPLETE_REQUEST_TEXT");
    public override Sprite? GetMainIcon() => AssetManager.Instance.Graphic.GetContractActionIcon(ContractActionTypes.CompleteRequest);

    /// <summary>
    /// The cast relies on GetContents pairing the type "Request" with RequestContents.
    /// </summary>
    protected override string Describe(ObjectiveContents contents)
    {
        var length = RequestCompleteHelper.LocalizeCompleteRequestLength(((RequestContents)contents).Length);
        return Term.Of("General/OBJECTIVE_POINTS_PER_REQUEST_PARAMS_01", contents.Points, length).Text;
    }
}
