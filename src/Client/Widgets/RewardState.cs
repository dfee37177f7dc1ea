/*
 * Selects how RewardTile paints itself; a new tile starts at ToCome, the zero value.
 */
namespace Client.Widgets;

public enum RewardState { ToCome, Ready, Taken, Missed }
