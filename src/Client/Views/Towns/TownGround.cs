namespace Client.Views.Towns;

/// <summary>The ground of a town.</summary>
public enum TownGround { Village, Town, City }
