/*
 * Shows what a finished project has earned, in one row of tiles for the player and one for the
 * alliance. Create builds the sheet with its tiles hidden, and SetData then fills both rows from
 * the collection result. The player's row comes from SumUp, which merges the tier rewards by type,
 * and Describe, which turns each sum into a picture and a text. The alliance's row is added up
 * from the configured tiers in ShowAllianceShare.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Alliances.Projects;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Protocol.Payloads.Alliances;
using Simulation.Sounds;
using RewardType = Simulation.Configuration.Parameters.PlayerRewardType;

namespace Client.Alliances.Projects;

/// <summary>The rewards that the week has brought the player, and his alliance.</summary>
public sealed class UIAlliancesProjectRewards : AllianceSheet
{
    public RewardTile OwnTile = null!, AllianceTile = null!;
    public Label AllianceHeading = null!;

    public static UIAlliancesProjectRewards Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesProjectRewards(), "Alliance/PROJECT_REWARDS_TEXT", "Gift");
        sheet.IsReward = true;
        TextStyle.Heading.Write(sheet, "Projects/FOR_YOU", Alignment.MiddleCenter);
        sheet.OwnTile = AddTiles();
        sheet.AllianceHeading = TextStyle.Heading.Write(sheet, "Projects/FOR_THE_ALLIANCE", Alignment.MiddleCenter);
        sheet.AllianceTile = AddTiles();
        sheet.AddMainKey("General/OK_TEXT").Calling(CloseDialog);
        return sheet;

        RewardTile AddTiles() => RewardTile.Create(Part.Row(sheet, "tiles", 12, Alignment.MiddleCenter)).Sized(140, 170).Hidden();
    }

    /// <summary>Before the player's record goes on to the next week.</summary>
    public UIAlliancesProjectRewards SetData(ProjectRewardsCollectionResultParam result)
    {
        // Both the player data and the project must exist here, or this throws.
        var project = PlayerData.Client!.AllianceProject!;
        // Sums of zero get no tile. The result is made a list because the booster may be appended
        // to it.
        var own = SumUp(project, result.TierRewards).Where(static sum => sum.Value > 0).Select(Describe).ToList();
        // The personal reward is looked up among the player's choices by its booster type. If no
        // choice matches, the row goes without a booster.
        if (project.PlayerRewards.RewardChoices.Find(choice => choice.Value.BoosterType == result.PersonalReward) is { } booster)
            own.Add((booster.GetImage(), booster.Value.Timespan.ToStringLocalizedReadableShortPartial()));

        OwnTile.ShowEach(own, static (tile, reward) => tile.Show(reward.Picture, reward.Text));
        // The number of tier rewards tells how many tiers were reached: three rewards take the
        // first three configured tiers. More rewards than configured tiers would make the slice
        // throw.
        ShowAllianceShare(Rules.AllianceProject.ProjectRewards[..result.TierRewards.Count]);
        return this;
    }

    protected override void OnEnabled() => Play(UIAudioTypes.DailyRewardsMajor);

    /// <summary>Rewards that depend on the player's level are counted as what they come to.</summary>
    private static Dictionary<RewardType, int> SumUp(PlayerAllianceProject project, List<RewardType> tierRewards)
    {
        var player = PlayerData.Client!;
        Dictionary<RewardType, int> sums = [];
        // A type that no branch knows is logged and left out, and the remaining rewards are still
        // counted.
        foreach (var (type, value) in project.SumUpTierRewards(tierRewards))
        {
            // Converted rewards join the plain ones of their kind: 500 coins and notes worth 300
            // coins give one sum of 800. The percentage is multiplied before the integer division,
            // which drops the rest: 5 percent of 1250 is 6250 / 100 = 62.
            if (type == RewardType.CoinsByNoteValue) Add(RewardType.Coins, player.GetCoinsEquivalent(value));
            else if (type == RewardType.PlayerXPPercentageByLevel) Add(RewardType.PlayerXP, value * player.LevelInfo.Experience / 100);
            else if (type is RewardType.Coins or RewardType.Fuel or RewardType.Notes or RewardType.PlayerXP or RewardType.Token)
                Add(type, value);
            else Logger.LogError("UIAlliancesProjectRewards SetData unhandled reward type", type);
        }
        return sums;

        // A type that has no sum yet starts from 0.
        void Add(RewardType type, int amount) => sums[type] = sums.GetValueOrDefault(type) + amount;
    }

    /// <summary>
    /// Coins and experience go through the formatter for big numbers, while the other types are
    /// written as plain digits.
    /// </summary>
    private static (Sprite? Picture, string Text) Describe(KeyValuePair<RewardType, int> sum) => (
        ObjectParams.Current.GetRewardSprite(sum.Key),
        sum.Key is RewardType.Coins or RewardType.PlayerXP ? LocalizationHelper.FormatBigLong(sum.Value) : $"{sum.Value}");

    private void ShowAllianceShare(List<Parameters.AllianceProjectRewardInfo> tiers)
    {
        (string Picture, int Amount)[] share =
        [
            ("solid/NotebookOutline/orange", tiers.Sum(static tier => tier.Currencies.Notebooks)),
            ("solid/Cellphone/teal", tiers.Sum(static tier => tier.Currencies.Phones)),
            ("solid/Laptop/blue", tiers.Sum(static tier => tier.Currencies.Laptops)),
            ("solid/Star/blue", tiers.Sum(static tier => tier.ExperiencePoints)),
        ];
        // With no tier reached the sums below are all 0, so the heading goes and no tile is shown
        // under it.
        AllianceHeading.SetActive(tiers.Count > 0);
        AllianceTile.ShowEach(share.Where(static part => part.Amount > 0), static (tile, part) =>
        {
            tile.Show(new(part.Picture), $"{part.Amount}");
            tile.Stage.Tone = Tone.Gold;
        });
    }
}
