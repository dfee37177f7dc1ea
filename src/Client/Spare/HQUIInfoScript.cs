/*
 * Writes a player's figures into labels made elsewhere, as they stand at the call; SetInfo has to
 * be called again to show a change. The optional parts are skipped when null.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Model;
using Simulation.Players;

namespace Client.Spare;

/// <summary>How much of what its headquarters allow a company uses.</summary>
public sealed partial class HQUIInfoScript : Component
{
    public Label VehicleCountText = null!, RoadCountText = null!, HQLevelText = null!;
    [Optional] public Label? PlayerLevelText, HQLevelLabelText;
    [Optional] public Image? PlayerLevelImage;

    public void SetInfo(PlayerData player)
    {
        var headquarters = player.HQLevelInfo;
        // Only vehicles with a route count as used: with five, two of them without one, and eight
        // drivers it reads 3/8.
        VehicleCountText.Text = $"{SandboxData.Client!.VehicleList.Count(vehicle => vehicle.Route is not null)}/{player.LevelInfo.DriverCount}";
        RoadCountText.Text = $"{player.RoadLengthKm}/{headquarters.roadLengthKm}";
        PlayerLevelText?.Text = $"{player.LevelInfo.Level}";
        HQLevelText.Text = $"{headquarters.Level}";
        HQLevelLabelText?.Text = $"Level {headquarters.Level}";
        PlayerLevelImage?.Fill = 0;
    }
}
