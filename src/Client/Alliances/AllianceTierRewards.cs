/*
 * Shows one tier of an alliance project as a column with a heading, a progress bar and the
 * rewards. Create builds the widgets, and Show fills them for a tier, as often as it is called.
 * Show takes the requirement from the project's scale and the rewards from the current parameters
 * by the same zero-based index, so both lists must reach that far.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Alliances;

/// <summary>How near a tier of the project is, and what it brings the alliance.</summary>
public sealed class AllianceTierRewards : Component
{
    public Label Tier = null!;
    public Slider Progress = null!;
    public Label ProgressText = null!;
    public Amount Experience = null!;
    public SupplyAmounts Supplies = null!;

    public void Show(AllianceProjectData project, int index)
    {
        var needed = project.Scale.Tiers[index].PointRequirement;
        // Points beyond the requirement are cut off: 120 points for a tier of 100 read 100/100 and
        // just fill the bar.
        var points = Math.Min(project.Points, needed);
        var rewards = Parameters.Current.AllianceProject.ProjectRewards[index];
        Tier.Say(Term.Of("General/TIER_TEXT", index + 1));
        // A tier that needs nothing would divide by zero, so its bar stays at 0.
        Progress.Value = needed == 0 ? 0 : (float)points / needed;
        ProgressText.Text = $"{LocalizationHelper.FormatInt(points)}/{LocalizationHelper.FormatInt(needed)}";
        Experience.Value.Text = LocalizationHelper.FormatInt(rewards.ExperiencePoints);
        Supplies.Show(rewards.Currencies);
        Object.SetActive(true);
    }

    public static AllianceTierRewards Create(Spot parent)
    {
        var column = Part.Column(parent, "tier", 10).StretchingChildren();
        var tier = new AllianceTierRewards { Tier = TextStyle.Heading.Write(column, alignment: Alignment.MiddleCenter) };
        tier.Progress = Bar.Create(column, Tone.Gold, out tier.ProgressText).High(26);
        tier.Supplies = SupplyAmounts.Create(column);
        tier.Experience = Amount.CreateField(tier.Supplies, "solid/Star/blue");
        // Created after the supplies, but moved to the front of their row.
        tier.Experience.Object.SiblingIndex = 0;
        // Runs after the experience was added, so that it gets the same size; each child of the
        // row must carry an Amount.
        foreach (var field in tier.Supplies.Object.Children) field.Get<Amount>()!.Sized(96, 96);
        return column.Object.Add(tier);
    }
}
