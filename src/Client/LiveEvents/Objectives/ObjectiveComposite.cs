/*
 * Holds the objectives of one tile and turns them into what the tile and its tooltip show. It
 * starts with one objective; others join through Append once Allow and Match have agreed.
 * Subclasses pass in the rules for joining and supply the name, the icons and the text of each
 * line.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;

namespace Client.LiveEvents.Objectives;

/// <summary>Objectives that belong together and share one tile.</summary>
public abstract class ObjectiveComposite(ObjectiveContents first, params ObjectiveMatchRule[] rules)
{
    /// <summary>
    /// Allow compares before the next one joins, so a tile can reach 31.
    /// </summary>
    public const int AbsoluteMax = 30;

    protected const string UpgradeTerm = "General/OBJECTIVE_UPGRADE_TEXT", PerLevelTerm = "General/OBJECTIVE_POINTS_PER_LEVEL_PARAM_0";

    private const int ShortFromDigits = 4;

    public List<ObjectiveContents> Contents { get; } = [first];
    public bool Allow => Contents.Count <= AbsoluteMax;

    /// <summary>There is a way to score with it in the player's country.</summary>
    public virtual bool IsValid => true;

    public abstract string GetName();
    public abstract Sprite? GetMainIcon();
    public virtual string GetTarget() => "";
    public virtual string GetTitle() => "";
    public virtual UIEventObjectiveTooltip.GridData[]? GetGridDatas() => null;

    public virtual bool HasExtraIcon(out Sprite? sprite)
    {
        sprite = null;
        return false;
    }

    public UIEventObjectiveTooltip.LineData[] GetLineData()
    {
        var star = ObjectParams.Current.GetSprite("EventPoints");
        return [.. Contents.Select(contents => new UIEventObjectiveTooltip.LineData { LineSprite = star, LineText = Describe(contents) })];
    }

    /// <summary>
    /// Equal points give one number written in full, different ones a shortened range from least to
    /// most. Min and Max would throw on an empty list, but the first objective is there from the
    /// start.
    /// </summary>
    public string GetPointsDisplay()
    {
        int least = Contents.Min(static contents => contents.Points), most = Contents.Max(static contents => contents.Points);
        if (least == most) return LocalizationHelper.Format(least);

        return $"{LocalizationHelper.FormatBig(least, ShortFromDigits)}-{LocalizationHelper.FormatBig(most, ShortFromDigits)}";
    }

    /// <summary>
    /// Every rule has to agree; with no rules everything would match. Allow isn't included and must
    /// be asked separately.
    /// </summary>
    public bool Match(ObjectiveContents contents) => Array.TrueForAll(rules, rule => rule.Match(contents, Contents.Count));

    /// <summary>
    /// Checks nothing itself, so ask Allow and Match first.
    /// </summary>
    public void Append(ObjectiveContents contents) => Contents.Add(contents);

    /// <summary>Its line in the tooltip.</summary>
    protected abstract string Describe(ObjectiveContents contents);
}
