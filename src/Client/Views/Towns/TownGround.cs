namespace Client.Views.Towns;

/// <summary>What a town stands on.</summary>
public enum TownGround { Village, Town, City }
