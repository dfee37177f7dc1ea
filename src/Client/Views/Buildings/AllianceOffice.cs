using Simulation.Places;

namespace Client.Views.Buildings;

/// <summary>Shell: shows the office of the player's alliance.</summary>
public sealed class AllianceOffice : Building<AllianceOfficeData>;
