/*
 * Ties the shared CardsMove to the level-up dialog and adds nothing.
 */
using Client.Rewards;
using Client.Sequences.Steps;

namespace Client.Sequences.Levels;

public sealed class LevelUpCardsMove(LevelUpRewardsDialog source) : CardsMove(source);
