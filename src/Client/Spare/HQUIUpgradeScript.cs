using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;

namespace Client.Spare;

/// <summary>The limits that the headquarters set now, beside those of their next level.</summary>
public sealed partial class HQUIUpgradeScript : Component
{
    public Label CurrentMaxVehiclesText = null!, CurrentMaxRoadsText = null!, NextMaxVehiclesText = null!, NextMaxRoadsText = null!;
    public Label PurchaseSCCostText = null!;
    [Optional] public Label? CurrentLevelText, CurrentLevelLabelText, NextLevelText, NextLevelLabelText;

    // The pictures: the first or the second level at the left, the second or the third at the right.
    public SceneObject Level1 = null!, Level2a = null!, Level2b = null!, Level3 = null!;

    /// <summary>At the top there is nothing to compare with, and both sides say the same.</summary>
    public void ShowHQUpgradeDetails(PlayerData player)
    {
        var now = player.HQLevelInfo;
        var next = now.NextLevel ?? now;
        ShowLevel(CurrentLevelText, CurrentLevelLabelText, now.Level);
        ShowLevel(NextLevelText, NextLevelLabelText, next.Level);
        (CurrentMaxVehiclesText.Text, CurrentMaxRoadsText.Text) = ($"{player.LevelInfo.DriverCount}", $"{now.roadLengthKm}");
        (NextMaxVehiclesText.Text, NextMaxRoadsText.Text) = ($"{(player.LevelInfo.NextLevel ?? player.LevelInfo).DriverCount}", $"{next.roadLengthKm}");
        PurchaseSCCostText.Text = $"{next.costCoins}";
        if (now.Level > 2) return;

        var isFirst = now.Level == 1;
        Level1.SetActive(isFirst);
        Level2b.SetActive(isFirst);
        Level2a.SetActive(!isFirst);
        Level3.SetActive(!isFirst);
    }

    private static void ShowLevel(Label? number, Label? words, int level)
    {
        number?.Text = $"{level}";
        words?.Text = $"Level {level}";
    }
}
